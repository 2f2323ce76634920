/*
 * Draws a column of rows, one per file URL, and leaves every change to callbacks. A row shows a
 * preview, the name parsed from the URL and a trash button that hands the URL back to the parent.
 * Below them comes at most one more row: a spinner while an upload runs, otherwise the row that
 * starts an upload if the parent allows another file. The files aren't copied into state here, so
 * a row comes or goes when the parent passes a new `files`.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Icon, IconButton, PressableHighlight, usePressHoldOnChange } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { parseFileName, type FileType } from './fileRules';

export type FilesListProps = {
  /** Their URLs. */
  files: readonly string[];
  type: FileType;
  /**
   * Has no effect while an upload runs: the spinner row takes the place of the upload row even if
   * this is false.
   */
  shouldShowUpload: boolean;
  isUploadLoading: boolean;
  onUploadPress: () => void;
  /**
   * Gets the URL and not the index, so the parent can still find the file if the list has changed
   * before the deletion is confirmed.
   */
  onDeletePress: (url: string) => void;
};

/** The uploaded files, followed by the running upload or the row that starts one. */
export function FilesList({
  files,
  type,
  shouldShowUpload,
  isUploadLoading,
  onUploadPress,
  onDeletePress,
}: FilesListProps) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Gets only the count, so one URL replaced by another passes the same value as before.
  usePressHoldOnChange(files.length);
  const uploadText = t(`LinkApps:formFields.file.${type === 'image' ? 'uploadTextImage' : 'uploadTextDocument'}`);
  return (
    <View>
      {files.map((url, index) => (
        <Row
          key={`${index} ${url}`}
          text={parseFileName(url)}
          preview={
            type === 'image' ? <Image source={{ uri: url }} style={StyleSheet.absoluteFill} /> : <Icon name="file" />
          }
        >
          <IconButton
            size="lg"
            icon={<Icon name="trash" size={20} />}
            aria-label={`${t('LinkApps:formFields.file.deleteConfirmation.btnText')} ${parseFileName(url)}`}
            onPress={() => onDeletePress(url)}
            wrapperStyles={styles.delete}
          />
        </Row>
      ))}
      {isUploadLoading && (
        <Row text={t('LinkApps:formFields.file.uploadLoading')} preview={<ActivityIndicator size="small" />} />
      )}
      {!isUploadLoading && shouldShowUpload && (
        <PressableHighlight onPress={onUploadPress}>
          <Row text={uploadText} preview={<Icon name="add" />} />
        </PressableHighlight>
      )}
    </View>
  );
}

/**
 * The text takes the width that the box and the children leave, and is cut to one line, so a long
 * file name can't push the trash button out of the row.
 */
function Row({ preview, text, children }: PropsWithChildren<{ preview: ReactNode; text: string }>) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.box}>{preview}</View>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  );
}

/**
 * The hidden overflow of `box` clips an image, which fills it absolutely, to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    paddingVertical: Spacing.SM,
    borderBottomWidth: 1,
    borderBottomColor: ThemedColors.divider,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  text: { ...ThemedFonts.P2, flex: 1 },
  delete: { margin: 0, backgroundColor: ThemedColors.formFieldsDefault },
});
