/** Where picked products are added. Without an add mode, the user is only browsing the catalogue. */
export type AddMode =
  | {
      type: 'collection';
      isPost: boolean;
      collectionId?: string;
      /** The route key of its editor, in place of the id that a new one doesn't have yet. */
      editorKey?: string;
    }
  | { type: 'myProducts' }
  | { type: 'myShop' };
