import { createElement } from 'react';
import {
  lazyScreen,
  modal,
  plainScreen,
  screen,
  tab,
  titled,
  untitled,
  withBack,
  withDone,
  withTabHeader,
  type ScreenOptions,
} from '@/modules/common';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Colors } from '@/theme/Colors';
import { BorderRadiuses } from '@/theme/Sizes';
import { ShopHeaderButtons } from './shared/ShopHeaderButtons';
import { withShopTabButton } from './tabButton/withShopTabButton';

/** Without an id the editor creates a new item, and slides in from the bottom. It sets the right side of its header itself. */
const groupEditor = (id: string | undefined, newTitle: string): ScreenOptions =>
  id ? { ...untitled, ...withDone } : { ...titled(newTitle), ...withBack, animation: 'slide_from_bottom' };

/** Catalogue screens are full-screen modals while the user adds products, and are pushed otherwise. */
const modalIfAdding = (addMode: object | undefined): ScreenOptions =>
  addMode ? { presentation: 'fullScreenModal' } : {};

const withBackground = (backgroundColor: string): ScreenOptions => ({
  headerShown: false,
  contentStyle: { backgroundColor },
});

export const ShopScreen = tab({
  name: HomeTabRoutes.Shop,
  component: lazyScreen(() => import('./tab/ShopView')),
  options: {
    ...withTabHeader({ screen: 'shop', extraHeaderButton: createElement(ShopHeaderButtons), showShareButton: false }),
    ...withShopTabButton,
  },
});

export const CollectionScreen = screen({
  name: RootRoutes.ShopCollection,
  component: lazyScreen(() => import('./editor/CollectionView')),
  options: ({ route: { params } }) => groupEditor(params?.collectionId, 'Shop:addNewCollection.newCollection'),
});

export const PostScreen = screen({
  name: RootRoutes.ShopPost,
  component: lazyScreen(() => import('./editor/PostView')),
  options: ({ route: { params } }) => groupEditor(params?.postId, 'Shop:addNewPost.newPost'),
});

