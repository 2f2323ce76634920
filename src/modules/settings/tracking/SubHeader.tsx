import { Text, View } from 'react-native';
import { HelpLink, Switch } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  title: string;
  /** The URL of a help article. */
  helpLink?: string;
  /** Adds a switch, as `useChoice` returns it. */
  choice?: { value: boolean; choose: (value: boolean) => void };
};

/** The heading of a group of settings. */
export function SubHeader({ title, helpLink, choice }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {helpLink ? (
        <HelpLink href={helpLink} size={20} testID="HeaderHelpLink" containerStyles={!choice && styles.atEdge} />
      ) : null}
      {choice && (
        <Switch
          testID={`Settings Switch - ${choice.value ? 'ON' : 'OFF'}`}
          value={choice.value}
          onValueChange={choice.choose}
          aria-label={title}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, minHeight: 36 },
  title: { ...ThemedFonts.SubH2, flex: 1 },
  // Cancels the padding, so the icon lines up with the edge.
  atEdge: { marginRight: -Spacing.SM },
});
