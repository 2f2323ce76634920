import { useMemo } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '../../../../i18n/useTranslation';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { FontSize, ThemedFonts } from '../../../../theme/Fonts';
import { Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import type { LinkConfig } from '../constants';
import { useLinkType } from '../kinds/useLinkType';
import type { LinkMember } from '../Link';
import { parseUrlForDisplay } from '../linkAddresses';
import { hasUnsafeUrl, requiresUrl } from '../linkRules';
import { LinkMessageComponent } from '../messages/LinkMessageComponent';
import { MessageHelpers } from '../messages/linkMessages';
import { StateMessage } from '../messages/StateMessage';
import { ConfigButtons } from '../tabs/ConfigButtons';
import { LinkEnableSwitch } from './LinkEnableSwitch';
import { RowTitle } from './RowTitle';

type Props = {
  item: LinkMember;
  /** Opens the editor, on one of its tabs if that is named. */
  onOpen: (initialConfig?: LinkConfig) => void;
};

export function LinkItem({ item, onOpen }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { id, url, title, modifiers } = item;
  const type = useLinkType(url, item.type, modifiers);
  const message = useMemo(() => MessageHelpers.selectMessage(item), [item]);
  return (
    <View>
      <View style={styles.header}>
        <RowTitle title={title} placeholder={t('LinksList:placeholderTitle')} onPress={() => onOpen()}>
          {requiresUrl(item) && (
            <Text
              accessibilityLabel="URL Text Field"
              numberOfLines={1}
              ellipsizeMode="tail"
              style={[styles.url, hasUnsafeUrl(item) && styles.unsafe]}
            >
              {parseUrlForDisplay(url, t('LinksList:placeholderUrl'))}
            </Text>
          )}
        </RowTitle>
        <LinkEnableSwitch link={item} />
      </View>
      <LinkMessageComponent
        message={message}
        linkId={id}
        textSize={FontSize.ExtraSmall}
        testID={`${item.type}-${id}`}
        containerStyle={styles.message}
      />
      <View style={styles.state}>
        <StateMessage type="list" size="small" modifiers={modifiers} />
      </View>
      <ConfigButtons config={{ ...item, type }} link={item} onPress={onOpen} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.SM },
  url: { ...ThemedFonts.LinkBlockURL, color: ThemedColors.textSecondary },
  unsafe: { color: ThemedColors.textError },
  message: { alignSelf: 'flex-start' },
  state: { alignSelf: 'flex-start' },
});
