import { StageWrapper } from '../stage/StageWrapper';

export const ButtonsStage = () => <StageWrapper />;
