/*
 * Ties route names to the params that their screens take, so that the compiler checks navigation
 * calls. Nested navigators have param maps of their own, which the root map wraps in
 * `NavigatorScreenParams`. The finished root map types React Navigation's hooks and, joined with
 * the tabs, the arguments of `navigateTo`. It holds types only, so importing it loads no screen.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FilterFragment, LinkFragmentFragment, ProductFragment } from '@/api/generated/types';
import type { ActionSheetRequest } from '@/core/handles/actionSheet';
import type { AnalyticsState, ChartType } from '@/modules/analytics/shared/ChartType';
import type { WalletTransaction } from '@/modules/earnings/shared/WalletTransaction';
import type { LinkConfig } from '@/modules/links/shared/constants';
import type { SettingsComingSoonType } from '@/modules/settings/shared/SettingsComingSoonType';
import type { AddMode } from '@/modules/shop/shared/AddMode';
import type { BannerSection } from '@/modules/shop/shared/catalogueSections';
import type { GroupKind } from '@/modules/shop/shared/GroupKind';
import type { NewGroup } from '@/modules/shop/shared/NewGroup';
import type { ShopProduct } from '@/modules/shop/shared/ShopProduct';
import type { HomeTabRoutes } from './HomeTabRoutes';
import type { AppIntroductionRoutes, OnboardingRoutes, ShareLinkRoutes, ShareRoutes } from './nestedRoutes';
import type { RootRoutes } from './RootRoutes';

type Link = LinkFragmentFragment;

/** Values to send with the screen's view event. */
type WithAnalytics<Values> = { analyticsValues?: Values };

export type WebviewScreenParams = {
  url: string;
  /** A text key or a literal title. Defaults to the page's host. */
  title?: string;
  /** The screen closes when the page navigates to a URL with this prefix. */
  autoCloseUrl?: string;
  presentation?: 'card' | 'modal' | 'fullScreenModal';
  animation?: 'default' | 'fade' | 'none' | 'slide_from_bottom' | 'slide_from_right';
  gestureDirection?: 'horizontal' | 'vertical';
};

/**
 * The whole licence text travels in the params, so the reader has nothing to look up.
 */
export type OpenSourceLicenseEntry = { name: string; licenses: string; licenseText: string };

/**
 * Serves both as params and as analytics values of the product list, so a field added here becomes
 * available in both.
 */
type CatalogueProducts = { id: string; title: string; filters?: Partial<FilterFragment> | null; addMode?: AddMode };
type CatalogueTemplate = {
  storeProducts: { edges: { node: ProductFragment }[] } | null;
  title?: string;
  addMode?: AddMode;
};

/**
 * A plain `undefined` means that the tab takes no params, while a union with `undefined` means
 * that they may be left out. `navigateTo` makes its second argument optional in both cases.
 */
export type HomeTabParameters = {
  [HomeTabRoutes.LinkEditorList]: undefined;
  [HomeTabRoutes.LinkInBio]: { action?: string } | undefined;
  [HomeTabRoutes.Shop]:
    | {
        /**
         * These flags are optional, so the screen has to handle a missing value as well as
         * `false`.
         */
        setOnboardingCompleted?: boolean;
        displayOptInToast?: boolean;
        displayProductsAddedToast?: boolean;
        tabToShow?: string;
      }
    | undefined;
  [HomeTabRoutes.Profile]: { action?: string } | undefined;
  [HomeTabRoutes.Appearance]: undefined;
  [HomeTabRoutes.Analytics]: { activeChart?: ChartType; id?: string } | undefined;
  [HomeTabRoutes.Settings]: undefined;
  [HomeTabRoutes.Earnings]: undefined;
};

/**
 * Built from the route names, so a step added to `AppIntroductionRoutes` gets its entry here by
 * itself.
 */
export type AppIntroductionParameters = Record<
  (typeof AppIntroductionRoutes)[keyof typeof AppIntroductionRoutes],
  undefined
