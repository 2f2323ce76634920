import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/modules/common';
import { RemoteImage } from '@/platform/RemoteImage';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { getPostDimensions } from './postDimensions';

const postSize = getPostDimensions();

type Props = {
  thumbnailSrc: string | null | undefined;
  width?: number;
  /** Rendered over the picture. */
  children?: ReactNode;
};

/** A photo or video of a post. Some videos have no cover. */
export function UgcCard({ thumbnailSrc, width = postSize.width, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.card, { width }]}>
      {thumbnailSrc ? (
        <RemoteImage uri={thumbnailSrc} width="100%" height="100%" fit="cover" />
      ) : (
        <Icon name="video" color={ThemedColors.iconInactive} />
      )}
      {children}
    </View>
  );
}

/** The outline of everything that has the shape of a post. */
export const postFrame = {
  ...postSize,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: ThemedColors.border,
  borderRadius: BorderRadiuses.MD,
  overflow: 'hidden',
} as const;

const themedStyles = ThemedStyleSheet.create({
  card: { ...postFrame, backgroundColor: ThemedColors.formFieldsDefault },
});
