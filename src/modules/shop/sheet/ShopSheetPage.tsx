import { useEffect, type ComponentProps, type PropsWithChildren, type ReactNode } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { BottomSheetScrollView, SheetFrame } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ShopMenuHeader } from './ShopMenuHeader';

type Props = PropsWithChildren<ComponentProps<typeof ShopMenuHeader> & { footer?: ReactNode }>;

/** One view of the shop's sheet. The content scrolls between its header and its footer. */
export function ShopSheetPage({ footer, children, ...header }: Props) {
  const { title } = header;
  // Phones don't notice that another view has taken the place of the one that had the focus.
  useEffect(() => AccessibilityInfo.announceForAccessibility(title), [title]);
  return (
    <SheetFrame
      isModal
      aria-label={title}
      header={<ShopMenuHeader {...header} />}
      footer={footer && <View style={{ padding: Spacing.MD }}>{footer}</View>}
    >
      <BottomSheetScrollView>
        <Animated.View entering={FadeIn}>{children}</Animated.View>
      </BottomSheetScrollView>
    </SheetFrame>
  );
}
