/*
 * Shows a title, a button to the reorder screen, the services in their current order and a closing
 * note about further options. The services and the loading flag come from the parent, so nothing
 * is fetched or saved here. The button passes only the link's id, since the other screen loads the
 * list itself, and it works while the matches are still loading.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, Button } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { MusicStreamingServicesColors } from '../../editorStyles';
import { PanelText } from '../parts/PanelText';
import { AccessMoreOptions } from './AccessMoreOptions';
import type { StreamingService } from './musicOptions';
import { StreamingServiceRow } from './StreamingServiceRow';

/**
 * `services` is read-only here: a new order is made on the reorder screen.
 */
type Props = { linkId: number; services: readonly StreamingService[]; isLoading: boolean };

/** The music panel's list of services, with the way to reorder them. */
export function StreamingServices({ linkId, services, isLoading }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  // While loading, the spinner stands in for the list. An empty list is left out altogether,
  // because its box would still draw a border. Every row but the last gets a divider: of three
  // services, those at index 0 and 1.
  return (
    <View style={styles.section}>
      <View testID={`Music_Panel_Footer_Text_${linkId}`}>
        <PanelText>{t('ConfigPanel:MUSIC_LINK.streamingServicesTitle')}</PanelText>
      </View>
      <Button
        type="outline"
        fullWidth
        title={t('ConfigPanel:MUSIC_LINK.reorderServicesTitle')}
        onPress={() => navigation.navigate(RootRoutes.MusicStreamingServices, { linkId })}
      />
      {isLoading && <ActivityIndicator size="small" aria-label={t('Global:loading')} style={styles.spinner} />}
      {!isLoading && services.length > 0 && (
        <View style={styles.list}>
          {services.map((service, index) => (
            <StreamingServiceRow
              key={service.type}
              service={service}
              style={index < services.length - 1 && styles.divider}
            />
          ))}
        </View>
      )}
      <AccessMoreOptions />
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the rows' backgrounds to the rounded corners of the box.
 */
const themedStyles = ThemedStyleSheet.create({
  section: { gap: Spacing.MD },
  spinner: { padding: Spacing.MD },
  list: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: BorderRadiuses.MD,
    borderColor: MusicStreamingServicesColors.Options.BorderColor,
  },
  divider: { borderBottomWidth: 1 },
});