>;

export type ShareParameters = {
  [ShareRoutes.Main]: undefined;
  [ShareRoutes.QRCode]: undefined;
  [ShareRoutes.SocialPlatforms]: undefined;
  /** The platform's key. */
  [ShareRoutes.SingleSocialPlatform]: { type: string };
  [ShareRoutes.ShareTo]: undefined;
};

export type ShareLinkParameters = {
  [ShareLinkRoutes.Main]: { link: Link };
  [ShareLinkRoutes.Destination]: { link: Link };
  [ShareLinkRoutes.Customize]: { link: Link };
  /**
   * Takes just the id, unlike its siblings, which receive the whole link.
   */
  [ShareLinkRoutes.NotifySubscribers]: { id: number };
};

/** The params of each root route. Routes that aren't listed take none. */
type ParametersOfRoot = {
  /**
   * Lets a caller pick a tab and pass its params in one call, as in `{ screen:
   * HomeTabRoutes.Analytics, params: { id } }`.
   */
  [RootRoutes.Root]: NavigatorScreenParams<HomeTabParameters> | undefined;
  /** `id` is a string when it comes from a deep link. */
  [RootRoutes.EditLinkDetails]: { id: number | string; initialConfig?: LinkConfig };
  /**
   * Accepts only a number, so an id that came from a deep link as a string has to be converted
   * first.
   */
  [RootRoutes.MusicStreamingServices]: { linkId: number };
  [RootRoutes.AddNewLink]: { parentId?: number } | undefined;
  [RootRoutes.NotifySubscribers]: { id: number };
  [RootRoutes.NotificationPreview]: { link: Link };
  /**
   * `parent` may be missing, null or a number, and the screen has to cope with all three.
   */
  [RootRoutes.MoveLinkIntoCollection]: { link: Link & { parent?: number | null } };
  /**
   * Refers to the tab's params instead of repeating them, so that the two ways to open the profile
   * can't drift apart.
   */
  [RootRoutes.Profile]: HomeTabParameters[typeof HomeTabRoutes.Profile];
  [RootRoutes.Share]: NavigatorScreenParams<ShareParameters> | undefined;
  /**
   * Required, unlike the params of `Share`, because the screens inside need a link or an id.
   */
  [RootRoutes.ShareLink]: NavigatorScreenParams<ShareLinkParameters>;
  [RootRoutes.AppIntroduction]: NavigatorScreenParams<AppIntroductionParameters> | undefined;
  [RootRoutes.SettingsComingSoon]: { type: SettingsComingSoonType };
  /** Set by the payment provider's OAuth callback. */
  [RootRoutes.CommerceIntegrations]: { code?: string; error?: string; state?: string } | undefined;
  [RootRoutes.Transaction]: { transaction: WalletTransaction };
  /**
   * The id appears twice: once for the screen and once in `analyticsValues` for the view event.
   * The compiler accepts one without the other, so a caller that wants both has to set both.
   */
  [RootRoutes.ShopCollection]:
    | ({ collectionId?: string; collectionTitle?: string; contents?: NewGroup } & WithAnalytics<{
        collectionId?: string;
      }>)
    | undefined;
  [RootRoutes.ShopPost]: ({ postId?: string; contents?: NewGroup } & WithAnalytics<{ postId?: string }>) | undefined;
  [RootRoutes.ShopEditCollectionProducts]: { collectionId?: string; editorKey?: string } & WithAnalytics<{
    collectionId?: string;
  }>;
  [RootRoutes.ShopEditPostProducts]: { postId?: string; editorKey?: string } & WithAnalytics<{ postId?: string }>;
  [RootRoutes.ShopEditAddedProducts]: { inputProducts: ShopProduct[] };
  [RootRoutes.AddShopProduct]: { addMode: AddMode } & WithAnalytics<{ addMode: AddMode }>;
  [RootRoutes.AddFromCatalog]: { addMode: AddMode } & WithAnalytics<{ addMode: AddMode }>;
  [RootRoutes.AddFromMyProducts]: { addMode: AddMode } & WithAnalytics<{ addMode: AddMode }>;
  [RootRoutes.AddProducts]: { addMode: AddMode } & WithAnalytics<{ addMode: AddMode }>;
  /**
   * The same product is called `inputProduct` for the screen but `product` in the analytics
   * values. Renaming the latter changes what the event carries.
   */
  [RootRoutes.EditShopProduct]: { inputProduct: ShopProduct; isEditing?: boolean } & WithAnalytics<{
    product: ShopProduct;
    isEditing?: boolean;
  }>;
  [RootRoutes.AddNewUgc]: ({ postId?: string; editorKey?: string } & WithAnalytics<{ postId?: string }>) | undefined;
  [RootRoutes.ShopProductDetails]: {
    accountProductId: string;
    displayEditFunctionality?: boolean;
  } & WithAnalytics<{ accountProductId: string }>;
  [RootRoutes.PreviewProduct]: { inputProduct: ShopProduct; inAddFlow?: boolean } & WithAnalytics<{
    product: ShopProduct;
  }>;
  [RootRoutes.ViewCatalogProduct]: { productId: string; inAddFlow?: boolean } & WithAnalytics<{
    productId: string;
    inAddFlow?: boolean;
  }>;
  [RootRoutes.ShopSearchScreen]: { searchText?: string } | undefined;
  [RootRoutes.ShopProductCatalogProductList]: CatalogueProducts & WithAnalytics<CatalogueProducts>;
  [RootRoutes.ShopProductCatalogVendorsList]: { id: string; addMode?: AddMode } & WithAnalytics<{
    id: string;
    addMode?: AddMode;
  }>;
  [RootRoutes.ShopCatalogBannerList]: { section: BannerSection; addMode?: AddMode };
  [RootRoutes.ShopCollectionTemplate]: CatalogueTemplate & WithAnalytics<CatalogueTemplate>;
  /** For a collection or post that has just been created. */
  [RootRoutes.ShareCollection]: { kind: GroupKind; id: string; published: boolean };
  [RootRoutes.ActionSheet]: ActionSheetRequest;
  [RootRoutes.Webview]: WebviewScreenParams;
  [RootRoutes.OpenSourceLicenseReader]: OpenSourceLicenseEntry;
  /**
   * Holds a function, which can't be serialised, so this route can't be restored from saved
   * navigation state or opened from a link.
   */
  [RootRoutes.AnalyticsCalendar]: {
    state: AnalyticsState;
    /**
     * Takes only the fields that change, so the function passed here has to merge them into the
     * current state.
     */
    setState: (change: Partial<AnalyticsState>) => void;
    maxRange: number;
  };
};

/**
 * The onboarding stack's own name is added by hand, because it is declared with the onboarding
 * routes and not in `RootRoutes`.
 */
export type RootRoute = (typeof RootRoutes)[keyof typeof RootRoutes] | typeof OnboardingRoutes.RootRoute;

export type RootParameters = {
  /**
   * Looks each name up in the map above and falls back to `undefined`.
   * `OnboardingRoutes.RootRoute`, for example, isn't listed there and so takes no params.
   */
  [Name in RootRoute]: Name extends keyof ParametersOfRoot ? ParametersOfRoot[Name] : undefined;
};

/** Every route that `navigateTo` accepts: root routes and tabs. */
export type AppParameters = RootParameters & Omit<HomeTabParameters, keyof RootParameters>;

/**
 * Merges with the interface that React Navigation declares. This form is allowed only in a module,
 * which the imports above make this file.
 */
declare global {
  namespace ReactNavigation {
    /** Types `useNavigation()` everywhere. To open a tab from outside the tabs, use `navigateTo`. */
    interface RootParamList extends RootParameters {}
  }
}
