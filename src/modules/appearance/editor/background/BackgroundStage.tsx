import { StageWrapper } from '../stage/StageWrapper';

export const BackgroundStage = () => <StageWrapper />;
