/*
 * Declares the shop's screens for the navigator, pairing a route name with a view and the options
 * of its header and presentation. The views are passed as functions that call import(), so
 * lazyScreen decides when their code is loaded. Options are put together by spreading small
 * presets, and where two set the same key the later one wins, so the order of the spreads matters.
 * A screen whose title or presentation depends on its params has a function of the route as its
 * options, and the others have a fixed object that is built once, when this module loads.
 */
import { createElement } from 'react';
import { hostForDisplay } from '@/core/urls';
import {
  HeaderBack,
  lazyScreen,
  modal,
  screen,
  sheet,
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
import { AddProductBackButton } from './addFlow/AddProductBackButton';
import { ShopHeaderButtons } from './shared/ShopHeaderButtons';
import { withShopTabButton } from './tabButton/withShopTabButton';

/** Without an id the editor creates a new item, and slides in from the bottom. It sets the right side of its header itself. */
const groupEditor = (id: string | undefined, newTitle: string): ScreenOptions =>
  id ? { ...untitled, ...withDone } : { ...titled(newTitle), ...withBack, animation: 'slide_from_bottom' };

/** Catalogue screens are full-screen modals while the user adds products, and are pushed otherwise. */
const modalIfAdding = (addMode: object | undefined): ScreenOptions =>
  addMode ? { presentation: 'fullScreenModal' } : {};

/**
 * For screens that draw their own top and fill the whole area with one colour. The colour goes on
 * contentStyle, so it lies behind the view and already shows where the view has painted nothing.
 */
const withBackground = (backgroundColor: string): ScreenOptions => ({
  headerShown: false,
  contentStyle: { backgroundColor },
});

/**
 * The tab button's options are spread last, so they win over a key that the header preset also
 * sets. The extra header button is one ready element, made when the module loads, whereas
 * headerLeft further down takes a function.
 */
export const ShopScreen = tab({
  name: HomeTabRoutes.Shop,
  component: lazyScreen(() => import('./tab/ShopView')),
  options: {
    ...withTabHeader({ screen: 'shop', extraHeaderButton: createElement(ShopHeaderButtons), showShareButton: false }),
    ...withShopTabButton,
  },
});

/**
 * Serves both for editing a collection and for creating one. The route name is the same, and only
 * the presence of an id in the params tells the two apart.
 */
export const CollectionScreen = screen({
  name: RootRoutes.ShopCollection,
  component: lazyScreen(() => import('./editor/CollectionView')),
  // The params may be missing altogether, hence the "?.": opening the route without any gives the
  // "new collection" title and the slide from the bottom. With a collectionId the header is
  // untitled and gets the preset of withDone instead.
  options: ({ route: { params } }) => groupEditor(params?.collectionId, 'Shop:addNewCollection.newCollection'),
});

export const PostScreen = screen({
  name: RootRoutes.ShopPost,
  component: lazyScreen(() => import('./editor/PostView')),
  // Follows the same rule as the collection editor, keyed on postId, so a caller that forgets the
  // id gets an editor for a new post and no error.
  options: ({ route: { params } }) => groupEditor(params?.postId, 'Shop:addNewPost.newPost'),
});

/**
 * The product editors for a collection, a post and the products being added share a title and the
 * modal presentation. They stay separate routes because each has a view of its own.
 */
export const EditCollectionProductsScreen = screen({
  name: RootRoutes.ShopEditCollectionProducts,
  component: lazyScreen(() => import('./products/removing/EditCollectionProductsView')),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const EditPostProductsScreen = screen({
  name: RootRoutes.ShopEditPostProducts,
  component: lazyScreen(() => import('./products/removing/EditPostProductsView')),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const EditAddedProductsScreen = screen({
  name: RootRoutes.ShopEditAddedProducts,
  component: lazyScreen(() => import('./addFlow/EditAddedProductsView')),
  options: { ...titled('Shop:editProducts.title'), presentation: 'modal' },
});

export const AddNewUgcScreen = screen({
  name: RootRoutes.AddNewUgc,
  component: lazyScreen(() => import('./media/AddNewUgcView')),
  options: titled('Shop:addNewContent.headerTitle'),
});

/**
 * Shared by the four screens from which products are added: by address, from the user's own
 * products, from the catalogue, and from all sources together. A change here alters all four, so
 * an option for just one of them belongs in a spread at that screen.
 */
const addProductOptions: ScreenOptions = {
  ...titled('Shop:addNewProduct.headerTitle'),
  // Sits after the titled preset, so it wins over a headerLeft from there. It is written with
  // createElement because a .ts file can't contain JSX.
  headerLeft: () => createElement(AddProductBackButton),
  presentation: 'fullScreenModal',
};

export const AddShopProductScreen = screen({
  name: RootRoutes.AddShopProduct,
  component: lazyScreen(() => import('./addFlow/byUrl/AddShopProductView')),
  options: addProductOptions,
});

export const AddFromMyProductsScreen = screen({
  name: RootRoutes.AddFromMyProducts,
  component: lazyScreen(() => import('./myProducts/AddFromMyProductsView')),
  options: addProductOptions,
});

export const AddFromCatalogScreen = screen({
  name: RootRoutes.AddFromCatalog,
  component: lazyScreen(() => import('./catalogue/AddFromCatalogView')),
  options: addProductOptions,
});

export const AddProductsScreen = screen({
  name: RootRoutes.AddProducts,
  component: lazyScreen(() => import('./addFlow/allSources/AddProductsView')),
  options: addProductOptions,
});

export const EditProductScreen = screen({
  name: RootRoutes.EditShopProduct,
  component: lazyScreen(() => import('./products/editor/EditShopProductView')),
  options: modal,
});

/**
 * The header is hidden although the untitled preset is spread first: headerShown comes later and
 * wins. The vertical gesture direction lets the screen be swiped away downwards.
 */
export const ProductDetailsScreen = screen({
  name: RootRoutes.ShopProductDetails,
  component: lazyScreen(() => import('./products/details/ProductDetailsView')),
  options: { ...untitled, headerShown: false, gestureDirection: 'vertical' },
});

export const PreviewProductScreen = screen({
  name: RootRoutes.PreviewProduct,
  component: lazyScreen(() => import('./products/view/PreviewProductView')),
  // The title is the host of the product's address, known only once the route is. A product
  // without an address passes an empty string to hostForDisplay. Only the address may be absent:
  // without inputProduct or its details, reading the options throws.
  options: ({ route }) => ({
    ...titled(hostForDisplay(route.params.inputProduct.details.url ?? '')),
    ...withBack,
    presentation: 'fullScreenModal',
  }),
});

export const ViewCatalogProductScreen = screen({
  name: RootRoutes.ViewCatalogProduct,
  component: lazyScreen(() => import('./products/view/ViewCatalogProductView')),
  options: modal,
});

export const ShopOnboardingScreen = screen({
  name: RootRoutes.ShopOnboarding,
  component: lazyScreen(() => import('./onboarding/ShopOnboardingView')),
  options: withBackground(Colors.Hydrangea),
});

export const ShopOnboardingShopOptInScreen = screen({
  name: RootRoutes.ShopOnboardingShopOptIn,
  component: lazyScreen(() => import('./onboarding/ShopOnboardingShopOptInView')),
  options: withBackground(Colors.Lavender),
});

export const ShopOnboardingInfoScreen = screen({
  name: RootRoutes.ShopOnboardingInfo,
  component: lazyScreen(() => import('./onboarding/ShopOnboardingInfoView')),
  options: withBackground(Colors.Lavender),
});

export const BannerSectionsScreen = screen({
  name: RootRoutes.ShopCatalogBannerList,
  component: lazyScreen(() => import('./catalogue/lists/BannerSectionsView')),
  // The title comes from the section in the params, and is empty if the section has none. The
  // section itself is required. Without addMode the last spread adds no key at all, so the screen
  // keeps the default presentation.
  options: ({ route: { params } }) => ({
    ...titled(params.section.title ?? ''),
    ...withBack,
    ...modalIfAdding(params.addMode),
  }),
});

export const CollectionTemplateScreen = screen({
  name: RootRoutes.ShopCollectionTemplate,
  component: lazyScreen(() => import('./catalogue/template/CollectionTemplateView')),
  // Here the title lies directly in the params and may be missing, in which case the header stays
  // blank but keeps its back button.
  options: ({ route: { params } }) => ({
    ...titled(params.title ?? ''),
    ...withBack,
    ...modalIfAdding(params.addMode),
  }),
});

export const ProductListScreen = screen({
  name: RootRoutes.ShopProductCatalogProductList,
  component: lazyScreen(() => import('./catalogue/lists/ProductListView')),
  // There is no fallback for the title, unlike in the two screens before, so whoever opens the
  // list has to supply one.
  options: ({ route: { params } }) => ({ ...titled(params.title), ...withBack, ...modalIfAdding(params.addMode) }),
});

export const VendorsListScreen = screen({
  name: RootRoutes.ShopProductCatalogVendorsList,
  component: lazyScreen(() => import('./catalogue/lists/VendorsListView')),
  // The title is fixed, yet the options are still a function, because addMode decides whether this
  // is a modal. The params object must therefore be passed, even if addMode is left out.
  options: ({ route }) => ({ ...titled('Shop:catalog.title'), ...withBack, ...modalIfAdding(route.params.addMode) }),
});

export const ShopSearchScreen = screen({
  name: RootRoutes.ShopSearchScreen,
  component: lazyScreen(() => import('./search/ShopSearchView')),
  options: {
    ...untitled,
    // Replaces the left side of the header with a close button, which suits a screen that is
    // dismissed vertically.
    headerLeft: () => createElement(HeaderBack, { isCloseButton: true }),
    gestureDirection: 'vertical',
  },
});

export const RecentlyViewedProductsScreen = screen({
  name: RootRoutes.ShopRecentlyViewedProductsScreen,
  component: lazyScreen(() => import('./search/history/RecentlyViewedProductsView')),
  options: { ...titled('Shop:shopSearchScreen.recentlyViewed'), ...withBack },
});

export const RecentSearchesScreen = screen({
  name: RootRoutes.ShopRecentSearches,
  component: lazyScreen(() => import('./search/history/RecentSearchesView')),
  options: { ...titled('Shop:shopSearchScreen.recentSearches'), ...withBack },
});

/**
 * The spread is shallow: this contentStyle replaces one from the modal preset as a whole and isn't
 * merged with it. A further style for the content has to be added here, next to the two rounded
 * top corners.
 */
export const FilterByRetailerScreen = screen({
  name: RootRoutes.ShopFilterByRetailer,
  component: lazyScreen(() => import('./search/filters/FilterByRetailerView')),
  options: {
    ...modal,
    contentStyle: { borderTopLeftRadius: BorderRadiuses.ML, borderTopRightRadius: BorderRadiuses.ML },
  },
});

export const FilterByPriceScreen = screen({
  name: RootRoutes.ShopFilterByPrice,
  component: lazyScreen(() => import('./search/filters/FilterByPriceView')),
  options: sheet,
});

export const ShopGuidedBuilderScreen = screen({
  name: RootRoutes.ShopGuidedBuilder,
  component: lazyScreen(() => import('./builder/ShopGuidedBuilderView')),
  options: { headerShown: false },
});

export const ShareCollectionScreen = screen({
  name: RootRoutes.ShareCollection,
  component: lazyScreen(() => import('./editor/ShareCollectionView')),
  options: withBackground(Colors.Lavender),
});
