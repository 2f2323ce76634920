/*
 * Groups the shop's sheet and the social dialog into one default export for lazy loading.
 */
import { SocialIntegrationAuthDialog } from '../media/connect/SocialIntegrationAuthDialog';
import { ShopBottomSheet } from './ShopBottomSheet';

export default function ShopOverlays() {
  return (
    <>
      <ShopBottomSheet />
      <SocialIntegrationAuthDialog />
    </>
  );
}
