import { SubStage } from '../stage/SubStage';

export const AddSocialIconsStage = () => <SubStage title="" />;
