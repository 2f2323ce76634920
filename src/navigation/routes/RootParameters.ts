import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ReactElement } from 'react';
import type { CommissionRecordStatus, SocialIntegrationType } from '@/api/generated/enumerations';
import type { CommerceCatalogLayoutQuery, LinkFragmentFragment, ProductFragment } from '@/api/generated/types';
import type { ActionSheetRequest } from '@/core/handles/actionSheet';
import type { HomeTabRoutes } from './HomeTabRoutes';
import type { AppIntroductionRoutes, OnboardingRoutes, ShareLinkRoutes, ShareRoutes } from './nestedRoutes';
import type { RootRoutes } from './RootRoutes';
import type { AddMode, SharedShopItem, ShopBottomSheetScreen, ShopProduct } from './shopParameters';

type Link = LinkFragmentFragment;

/** What a screen lets the record of viewed screens know about it. */
type Analysed<Values> = { analyticsValues?: Values };

/** Tabs of the link editor. */
export type LinkEditorTabKey =
  | 'EXPRESS_LINK'
  | 'SCHEDULED_LINK'
  | 'YOUTUBE_LINK'
  | 'TWITCH_LINK'
  | 'FACEBOOK_LINK'
  | 'VIMEO_LINK'
  | 'TIKTOK_LINK'
  | 'MAILCHIMP_LINK'
  | 'AMAZON_AFFILIATE'
  | 'PRIORITY_LINK'
  | 'LAYOUT'
  | 'THUMBNAIL'
  | 'CLASSIC_ANALYTICS'
  | 'PAYMENT_ANALYTICS'
  | 'GATED_LINK'
  | 'DELETE'
  | 'EXTENSION'
  | 'COMMERCE_PAY_LINK'
  | 'REQUEST'
  | 'RSS_FEED'
  | 'CLUBHOUSE_LINK'
  | 'TWITTER_LINK'
  | 'SPRING'
  | 'SPOTIFY_LINK'
  | 'PINTEREST_LINK'
  | 'MUSIC_LINK'
  | 'FORM_LINK'
  | 'PRODUCT'
  | 'VIDEO_LINK'
  | 'TIKTOK_PROFILE_LINK'
  | 'NOTIFICATIONS'
  | 'CONTACT_DETAILS_LINK'
  | 'NOTIFY_SUBSCRIBERS'
  | 'INSTAGRAM_PROFILE_LINK'
  | 'GROUP'
  | 'UNSUPPORTED';

/** Charts of the analytics tab. */
export type ChartType =
  | 'activity'
  | 'top-links'
  | 'subscribers'
  | 'top-locations'
  | 'top-referrers'
  | 'device-analytics'
  | 'social-icons'
  | 'mailing-list-integrations';

export type AnalyticsState = { range: [start: Date, end: Date]; activeChart: ChartType };

export type WebviewScreenParams = {
  url: string;
  /** A text's key or the title itself; without one the page's host shows. */
  title?: string;
  /** The screen closes as soon as the page reaches an address that begins like this. */
  autoCloseUrl?: string;
  presentation?: 'card' | 'modal' | 'fullScreenModal';
  animation?: 'default' | 'fade' | 'none' | 'slide_from_bottom' | 'slide_from_right';
  gestureDirection?: 'horizontal' | 'vertical';
};

export type OpenSourceLicenseEntry = { name: string; licenses: string; licenseText: string };

export type SettingsComingSoonType =
  | 'MailingList'
  | 'Analytics'
  | 'AffiliateProgram'
  | 'MyInformation'
  | 'ResetPassword'
  | 'DeleteAccount';

/** One row of the wallet: what was earned, or what was paid out. */
export type WalletTransaction = {
  id: string | null;
  title?: string | null;
  date: string | Date | null;
  earningAmount: number | null;
  quantity?: number | null;
  status?: CommissionRecordStatus | null;
  thumbnailUrl?: string | null;
  displayRate?: number | null;
  listValue?: number | null;
  paymentProcessor?: string | null;
  currency: string;
  type: string | null;
};

type CatalogueSection = NonNullable<
  NonNullable<NonNullable<CommerceCatalogLayoutQuery['commerceCatalogLayout']>['sections']>['edges']
>[number]['node'];
type BannerSection = Extract<CatalogueSection, { __typename: 'CommerceCatalogLayoutBannerSection' }>;

/** Which part of the catalogue a search looks through. */
export type CatalogueFilters = { query?: string; vendors?: string[]; minPrice?: number; maxPrice?: number };

export type HomeTabParameters = {
  [HomeTabRoutes.LinkEditorList]: undefined;
  [HomeTabRoutes.LinkInBio]: undefined;
  [HomeTabRoutes.Shop]:
    | {
        setOnboardingCompleted?: boolean;
        displayOptInToast?: boolean;
        displayProductsAddedToast?: boolean;
        tabToShow?: string;
        /** What a social platform answers when it leads back to the app. */
        socialPlatform?: SocialIntegrationType;
        code?: string;
      }
    | undefined;
  [HomeTabRoutes.Profile]: { action?: string } | undefined;
  [HomeTabRoutes.Appearance]: undefined;
  [HomeTabRoutes.Analytics]: { activeChart?: ChartType; id?: string } | undefined;
  [HomeTabRoutes.Settings]: undefined;
  [HomeTabRoutes.Earnings]: undefined;
};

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
  [ShareLinkRoutes.NotifySubscribers]: { id: number };
};

