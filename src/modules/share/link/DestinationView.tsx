/*
 * Lets the user choose what a link's short link does. `useShortLink` supplies the short link, and
 * `useDestinationChoice` works out from it and the link which option is current. A press goes back
 * through `choose`, and the texts come from the same helpers that the share menu uses, so both
 * screens word a destination alike.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ModalScreen, RadioButton, ScreenFrame, SectionFrame } from '@/modules/common';
import { ShareOption } from '@/modules/links/shared/constants';
import type { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { getOptionText, getOtherText } from './destinationTexts';
import type { ShareLinkScreenProps } from './ShareLinkScreenProps';
import { toShareableUrl } from './shortLinkUrls';
import { useDestinationChoice } from './useDestinationChoice';
import { useShortLink } from './useShortLink';

export function DestinationView({ route }: ShareLinkScreenProps<typeof ShareLinkRoutes.Destination>) {
  const { link } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // `shortLink` is undefined until there is one, and both options stay disabled for that time.
  const { shortLink, loading, hasError, retry } = useShortLink({ link });
  // `option` marks the checked button. `otherUrl` stands for a destination that neither option
  // describes, and gets a button of its own.
  const { option, otherUrl, choose } = useDestinationChoice(link, shortLink);
  // Used twice: as the visible heading and as the accessible name of the radio group.
  const title = t('ShareLinkScreens:destination.title');

  // The direct option also needs a URL that `toShareableUrl` accepts. Without one it stays in the
  // list, disabled, and its label gives the reason. The button for `otherUrl` has no `onChange`:
  // it only shows the present state, which the user leaves by choosing one of the options above
  // it.
  return (
    <ModalScreen>
      <SectionFrame hasFailed={hasError} onRetry={retry}>
        <ScreenFrame contentContainerStyle={styles.content}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View role="radiogroup" aria-label={title} style={styles.options}>
            {[ShareOption.TO_PROFILE, ShareOption.DIRECT].map((value) => (
              <RadioButton
                key={value}
                value={value}
                label={getOptionText(t, link, value)}
                checked={value === option}
                disabled={!shortLink || (value === ShareOption.DIRECT && !toShareableUrl(link.url))}
                onChange={(chosen) => void choose(chosen)}
                style={[styles.option, value === option && styles.selected]}
              />
            ))}
            {otherUrl && (
              <RadioButton
                checked
                value={null}
                label={getOtherText(t, otherUrl)}
                style={[styles.option, styles.selected]}
              />
            )}
          </View>
          {loading && <ActivityIndicator aria-label={t('Global:loading')} />}
        </ScreenFrame>
      </SectionFrame>
    </ModalScreen>
  );
}

/**
 * `selected` changes only the colour of a border that each option already has, so choosing one
 * doesn't shift the layout. It must come after `option` in the style arrays to win.
 */
const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.L, paddingVertical: Spacing.L, paddingHorizontal: Spacing.MD },
  title: { ...ThemedFonts.H1, lineHeight: 26 },
  options: { gap: Spacing.SMD },
  option: {
    minHeight: 76,
    padding: Spacing.MD,
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.MD,
  },
  selected: { borderColor: ThemedColors.selectionSelectedBorder },
});
