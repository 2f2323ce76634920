import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

/** Opens one of the creator's products. Only from a list of products can it be edited and deleted there. */
export const openProductDetails = (accountProductId: string, displayEditFunctionality = false): void =>
  navigateTo(RootRoutes.ShopProductDetails, {
    accountProductId,
    displayEditFunctionality,
    analyticsValues: { accountProductId },
  });
