import { lazy } from 'react';

const Catalogue = lazy(async () => {
  const { ComponentCatalogue } = await import('./ComponentCatalogue');
  return { default: ComponentCatalogue };
});

/** Loads apart from the other tools, since it brings components from all over the app. */
export const CatalogueScreen = () => <Catalogue />;
