import { StyleSheet, View } from 'react-native';
import { SocialLinksPosition } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioButton } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useSocialIconChanges } from '../../shared/socialIcons/useSocialIconChanges';
import { SectionHeading } from './SectionHeading';

/** Whether the icons are above or below the links of the page. */
export function SocialIconsPosition({ position }: { position: SocialLinksPosition }) {
  const { t } = useTranslation();
  const { moveIcons } = useSocialIconChanges();
  const choose = (chosen: SocialLinksPosition) => void (chosen !== position && moveIcons(chosen));
  return (
    <View style={styles.section}>
      <SectionHeading
        title={t('Profile:profileStage.socialIcons.positionHeading')}
        subTitle={t('Profile:profileStage.socialIcons.positionSubHeading')}
      />
      <View role="radiogroup" style={styles.options}>
        {options.map((option) => (
          <RadioButton
            key={option}
            value={option}
            label={t(`Settings:socialLinkScreen.socialLinksPositionLabel.${option}`)}
            checked={option === position}
            onChange={choose}
          />
        ))}
      </View>
    </View>
  );
}

const options = [SocialLinksPosition.Top, SocialLinksPosition.Bottom];

const styles = StyleSheet.create({
  section: { gap: Spacing.MD },
  options: { gap: Spacing.MD },
});
