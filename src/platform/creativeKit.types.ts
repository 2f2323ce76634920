export type StickerRequest = { clientID: string; username: string; stickerUrl: string; attachmentUrl: string };

export type CreativeKit = {
  /** Opens Snapchat's camera with the sticker on it. Rejects if the sticker couldn't be handed over. */
  shareSticker: (request: StickerRequest) => Promise<void>;
};
