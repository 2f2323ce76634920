/*
 * Prepares the action sheet that asks before a link is deleted, and hands back just the function
 * that opens it. Nothing is deleted here: the sheet's content gets the link, with one function to
 * close the sheet and another to close the editor behind it.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useActionSheet } from '@/modules/common';
import { isCollection } from '@/modules/links/shared/rules/linkRules';
import { FontFamily, FontSize } from '@/theme/Fonts';
import type { EditedLink } from '../LinkEditorProvider';
import { ConfirmationActionSheet } from './ConfirmationActionSheet';

/** Returns a function that asks whether to delete the link. */
export function useDeleteConfirmation(link: EditedLink, closeEditor: () => void): () => void {
  const { t } = useTranslation();
  // A collection gets a header alone; the sub-header is added for other links only.
  const header = isCollection(link)
    ? { headerText: t('LinkConfigPanelHeader:deleteCollectionConfirmationHeader') }
    : {
        headerText: t('LinkConfigPanelHeader:deleteConfirmationHeader'),
        subHeaderText: t('LinkConfigPanelHeader:deleteConfirmationSubHeader'),
      };
  return useActionSheet({
    ...header,
    subHeaderTitleStyles: styles.subtitle,
    // Cancelling closes the sheet and leaves the editor open.
    onCancel: (close) => close(),
    children: (close) => <ConfirmationActionSheet link={link} closeActionSheet={close} closeEditor={closeEditor} />,
  }).showActionSheet;
}

const styles = StyleSheet.create({
  subtitle: { fontFamily: FontFamily.Regular, fontSize: FontSize.Small, lineHeight: 21 },
});
