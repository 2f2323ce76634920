import { Text } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { ThemedFonts } from '../../../../theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import type { LinkMember } from '../Link';
import { parseUrlForDisplay } from '../linkAddresses';
import { requiresUrl } from '../linkRules';
import { RowTitle } from './RowTitle';

/** A link at rest: what it was, and nothing to set. */
export function ArchivedItem({ item, onOpen }: { item: LinkMember; onOpen: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <RowTitle title={item.title} placeholder={t('LinksList:placeholderTitle')} onPress={() => onOpen()}>
      {requiresUrl(item) && (
        <Text numberOfLines={1} ellipsizeMode="tail" style={styles.url}>
          {parseUrlForDisplay(item.url, t('LinksList:placeholderUrl'))}
        </Text>
      )}
    </RowTitle>
  );
}

const themedStyles = ThemedStyleSheet.create({
  url: { ...ThemedFonts.LinkBlockURL, color: ThemedColors.textSecondary },
});