/** What each root route takes. A route without a line here takes nothing. */
type ParametersOfRoot = {
  [RootRoutes.Root]: NavigatorScreenParams<HomeTabParameters> | undefined;
  /** A link that opened the app names the id as text. */
  [RootRoutes.EditLinkDetails]: { id: number | string; initialConfig?: LinkEditorTabKey };
  [RootRoutes.MusicStreamingServices]: { linkId: number };
  [RootRoutes.AddNewLink]: { parentId?: number } | undefined;
  [RootRoutes.NotifySubscribers]: { id: number };
  [RootRoutes.NotificationPreview]: { link: Link };
  [RootRoutes.MoveLinkIntoCollection]: { link: Link & { parent?: number | null } };
  [RootRoutes.Profile]: HomeTabParameters[typeof HomeTabRoutes.Profile];
  [RootRoutes.Share]: NavigatorScreenParams<ShareParameters> | undefined;
  [RootRoutes.ShareLink]: NavigatorScreenParams<ShareLinkParameters>;
  [RootRoutes.AppIntroduction]: NavigatorScreenParams<AppIntroductionParameters> | undefined;
  [RootRoutes.SettingsComingSoon]: { type: SettingsComingSoonType };
  /** What the payment service answers when it leads back to the app. */
  [RootRoutes.CommerceIntegrations]: { code?: string; error?: string; state?: string } | undefined;
  [RootRoutes.Transaction]: { transaction: WalletTransaction };
  [RootRoutes.ShopCollection]:
    | ({ collectionId?: string; collectionTitle?: string } & Analysed<{ collectionId?: string }>)
    | undefined;
  [RootRoutes.ShopPost]: ({ postId?: string } & Analysed<{ postId?: string }>) | undefined;
  [RootRoutes.ShopEditCollectionProducts]: { collectionId?: string } & Analysed<{ collectionId?: string }>;
  [RootRoutes.ShopEditPostProducts]: { postId?: string } & Analysed<{ postId?: string }>;
  [RootRoutes.ShopEditAddedProducts]: { inputProducts: ShopProduct[] };
  [RootRoutes.AddShopProduct]: { addMode: AddMode } & Analysed<{ addMode: AddMode }>;
  [RootRoutes.AddFromCatalog]: { addMode: AddMode } & Analysed<{ addMode: AddMode }>;
  [RootRoutes.AddFromMyProducts]: { addMode: AddMode } & Analysed<{ addMode: AddMode }>;
  [RootRoutes.AddProducts]: { addMode: AddMode } & Analysed<{ addMode: AddMode }>;
  [RootRoutes.EditShopProduct]: { inputProduct: ShopProduct; isEditing?: boolean } & Analysed<{
    product: ShopProduct;
    isEditing?: boolean;
  }>;
  [RootRoutes.AddNewUgc]: ({ postId?: string } & Analysed<{ postId?: string }>) | undefined;
  [RootRoutes.ShopProductDetails]: {
    accountProductId: string;
    displayEditFunctionality?: boolean;
  } & Analysed<{ accountProductId: string }>;
  [RootRoutes.PreviewProduct]: { inputProduct: ShopProduct } & Analysed<{ product: ShopProduct }>;
  [RootRoutes.ViewCatalogProduct]: { productId: string; inAddFlow?: boolean } & Analysed<{
    productId: string;
    inAddFlow?: boolean;
  }>;
  [RootRoutes.ShopSearchScreen]: { searchText?: string } | undefined;
  [RootRoutes.ShopProductCatalogProductList]: {
    id: string;
    title: string;
    filters?: CatalogueFilters;
    addMode?: AddMode;
  };
  [RootRoutes.ShopProductCatalogVendorsList]: { id: string; addMode?: AddMode };
  [RootRoutes.ShopCatalogBannerList]: { section: BannerSection; addMode?: AddMode };
  [RootRoutes.ShopCollectionTemplate]: {
    storeProducts: { edges: { node: ProductFragment }[] };
    title?: string;
    addMode?: AddMode;
  } & Analysed<object>;
  [RootRoutes.ShareCollection]: {
    collectionResult: SharedShopItem;
    previewCard: ReactElement;
    /** Opens when the screen closes. */
    shopModalView: ShopBottomSheetScreen;
    /** Keys among the shop's texts. */
    title: string;
    subtitle: string;
  };
  [RootRoutes.ActionSheet]: ActionSheetRequest;
  [RootRoutes.Webview]: WebviewScreenParams;
  [RootRoutes.OpenSourceLicenseReader]: OpenSourceLicenseEntry;
  [RootRoutes.AnalyticsCalendar]: {
    state: AnalyticsState;
    setState: (change: Partial<AnalyticsState>) => void;
    maxRange: number;
  };
};

export type RootRoute = (typeof RootRoutes)[keyof typeof RootRoutes] | typeof OnboardingRoutes.RootRoute;

export type RootParameters = {
  [Name in RootRoute]: Name extends keyof ParametersOfRoot ? ParametersOfRoot[Name] : undefined;
};

/** Every route that code may navigate to by name, wherever it stands. */
export type AppParameters = RootParameters & Omit<HomeTabParameters, keyof RootParameters>;

declare global {
  namespace ReactNavigation {
    /** Types `useNavigation()` everywhere. From outside the tabs, `navigateTo` opens one. */
    interface RootParamList extends RootParameters {}
  }
}
