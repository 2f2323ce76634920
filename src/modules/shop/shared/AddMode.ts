/** Where picked products are added. Without an add mode, the user is only browsing the catalogue. */
export type AddMode =
  | { type: 'collection'; isPost: boolean; collectionId?: string }
  | { type: 'myProducts' }
  | { type: 'myShop' };
