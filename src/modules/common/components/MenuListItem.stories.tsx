/*
 * Shows menu rows that strain the layout in different ways: a plain one, a long description, a
 * long label, and one with neither icons nor border.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../icons/Icon';
import { MenuListItem } from './MenuListItem';

const meta: Meta<typeof MenuListItem> = { component: MenuListItem };
export default meta;

/**
 * React elements are immutable, so three rows can share this one.
 */
const chevron = <Icon name="chevronRight" size={20} color={ThemedColors.iconInactive} />;

/**
 * No row has `onPress`, so they all render as plain views. The address is cut off on its single
 * line if it doesn't fit, while the long label may shrink and take two lines.
 */
function Menu() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.menu}>
      <MenuListItem label="Social links" leftIcon={<Icon name="link" />} rightIcon={chevron} />
      <MenuListItem
        label="E-mail"
        leftIcon={<Icon name="mail" />}
        description="a.very.long.address@of-someone.example"
        rightIcon={chevron}
      />
      <MenuListItem
        label="Datenschutzeinstellungen und Benachrichtigungen"
        leftIcon={<Icon name="bell" />}
        rightIcon={chevron}
      />
      <MenuListItem label="Without a border" hasBorder={false} />
    </View>
  );
}

export const Rows: StoryObj<typeof MenuListItem> = { render: () => <Menu /> };

const themedStyles = ThemedStyleSheet.create({ menu: { backgroundColor: ThemedColors.container } });
