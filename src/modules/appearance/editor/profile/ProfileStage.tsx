/*
 * Puts together the sections of the Profile tab in the order in which they are shown. The image
 * styles and the social icons each depend on a flag of their own; the other sections are always
 * there.
 */
import { useFlag } from '@/core/flags/useFlag';
import { SocialIcons } from '../socialIcons/SocialIcons';
import { StageWrapper } from '../stage/StageWrapper';
import { HideCorvessaLogo } from './HideCorvessaLogo';
import { ImageStyles } from './ImageStyles';
import { PictureRow } from './PictureRow';
import { ProfileTexts } from './ProfileTexts';

/** What visitors see first: picture, title, bio and social icons. */
export function ProfileStage() {
  // Both flags are read before the markup, so the hooks run in the same order whichever sections
  // are shown.
  const hasImageStyles = useFlag('improve_profile_-_hero_avatar');
  const hasSocialIcons = useFlag('mobile_app_profile_builder_social_icons');
  return (
    <StageWrapper>
      <PictureRow />
      {hasImageStyles && <ImageStyles />}
      <ProfileTexts />
      {hasSocialIcons && <SocialIcons />}
      <HideCorvessaLogo />
    </StageWrapper>
  );
}
