/** The one place from which screens take the kit. The kit's own files import each other directly. */
export { StatusBar } from '../../../theme/StatusBar';
export { Toast } from '../../../core/handles/toast';
export { ActivityIndicator } from './ActivityIndicator';
export { Alert } from './Alert';
export { Anchor } from './Anchor';
export { Badge } from './Badge';
export { Button } from './Button';
export { Checkbox } from './Checkbox';
export { CheckedText } from './CheckedText';
export { Dot } from './Dot';
export { DragHandle } from './DragHandle';
export { ErrorWrapper } from './fields/ErrorWrapper';
export { FloatingInput } from './fields/FloatingInput';
export { Input } from './fields/Input';
export { LabelContainer } from './fields/LabelContainer';
export { MultilineInput } from './fields/MultilineInput';
export { useInput } from './fields/useInput';
