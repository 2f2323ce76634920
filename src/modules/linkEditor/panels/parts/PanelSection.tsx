import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { EditLinkSectionStyles } from '../../editorStyles';
import { PanelText } from './PanelText';

type Props = PropsWithChildren<{ title?: string; description?: string }>;

/** A group of controls under a heading. A panel returns its sections in a fragment, and `ConfigPanel` spaces them. */
export function PanelSection({ title, description, children }: Props) {
  const styles = useThemedStyleSheet(EditLinkSectionStyles);
  return (
    <View style={styles.container}>
      {title || description ? (
        <View style={styles.heading}>
          {title ? (
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {description ? <PanelText>{description}</PanelText> : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}
