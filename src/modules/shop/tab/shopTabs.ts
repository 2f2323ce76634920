import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { EditorTab } from './EditorTab';
import { ExploreTab } from './ExploreTab';
import { MyProductsTab } from './MyProductsTab';

export type ShopTab = {
  id: string;
  label: TextKey;
  component: ComponentType<{ hasStore: boolean }>;
  needsCatalogue?: boolean;
};

/** In the order in which they show. The first one is open at the start. */
export const shopTabs: readonly [ShopTab, ...ShopTab[]] = [
  { id: 'editor', label: 'Shop:tabs.editor', component: EditorTab },
  { id: 'explore', label: 'Shop:tabs.explore', component: ExploreTab, needsCatalogue: true },
  { id: 'myProducts', label: 'Shop:tabs.myProducts', component: MyProductsTab },
];
