/** Neither function rejects. Call them straight from a press: browsers refuse at any other time. */
export type Clipboard = {
  /** An empty clipboard reads as empty text. */
  read: () => Promise<{ status: 'read'; text: string } | { status: 'refused' }>;
  write: (text: string) => Promise<{ status: 'copied' | 'refused' }>;
};
