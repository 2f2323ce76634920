/*
 * Gathers the small buttons and the spinner in one wrapping row, where their sizes and alignment
 * can be compared. Two further stories reuse that row and differ from it just by a parameter.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ActivityIndicator } from './ActivityIndicator';
import { Anchor } from './Anchor';
import { BackButton } from './BackButton';
import { DeleteButton } from './DeleteButton';
import { EllipsisButton } from './EllipsisButton';
import { UngroupButton } from './UngroupButton';

export default { component: BackButton };

export const InARow = {
  render: () => (
    <View style={{ flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 24 }}>
      <BackButton />
      <BackButton isCloseButton />
      <ActivityIndicator />
      <ActivityIndicator themedColor={ThemedColors.primary} />
      <Anchor>Learn more</Anchor>
      <UngroupButton ungroupText="Ungroup" headerText="Ungroup this collection?" disclaimerText="Its links stay." />
      <DeleteButton deleteText="Delete" headerText="Delete this link?" />
      <EllipsisButton onPress={() => {}} />
    </View>
  ),
};

/**
 * The value matches the `deleteText` of the button in the row, so change the two together.
 */
export const Deleting = { ...InARow, parameters: { pressFirst: 'Delete' } };

/**
 * Tied in the same way to the `ungroupText` of the `UngroupButton`.
 */
export const Ungrouping = { ...InARow, parameters: { pressFirst: 'Ungroup' } };
