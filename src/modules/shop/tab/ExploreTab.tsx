import { CatalogContainer } from '../catalogue/CatalogContainer';

/** The catalogue, to look around in. */
export const ExploreTab = () => <CatalogContainer enableSearchScreenNavigation />;
