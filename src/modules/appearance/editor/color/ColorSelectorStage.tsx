import type { AppearanceSubStage } from '../AppearanceEditorStore';
import { SubStage } from '../stage/SubStage';

type Props = Omit<Extract<AppearanceSubStage, { name: 'ColorSelector' }>, 'name'>;

export const ColorSelectorStage = ({ value }: Props) => <SubStage title={value} />;
