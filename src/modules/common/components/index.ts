/** The one place from which screens take the kit. The kit's own files import each other directly. */
export { StatusBar } from '../../../theme/StatusBar';
export { Toast } from '../../../core/handles/toast';
