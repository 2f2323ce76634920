import { StatusBar } from 'react-native';
import { platform } from '@/platform/device';

/** Light in both schemes: behind the status bar, an iOS modal (not a full-screen one) leaves a black edge. */
export const ModalStatusBar = () => (platform === 'ios' ? <StatusBar barStyle="light-content" /> : null);
