import { BorderRadiuses, Spacing } from '@/theme/Sizes';

/** One line of a list in a panel. */
export const panelRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.XS,
  minHeight: 56,
  paddingHorizontal: Spacing.MD,
} as const;

/** Makes a card of a `panelRow` that starts with a `DragGrip`. */
export const draggableCard = { paddingLeft: Spacing.SM, borderWidth: 1, borderRadius: BorderRadiuses.MML };
