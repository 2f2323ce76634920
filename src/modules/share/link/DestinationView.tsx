import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ModalScreen, RadioButton, ScreenFrame, SectionFrame } from '@/modules/common';
import { ShareOption } from '@/modules/links/shared/constants';
import { titleOrUrl } from '@/modules/links/shared/urls/linkUrls';
import type { ShareLinkRoutes } from '@/navigation/routes/nestedRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShareLinkScreenProps } from './ShareLinkScreenProps';
import { cleanUrl, toShareableUrl } from './shortLinkUrls';
import { useDestinationChoice } from './useDestinationChoice';
import { useShortLink } from './useShortLink';

export function DestinationView({ route }: ShareLinkScreenProps<typeof ShareLinkRoutes.Destination>) {
  const { link } = route.params;
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { shortLink, loading, hasError, retry } = useShortLink({ link, needsIsInternal: true });
  const { destination, choose } = useDestinationChoice(link, shortLink);
  const url = toShareableUrl(link.url);

  const options = [
    { value: ShareOption.TO_PROFILE, label: t('ShareLinkScreens:destination.TO_PROFILE', { title: titleOrUrl(link) }) },
    {
      value: ShareOption.DIRECT,
      label: url
        ? t('ShareLinkScreens:destination.DIRECT', { url: cleanUrl(url) })
        : t('ShareLinkScreens:destination.DIRECT_NO_URL'),
      disabled: !url,
    },
  ];
  const title = t('ShareLinkScreens:destination.title');

  return (
    <ModalScreen>
      <SectionFrame hasFailed={hasError} onRetry={retry}>
        <ScreenFrame contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <View role="radiogroup" aria-label={title} style={styles.options}>
            {options.map(({ value, label, disabled = false }) => (
              <RadioButton
                key={value}
                value={value}
                label={label}
                checked={value === destination}
                disabled={disabled || loading || !shortLink}
                onChange={(option) => void choose(option)}
                style={[styles.option, value === destination && styles.selected]}
              />
            ))}
          </View>
          {loading && <ActivityIndicator aria-label={t('Global:loading')} />}
        </ScreenFrame>
      </SectionFrame>
    </ModalScreen>
  );
}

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
