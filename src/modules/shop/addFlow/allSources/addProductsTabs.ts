import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { CatalogContainer } from '../../catalogue/CatalogContainer';
import type { AddMode } from '../../shared/AddMode';
import { AddProductsMyProductsTab } from './AddProductsMyProductsTab';

type AddProductsTab = {
  id: 'explore' | 'myProducts';
  label: TextKey;
  component: ComponentType<{ addMode: AddMode; query: string }>;
};

/** In the order in which they show. The first one that is offered is open at the start. */
export const addProductsTabs: readonly AddProductsTab[] = [
  { id: 'explore', label: 'Shop:tabs.explore', component: CatalogContainer },
  { id: 'myProducts', label: 'Shop:tabs.myProducts', component: AddProductsMyProductsTab },
];
