/*
 * Maps a moderation code to the notice for a product card, with its text given as a translated
 * element instead of a key. A code without an entry yields undefined, so whoever looks one up must
 * allow for no notice.
 */
import { Text } from 'react-native';
import { appLinks } from '@/core/settings/appLinks';
import { RichText } from '@/i18n/RichText';
import { Anchor } from '@/modules/common';
import { Linking } from '@/services/Linking';
import type { CardNotice } from './ItemCard';

/**
 * SCW and WALL share this one object, so a change here alters both.
 */
const sensitive: CardNotice = {
  type: 'warning',
  text: <RichText text="Shop:sensitiveContent.alertText" components={{}} />,
};

/** What the service's moderation has decided about a product's URL. */
export const moderationNotices: Readonly<Record<string, CardNotice | undefined>> = {
  BAN: {
    type: 'error',
    text: (
      <RichText
        text="Shop:unsafeUrl.alertText"
        components={{ 0: <Text />, 1: <Anchor onPress={() => Linking.openURL(appLinks.APPEALS)} /> }}
      />
    ),
  },
  SCW: sensitive,
  WALL: sensitive,
};
