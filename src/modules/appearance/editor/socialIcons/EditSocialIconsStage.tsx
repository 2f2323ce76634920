import type { SocialLinkType } from '@/api/generated/enumerations';
import { SubStage } from '../stage/SubStage';

export const EditSocialIconsStage = ({ type }: { type: SocialLinkType }) => <SubStage title={type} />;
