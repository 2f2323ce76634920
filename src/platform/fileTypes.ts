/** A file that stays where it is until it is sent. */
export type FileReference = { uri: string; name: string; type: string };

/** A file whose bytes the app holds. */
export type MemoryFile = { bytes: Uint8Array<ArrayBuffer>; name: string; type: string };
