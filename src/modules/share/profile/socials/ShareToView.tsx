/*
 * Offers the ways to send the profile's URL to someone. The rows come from `shareToOptions`, and
 * each option brings its own `share` function, which gets the current username and URL when its
 * row is tapped. An option without a brand gets the "more" icon. An option's label is both its
 * translation key and its React key, so no two options may share one.
 */
import { StyleSheet } from 'react-native';
import { useProfileUri } from '@/core/user/useProfileUri';
import { getUsernameFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, ScreenFrame } from '@/modules/common';
import { Intro } from '../parts/Intro';
import { ShareRow } from '../parts/ShareRow';
import { BrandTile, IconTile } from '../parts/tiles';
import { shareToOptions } from './shareToOptions';

export function ShareToView() {
  const { t } = useTranslation();
  const username = useUserStore(({ user }) => getUsernameFromUser(user));
  const uri = useProfileUri();
  return (
    <ModalScreen title="ShareToScreen:title" headerStyles={styles.header}>
      <ScreenFrame>
        <Intro>{t('ShareScreens:defaultMessage')}</Intro>
        {shareToOptions.map(({ label, brand, share }) => (
          <ShareRow
            key={label}
            icon={brand ? <BrandTile brand={brand} /> : <IconTile name="more" />}
            label={t(label)}
            onPress={() => share({ username, uri })}
          />
        ))}
      </ScreenFrame>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ header: { borderBottomWidth: 0 } });
