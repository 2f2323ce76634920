/*
 * Chooses the page to draw from two parts of the editor store: the selected tab and the stack of
 * sub-stages. The last entry of the stack wins over the tab, so the tab's page comes back by
 * itself once the stack is empty.
 */
import { memo, type ComponentType } from 'react';
import { useAppearanceEditorStore, type AppearanceSubStage, type AppearanceTab } from './AppearanceEditorStore';
import { BackgroundStage } from './background/BackgroundStage';
import { ButtonsStage } from './buttons/ButtonsStage';
import { ColorSelectorStage } from './color/ColorSelectorStage';
import { FontsStage } from './fonts/FontsStage';
import { ProfileStage } from './profile/ProfileStage';
import { AddSocialIconsStage } from './socialIcons/AddSocialIconsStage';
import { EditSocialIconsStage } from './socialIcons/EditSocialIconsStage';
import { ThemeStage } from './themes/ThemeStage';

/**
 * The `Record` makes a tab without a page a type error, so the lookup by tab below finds a
 * component for each tab.
 */
const stages: Record<AppearanceTab, ComponentType> = {
  Profile: ProfileStage,
  Themes: ThemeStage,
  Background: BackgroundStage,
  Buttons: ButtonsStage,
  Fonts: FontsStage,
};

/**
 * The page of the selected tab, or the sub-stage that has taken its place. It doesn't re-render when the sheet reaches
 * another position, which would drop frames.
 */
export const RenderStage = memo(function RenderStage() {
  const tab = useAppearanceEditorStore((store) => store.tab);
  // An empty stack gives `undefined`, which leads on to the tab's page.
  const subStage = useAppearanceEditorStore(({ subStages }) => subStages.at(-1));
  if (subStage) return renderSubStage(subStage);
  const Stage = stages[tab];
  return <Stage />;
});

function renderSubStage(subStage: AppearanceSubStage) {
  switch (subStage.name) {
    case 'ColorSelector':
      // Passes the fields of the entry on as props, so they have to match what the colour page
      // expects.
      return <ColorSelectorStage {...subStage} />;
    case 'AddSocialIcons':
      return <AddSocialIconsStage />;
    case 'EditSocialIcons':
      return <EditSocialIconsStage type={subStage.type} />;
  }
}
