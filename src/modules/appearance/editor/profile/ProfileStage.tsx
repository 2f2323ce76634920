import { StageWrapper } from '../stage/StageWrapper';

export const ProfileStage = () => <StageWrapper />;
