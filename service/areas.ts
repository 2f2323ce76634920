/*
 * Gathers the areas of the local service, each defined in its own module, into the single list
 * that this module exports. The imports follow the order of their paths, while the list groups
 * entries by subject. Importing an area is not enough: it takes part only once it is in the array
 * as well.
 */
import { account } from './areas/account/area.ts';
import { analytics } from './areas/analytics/area.ts';
import { appearance } from './areas/appearance/area.ts';
import { audience } from './areas/audience/area.ts';
import { catalogue } from './areas/catalogue/area.ts';
import { coach } from './areas/coach/area.ts';
import { drawings } from './areas/drawings/area.ts';
import { flags } from './areas/flags/area.ts';
import { identity } from './areas/identity/area.ts';
import { connectPages } from './areas/integrations/connectPages.ts';
import { mailingLists } from './areas/integrations/mailingLists.ts';
import { payPalReferral } from './areas/integrations/payPalReferral.ts';
import { services } from './areas/integrations/services.ts';
import { socialIntegrations } from './areas/integrations/social.ts';
import { socialMedia } from './areas/integrations/socialMedia.ts';
import { linkApps } from './areas/linkApps/area.ts';
import { linkInfo } from './areas/linkInfo/area.ts';
import { links } from './areas/links/area.ts';
import { mail } from './areas/mail/area.ts';
import { music } from './areas/music/area.ts';
import { outside } from './areas/outside/area.ts';
import { pictures } from './areas/pictures/area.ts';
import { publicPages } from './areas/publicPage/area.ts';
import { publicProfile } from './areas/publicProfile/area.ts';
import { shopCollections } from './areas/shop/collectionArea.ts';
import { shopPosts } from './areas/shop/postArea.ts';
import { shopProducts } from './areas/shop/productArea.ts';
import { shopSettings } from './areas/shop/settingsArea.ts';
import { shortLinks } from './areas/shortLinks/area.ts';
import { socialIcons } from './areas/socialIcons/area.ts';
import { storage } from './areas/storage/area.ts';
import { wallet } from './areas/wallet/area.ts';
import { payoutPages } from './areas/wallet/connection.ts';
import type { Area } from './base/area.ts';

/**
 * A folder may contribute several entries: `integrations` gives six, `shop` four and `wallet` two,
 * while others give one. So a new area can be a further module in an existing folder, with its own
 * import and entry here. The annotation makes the compiler check every entry against `Area`, which
 * is imported as a type only and leaves nothing at run time.
 */
export const areas: Area[] = [
  identity,
  account,
  appearance,
  socialIcons,
  publicProfile,
  publicPages,
  links,
  linkApps,
  linkInfo,
  music,
  shortLinks,
  socialIntegrations,
  socialMedia,
  connectPages,
  payPalReferral,
  mailingLists,
  services,
  audience,
  analytics,
  coach,
  shopProducts,
  shopCollections,
  shopPosts,
  shopSettings,
  catalogue,
  wallet,
  payoutPages,
  flags,
  outside,
  mail,
  pictures,
  drawings,
  storage,
];
