export type ShareResult =
  /** On Android this only means that the sheet opened: React Native isn't told what the user did with it. */
  | { status: 'shared' }
  | { status: 'cancelled' }
  /** A browser without a share sheet has copied the URL instead. The caller tells the user. */
  | { status: 'copied' }
  | { status: 'failed'; message: string };

export type ShareSheet = {
  /** Never rejects. Call it straight from a press: browsers refuse at any other time. */
  share: (content: { title: string; url: string }) => Promise<ShareResult>;
};
