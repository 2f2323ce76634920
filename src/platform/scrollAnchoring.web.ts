/** Otherwise the browser scrolls along with a row that is reordered. */
export const noScrollAnchoring = { overflowAnchor: 'none' };
