/**
 * Takes no props and renders nothing, whatever the route.
 */
export default function EditCollectionProductsView() {
  return null;
}
