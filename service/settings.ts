/**
 * The app's settings for this service, keyed as the app reads them. The keys are fake and work only with the local
 * service.
 */
export const DEFAULT_PORT = 4300;
export const DEFAULT_ORIGIN = `http://127.0.0.1:${DEFAULT_PORT}`;
export const CLIENT_ID = 'local-service-app';
export const MAIN_FLAGS_KEY = 'client-local-main';
export const USER_FLAGS_KEY = 'client-local-users';

/** The API for which access tokens are issued. */
export const audienceOf = (origin: string) => `${origin}/api`;

export const settingsFor = (origin: string) => ({
  PROFILE_ENDPOINT: `${origin}/site`,
  GRAPHQL_ENDPOINT: `${origin}/graphql`,
  MESH_URI: `${origin}/gateway/graphql`,
  WORDPRESS_URL: `${origin}/content/graphql`,
  ACCOUNT_ENDPOINT: `${origin}/rest`,
  ANALYTICS_API_ENDPOINT: `${origin}/analytics`,
  LINK_INFO_ENDPOINT: `${origin}/link-info`,
  LINK_TYPES_URL: `${origin}/link-types`,
  URL_INSIGHTS_ENDPOINT: `${origin}/insights`,
  CORVA_SERVICE_ENDPOINT: `${origin}/s`,
  STATIC_ASSETS_ENDPOINT: `${origin}/assets/b3f1c9a27d5e4086a1c4f7e2d90b68355ce17fa4`,
  INGRESS_API_ENDPOINT: `${origin}/sink/ingress`,
  AMPLITUDE_API_KEY: 'local-service-events',
  AMPLITUDE_GOLDEN_API_KEY: 'local-service-schema-events',
  /** Includes scheme and path. The real value is a bare domain, which implies https. */
  AUTH0_DOMAIN: `${origin}/identity`,
  AUTH0_CLIENT_ID: CLIENT_ID,
  AUTH0_AUDIENCE_URL: audienceOf(origin),
  CRYPTO_PASSPHRASE: 'local-service-passphrase',
  DATA_DOG_CLIENT_TOKEN: 'local-service-monitoring',
  DATA_DOG_APPLICATION_ID: 'local-service-monitoring',
  STATSIG_API_KEY: MAIN_FLAGS_KEY,
  STATSIG_WAREHOUSE_NATIVE_API_KEY: USER_FLAGS_KEY,
  GOOGLE_SIGN_IN_WEB_CLIENT_ID: 'local-service-google',
  GOOGLE_SIGN_IN_IOS_CLIENT_ID: 'local-service.apps.googleusercontent.com',
  /** Includes the scheme. The real value is a bare domain, which implies https. */
  ZAPIER_WEBHOOK_HOST: origin,
  PAYPAL_PAYMENTS_ENDPOINT: `${origin}/paypal`,
  PAYPAL_RETURN_URL: 'com.corvessa.admin://settings/commerce',
  SUPPORT_EMAIL: 'support@corvessa.example',
  ODESLI_BASE_URL: `${origin}/music`,
});
