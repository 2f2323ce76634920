import type { ComponentProps } from 'react';
import { Pressable as NativePressable, type GestureResponderEvent } from 'react-native';
import { isTouchDropped } from './touches';

/** Drops a press that began while presses were held. The touch may still scroll: no other view claims it. */
export const Pressable = ({ onPress, ...others }: ComponentProps<typeof NativePressable>) => (
  <NativePressable onPress={unlessDropped(onPress)} {...others} />
);

export const unlessDropped = (onPress?: ((event: GestureResponderEvent) => void) | null) =>
  onPress ? (event: GestureResponderEvent) => (isTouchDropped() ? undefined : onPress(event)) : undefined;
