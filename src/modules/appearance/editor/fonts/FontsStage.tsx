import { StageWrapper } from '../stage/StageWrapper';

export const FontsStage = () => <StageWrapper />;
