/*
 * Tries out the form hooks against fake records that can refuse a save: fields saved one by one,
 * rows saved as a whole, choices stored at once, and an editor with a save button that guards
 * unsaved work. A record supplies `saved` and `save`, and the hook keeps the user's input on top
 * of them. The first three stories also print what is stored, so that it can be compared with what
 * the controls show.
 */
import { NavigationContainer, useNavigation, type NavigationProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { Meta, StoryObj } from '@storybook/react-native';
import { StyleSheet, View } from 'react-native';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { StoryNote } from '../catalogue/StoryNote';
import { useFakeRecord } from '../catalogue/useFakeRecord';
import { Button } from '../components/Button';
import { RadioButton } from '../components/controls/RadioButton';
import { RowWithToggle } from '../components/controls/RowWithToggle';
import { FloatingInput } from '../components/fields/FloatingInput';
import { useChoice } from './useChoice';
import { useForm } from './useForm';
import { useUnsavedWorkGuard } from './useUnsavedWorkGuard';

const meta: Meta = {};
export default meta;

type Profile = { title: string; bio: string | null };

/**
 * The second argument picks what the record refuses. With 6 characters, “refuse” passes
 * `validateProfile`, so it gets as far as `save` and shows a refusal instead of a validation
 * message.
 */
const useProfile = () => useFakeRecord<Profile>({ title: 'Maya cooks', bio: null }, ({ title }) => title === 'refuse');

/**
 * A title of 12 characters passes, one of 13 gets the message. The key is the field's name, by
 * which the form finds the message for its input.
 */
const validateProfile = ({ title }: Profile) => (title.length > 12 ? { title: 'At most 12 characters' } : {});

function ProfileForm() {
  const { saved, save } = useProfile();
  // With 'field', changes are validated and sent per field, so a title that is too long doesn't
  // hold back the bio.
  const form = useForm({ saved, save, validate: validateProfile, autosave: 'field' });
  return (
    <View style={styles.column}>
      <StoryNote>Each field saves on blur. The title “refuse” is refused.</StoryNote>
      <FloatingInput label="Title" isLoading={form.isSaving('title')} {...form.text('title')} />
      <FloatingInput label="Bio" isLoading={form.isSaving('bio')} {...form.text('bio')} />
      <StoryNote>Stored: {[saved.title, saved.bio].filter(Boolean).join(' / ')}</StoryNote>
    </View>
  );
}

export const FieldsThatStandAlone: StoryObj = { render: () => <ProfileForm /> };

function RequestsForm() {
  // The validation below doesn't know this limit, so a fourth row with a title is sent and then
  // refused.
  const { saved, save } = useFakeRecord({ rows: [{ id: 1, title: 'A recipe' }] }, ({ rows }) => rows.length > 3);
  const form = useForm({
    saved,
    save,
    autosave: 'form',
    // An empty second row puts its message under `rows.1.title`, the path that its input passes to
    // `form.field`. With 'form', a single message holds back the save of all rows.
    validate: ({ rows }) =>
      Object.fromEntries(rows.map(({ title }, at) => [`rows.${at}.title`, title ? undefined : 'Please enter a title'])),
  });
  const { rows } = form.values;
  // Copies the list and the renamed row, because `rows` may be the stored value itself and must
  // not be changed in place.
  const rename = (at: number, title: string) => rows.map((row, index) => (index === at ? { ...row, title } : row));
  // Goes to `form.commit` instead of `form.set`: pressing the button blurs no field of the list,
  // so nothing else would trigger the save.
  const without = (at: number) => rows.filter((_, index) => index !== at);
  // Ids grow along the list, so the last one plus 1 is unique and can serve as the React key; an
  // empty list starts at 1. `set` only shows the new row, which is saved once its title is filled
  // in and loses focus.
  const addRow = () => form.set('rows', [...rows, { id: (rows.at(-1)?.id ?? 0) + 1, title: '' }]);
  return (
    <View style={styles.column}>
      <StoryNote>Saved as a whole, once every row is valid. A fourth row is refused.</StoryNote>
      {rows.map(({ id, title }, at) => (
        <View key={id} style={styles.row}>
          <View style={styles.fill}>
            <FloatingInput
              label={`Request ${at + 1}`}
              value={title}
              onChange={(text) => form.set('rows', rename(at, text))}
              {...form.field(`rows.${at}.title`)}
            />
          </View>
          <Button type="outline" title="Remove" onPress={() => form.commit('rows', without(at))} />
        </View>
      ))}
      <Button type="outline" title="Add a request" onPress={addRow} />
      <StoryNote>Stored: {saved.rows.map(({ title }) => title).join(' / ')}</StoryNote>
    </View>
  );
}

export const WholeFormWithRows: StoryObj = { render: () => <RequestsForm /> };

function Settings() {
  // Each choice has its own record, so refusing “Sideways” leaves the banner setting alone.
  const bannerRecord = useFakeRecord(true, () => false);
  const positionRecord = useFakeRecord('Top', (position) => position === 'Sideways');
  const banner = useChoice(bannerRecord);
  const position = useChoice(positionRecord);
  return (
    <View style={styles.column}>
      <StoryNote>A choice shows at once, and the last one is stored. “Sideways” is refused.</StoryNote>
      <RowWithToggle id="banner" text="Show the banner" checked={banner.value} onPress={banner.choose} />
      {['Top', 'Bottom', 'Sideways'].map((option) => (
        <RadioButton
          key={option}
          label={option}
          value={option}
          checked={position.value === option}
          onChange={position.choose}
        />
      ))}
      <StoryNote>
        Stored: {bannerRecord.saved ? 'on' : 'off'} / {positionRecord.saved}
      </StoryNote>
    </View>
  );
}

export const Choices: StoryObj = { render: () => <Settings /> };

type Routes = { Start: undefined; Editor: undefined };
/**
 * Created once, outside the components. A new navigator on each render would remount the screens
 * and lose what was typed.
 */
const Stack = createStackNavigator<Routes>();

/**
 * Gives the editor a screen to go back to, without which the guard would have nothing to hold up.
 */
function Start() {
  const navigation = useNavigation<NavigationProp<Routes>>();
  return (
    <View style={styles.page}>
      <Button title="Edit" onPress={() => navigation.navigate('Editor')} />
    </View>
  );
}

function Editor() {
  const navigation = useNavigation();
  // Without `autosave`, input stays in the form until `submit`, so there can be unsaved work to
  // guard.
  const form = useForm({ ...useProfile(), validate: validateProfile });
  const { leave } = useUnsavedWorkGuard(form.isChanged);

  async function saveAndLeave() {
    // `submit` gives false for an invalid title, for a refused save and for text typed while the
    // request ran. The editor then stays open and keeps the input.
    if (await form.submit()) leave();
  }

  return (
    <View style={styles.page}>
      <StoryNote>Change the title and go back. The title “refuse” is refused.</StoryNote>
      <FloatingInput label="Title" {...form.text('title')} />
      <Button title="Save" isLoading={form.isSaving()} onPress={() => void saveAndLeave()} />
      <Button type="outline" title="Back" onPress={() => navigation.goBack()} />
    </View>
  );
}

function EditorStack() {
  // The cards paint their own background, so the token is resolved to a colour here. The hook
  // renders the stack again when the colour scheme changes.
  const backgroundColor = getColor(ThemedColors.container, useColorScheme());
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { backgroundColor } }}>
        <Stack.Screen name="Start" component={Start} />
        <Stack.Screen name="Editor" component={Editor} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * `pressFirst` repeats the title of the button in `Start`, so the two have to be changed together.
 */
export const UnsavedWork: StoryObj = {
  render: () => <EditorStack />,
  parameters: { layout: 'fullscreen', pressFirst: 'Edit' },
};

const styles = StyleSheet.create({
  page: { gap: Spacing.MD, padding: Spacing.MD },
  column: { gap: Spacing.MD },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.SM },
  fill: { flex: 1 },
});
