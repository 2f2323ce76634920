import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { EditorTab } from './EditorTab';

export type ShopTab = {
  id: string;
  label: TextKey;
  component: ComponentType<{ hasStore: boolean }>;
  needsCatalogue?: boolean;
};

/** In the order in which they show. The first one is open at the start. */
export const shopTabs: readonly [ShopTab, ...ShopTab[]] = [
  { id: 'editor', label: 'Shop:tabs.editor', component: EditorTab },
];