export const EditCollectionProductsScreen = screen({
  name: RootRoutes.ShopEditCollectionProducts,
  component: lazyScreen(() => import('./products/edit/EditCollectionProductsView')),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const EditPostProductsScreen = screen({
  name: RootRoutes.ShopEditPostProducts,
  component: lazyScreen(() => import('./products/edit/EditPostProductsView')),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const EditAddedProductsScreen = screen({
  name: RootRoutes.ShopEditAddedProducts,
  component: plainScreen('Shop:editProducts.title'),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const AddNewUgcScreen = screen({
  name: RootRoutes.AddNewUgc,
  component: lazyScreen(() => import('./media/AddNewUgcView')),
  options: titled('Shop:addNewContent.headerTitle'),
});

const addProductOptions: ScreenOptions = {
  ...titled('Shop:addNewProduct.headerTitle'),
  ...withBack,
  presentation: 'fullScreenModal',
};

export const AddShopProductScreen = screen({
  name: RootRoutes.AddShopProduct,
  component: plainScreen('Shop:addNewProduct.headerTitle'),
  options: addProductOptions,
});

export const AddFromMyProductsScreen = screen({
  name: RootRoutes.AddFromMyProducts,
  component: plainScreen('Shop:addNewProduct.headerTitle'),
  options: addProductOptions,
});

export const AddFromCatalogScreen = screen({
  name: RootRoutes.AddFromCatalog,
  component: plainScreen('Shop:addNewProduct.headerTitle'),
  options: addProductOptions,
});

export const AddProductsScreen = screen({
  name: RootRoutes.AddProducts,
  component: plainScreen('Shop:addNewProduct.headerTitle'),
  options: addProductOptions,
});

export const EditProductScreen = screen({
  name: RootRoutes.EditShopProduct,
  component: plainScreen('Shop:product.editProductModalTitle'),
  options: modal,
});

export const ProductDetailsScreen = screen({
  name: RootRoutes.ShopProductDetails,
  component: lazyScreen(() => import('./products/details/ProductDetailsView')),
  options: { ...untitled, headerShown: false, gestureDirection: 'vertical' },
});

export const PreviewProductScreen = screen({
  name: RootRoutes.PreviewProduct,
  component: plainScreen('Global:preview'),
  options: { ...untitled, ...withBack, presentation: 'fullScreenModal' },
});

export const ViewCatalogProductScreen = screen({
  name: RootRoutes.ViewCatalogProduct,
  component: plainScreen('Global:preview'),
  options: modal,
});

export const ShopOnboardingScreen = screen({
  name: RootRoutes.ShopOnboarding,
  component: plainScreen('Shop:onboarding.welcome.title'),
  options: withBackground(Colors.Hydrangea),
});

export const ShopOnboardingShopOptInScreen = screen({
  name: RootRoutes.ShopOnboardingShopOptIn,
  component: plainScreen('Shop:onboarding.shopOptIn.title'),
  options: withBackground(Colors.Lavender),
});

export const ShopOnboardingInfoScreen = screen({
  name: RootRoutes.ShopOnboardingInfo,
  component: plainScreen('Shop:onboarding.onboardingInfo.title1'),
  options: withBackground(Colors.Lavender),
});

export const BannerSectionsScreen = screen({
  name: RootRoutes.ShopCatalogBannerList,
  component: plainScreen('Shop:add.product.catalog.title'),
  options: ({ route: { params } }) => ({
    ...titled(params.section.title ?? ''),
    ...withBack,
    ...modalIfAdding(params.addMode),
  }),
});

export const CollectionTemplateScreen = screen({
  name: RootRoutes.ShopCollectionTemplate,
  component: plainScreen('Shop:add.product.catalog.title'),
  options: ({ route }) => ({ ...untitled, ...withBack, ...modalIfAdding(route.params.addMode) }),
});

export const ProductListScreen = screen({
  name: RootRoutes.ShopProductCatalogProductList,
  component: plainScreen('Shop:add.product.catalog.title'),
  options: ({ route }) => ({ ...untitled, ...withBack, ...modalIfAdding(route.params.addMode) }),
});

export const VendorsListScreen = screen({
  name: RootRoutes.ShopProductCatalogVendorsList,
  component: plainScreen('Shop:catalog.title'),
  options: ({ route }) => ({ ...titled('Shop:catalog.title'), ...withBack, ...modalIfAdding(route.params.addMode) }),
});

export const ShopSearchScreen = screen({
  name: RootRoutes.ShopSearchScreen,
  component: plainScreen('Global:search'),
  options: { ...untitled, ...withBack, gestureDirection: 'vertical' },
});

export const RecentlyViewedProductsScreen = screen({
  name: RootRoutes.ShopRecentlyViewedProductsScreen,
  component: plainScreen('Shop:shopSearchScreen.recentlyViewed'),
  options: { ...titled('Shop:shopSearchScreen.recentlyViewed'), ...withBack },
});

export const RecentSearchesScreen = screen({
  name: RootRoutes.ShopRecentSearches,
  component: plainScreen('Shop:shopSearchScreen.recentSearches'),
  options: { ...titled('Shop:shopSearchScreen.recentSearches'), ...withBack },
});

export const FilterByRetailerScreen = screen({
  name: RootRoutes.ShopFilterByRetailer,
  component: plainScreen('Shop:filterModal.filterByRetailer'),
  options: {
    ...modal,
    contentStyle: { borderTopLeftRadius: BorderRadiuses.ML, borderTopRightRadius: BorderRadiuses.ML },
  },
});

export const FilterByPriceScreen = screen({
  name: RootRoutes.ShopFilterByPrice,
  component: plainScreen('Shop:filterModal.priceRange'),
  options: { ...modal, gestureEnabled: true, contentStyle: { backgroundColor: Colors.Transparent } },
});

export const ShopGuidedBuilderScreen = screen({
  name: RootRoutes.ShopGuidedBuilder,
  component: plainScreen('Shop:onboarding.guidedBuilder.productSelector.title'),
  options: { headerShown: false },
});

export const ShareCollectionScreen = screen({
  name: RootRoutes.ShareCollection,
  component: lazyScreen(() => import('./editor/ShareCollectionView')),
  options: withBackground(Colors.Lavender),
});
