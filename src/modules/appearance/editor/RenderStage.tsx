import type { ComponentType } from 'react';
import { useAppearanceEditorStore, type AppearanceTab } from './AppearanceEditorStore';
import { ThemeStage } from './themes/ThemeStage';

const stages: Partial<Record<AppearanceTab, ComponentType>> = {
  Themes: ThemeStage,
};

/** The page of the selected tab, or the sub-stage that has taken its place. */
export function RenderStage() {
  const { tab } = useAppearanceEditorStore();
  const Stage = stages[tab];
  return Stage ? <Stage /> : null;
}
