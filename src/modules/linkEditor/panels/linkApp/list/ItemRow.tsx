/*
 * Draws one list item as a card with a grip to drag it by, a one-line summary, an edit button and
 * a switch. It holds no state of its own: presses go to the callbacks, and the switch shows
 * whatever `isActive` the parent passes next.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DragGrip, Icon, IconButton, Switch } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { draggableCard, panelRow } from '../../parts/rowStyles';

type Props = {
  /**
   * Also part of the edit button's accessible label, which tells the buttons of different rows
   * apart.
   */
  summary: string;
  /** Counted from 1. */
  position: number;
  /**
   * False only changes the colour of the summary and the switch; the row can still be edited and
   * dragged.
   */
  isActive: boolean;
  onEdit: () => void;
  onActiveChange: (isActive: boolean) => void;
};

export function ItemRow({ summary, position, isActive, onEdit, onActiveChange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <DragGrip title={summary} />
      <Text numberOfLines={1} style={[styles.summary, !isActive && styles.inactive]}>
        {summary}
      </Text>
      <IconButton
        icon={<Icon name="edit" size={18} />}
        aria-label={`${t('ConfigPanel:EXTENSION.fields.array.editItemTitle')} ${summary}`}
        onPress={onEdit}
        wrapperStyles={styles.edit}
      />
      <Switch
        testID={`Item ${position} Active Switch`}
        size="compact"
        value={isActive}
        onValueChange={onActiveChange}
        aria-label={t('ConfigPanel:EXTENSION.fields.array.activeSwitch', { position })}
      />
    </View>
  );
}

/**
 * The colours follow the two shared styles, so they win over equal keys in those.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { ...panelRow, ...draggableCard, borderColor: ThemedColors.border, backgroundColor: ThemedColors.container },
  summary: { ...ThemedFonts.P2, flex: 1 },
  inactive: { color: ThemedColors.textSecondary },
  edit: { margin: 0, backgroundColor: 'transparent' },
});
