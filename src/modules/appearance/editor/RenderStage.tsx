import type { ComponentType } from 'react';
import { useAppearanceEditorStore, type AppearanceSubStage, type AppearanceTab } from './AppearanceEditorStore';
import { BackgroundStage } from './background/BackgroundStage';
import { ButtonsStage } from './buttons/ButtonsStage';
import { ColorSelectorStage } from './color/ColorSelectorStage';
import { FontsStage } from './fonts/FontsStage';
import { ProfileStage } from './profile/ProfileStage';
import { AddSocialIconsStage } from './socialIcons/AddSocialIconsStage';
import { EditSocialIconsStage } from './socialIcons/EditSocialIconsStage';
import { ThemeStage } from './themes/ThemeStage';

const stages: Record<AppearanceTab, ComponentType> = {
  Profile: ProfileStage,
  Themes: ThemeStage,
  Background: BackgroundStage,
  Buttons: ButtonsStage,
  Fonts: FontsStage,
};

/** The page of the selected tab, or the sub-stage that has taken its place. */
export function RenderStage() {
  const { tab, subStages } = useAppearanceEditorStore();
  const subStage = subStages.at(-1);
  if (subStage) return renderSubStage(subStage);
  const Stage = stages[tab];
  return <Stage />;
}

function renderSubStage(subStage: AppearanceSubStage) {
  switch (subStage.name) {
    case 'ColorSelector':
      return <ColorSelectorStage {...subStage} />;
    case 'AddSocialIcons':
      return <AddSocialIconsStage />;
    case 'EditSocialIcons':
      return <EditSocialIconsStage type={subStage.type} />;
  }
}
