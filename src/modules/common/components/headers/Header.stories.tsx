/*
 * Shows the header components in Storybook, placed through the header options of StoryScreen
 * instead of directly. Stories whose title component lays out a whole row spread wideTitle, so
 * that its container can fill the header. The others put separate elements on the left and the
 * right, with or without a title between them.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';
import { StoryScreen } from '../../catalogue/StoryScreen';
import { Icon } from '../../icons/Icon';
import { IconButton } from '../IconButton';
import { Header } from './Header';
import { HeaderBack } from './HeaderBack';
import { HeaderCancel } from './HeaderCancel';
import { HeaderDone } from './HeaderDone';
import { HeaderHelpLink } from './HeaderHelpLink';
import { HeaderTextButton } from './HeaderTextButton';
import { HeaderTitle } from './HeaderTitle';
import { NavigationHeader } from './NavigationHeader';

/**
 * The decorator gives each story a fixed height of 88 points, since StoryScreen is rendered here
 * without a size of its own.
 */
const meta: Meta<typeof Header> = {
  component: Header,
  decorators: [
    (Story) => (
      <View style={{ height: 88 }}>
        <Story />
      </View>
    ),
  ],
};
export default meta;

type Story = StoryObj<typeof Header>;

/** A title that takes the whole width. */
const wideTitle: StackNavigationOptions = {
  headerTitleAlign: 'left',
  headerTitleContainerStyle: { flexGrow: 1, maxWidth: '100%' },
  headerLeftContainerStyle: { flexGrow: 0 },
  headerRightContainerStyle: { flexGrow: 0 },
};

export const HomeTab: Story = {
  render: () => (
    <StoryScreen
      {...wideTitle}
      headerTitle={() => (
        <Header
          screen="linksListPageTitle"
          extraHeaderButton={<IconButton size="sm" aria-label="News" icon={<Icon name="bell" size={18} />} />}
        />
      )}
    />
  ),
};

/**
 * The type is left at its default, so the row starts with a back button.
 */
export const Navigation: Story = {
  render: () => (
    <StoryScreen
      {...wideTitle}
      headerTitle={() => <NavigationHeader title="Navigation:linkInBio" rightElement={<Icon name="more" />} />}
    />
  ),
};

export const Editing: Story = {
  render: () => (
    <StoryScreen
      headerTitleAlign="center"
      headerTitle={() => <HeaderTitle title="Reorder products" />}
      headerLeft={() => <HeaderCancel />}
      headerRight={() => <HeaderDone />}
    />
  ),
};

/**
 * The title is a literal, so HeaderTitle shows it as it stands if findText has no entry for it. It
 * may wrap to two lines before it is cut off.
 */
export const Pushed: Story = {
  render: () => (
    <StoryScreen
      headerTitleAlign="center"
      headerTitle={() => <HeaderTitle title="A title that is longer than the header has room for" />}
      headerLeft={() => <HeaderBack />}
      headerRight={() => <HeaderHelpLink href="URL:seoHelp" />}
    />
  ),
};

/**
 * Neither button gets an onPress, so pressing them only shows the feedback.
 */
export const Guided: Story = {
  render: () => (
    <StoryScreen
      headerLeft={() => <HeaderTextButton text="Back" />}
      headerRight={() => <HeaderTextButton text="Skip" />}
    />
  ),
};
