/*
 * Shows each button style from `buttonDrawings` side by side with its name, for comparison at a
 * glance. The list is built from the keys of that table, so a style that is added there turns up
 * here by itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { Text, View } from 'react-native';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ButtonDrawing } from './ButtonDrawing';
import { buttonDrawings, type ButtonStyle } from './buttonDrawings';

const meta: Meta<typeof ButtonDrawing> = { component: ButtonDrawing };
export default meta;

// `Object.keys` loses the type of the keys.
// oxlint-disable-next-line typescript/no-unsafe-type-assertion
const buttonStyles = Object.keys(buttonDrawings) as ButtonStyle[];

/**
 * A component and not a plain function, because the themed styles come from a hook.
 */
const AllDrawings = () => {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
      {buttonStyles.map((buttonStyle) => (
        <View key={buttonStyle} style={{ width: 104, alignItems: 'center', gap: 4 }}>
          <ButtonDrawing buttonStyle={buttonStyle} width={52} height={32} />
          <Text style={styles.label}>{buttonStyle}</Text>
        </View>
      ))}
    </View>
  );
};

/**
 * The story takes no args, since the table supplies each `buttonStyle`. Rendering an element gives
 * the hook its component.
 */
export const AllStyles: StoryObj<typeof ButtonDrawing> = { render: () => <AllDrawings /> };

const themedStyles = ThemedStyleSheet.create({ label: { ...ThemedFonts.Micro, textAlign: 'center' } });
