/**
 * Merges the build's settings with fixed ones into a single table, and can point chosen settings
 * at a developer's own host. The names listed here serve to type reads; the parser itself accepts
 * any name and doesn't check that one is present.
 */
export type EnvironmentName =
  | 'PROFILE_ENDPOINT'
  | 'GRAPHQL_ENDPOINT'
  | 'MESH_URI'
  | 'WORDPRESS_URL'
  | 'ACCOUNT_ENDPOINT'
  | 'ANALYTICS_API_ENDPOINT'
  | 'LINK_INFO_ENDPOINT'
  | 'LINK_TYPES_URL'
  | 'URL_INSIGHTS_ENDPOINT'
  | 'CORVA_SERVICE_ENDPOINT'
  | 'STATIC_ASSETS_ENDPOINT'
  | 'INGRESS_API_ENDPOINT'
  | 'AMPLITUDE_API_KEY'
  | 'AMPLITUDE_GOLDEN_API_KEY'
  | 'AUTH0_DOMAIN'
  | 'AUTH0_CLIENT_ID'
  | 'AUTH0_AUDIENCE_URL'
  | 'CRYPTO_PASSPHRASE'
  | 'DATA_DOG_CLIENT_TOKEN'
  | 'DATA_DOG_APPLICATION_ID'
  | 'STATSIG_API_KEY'
  | 'STATSIG_WAREHOUSE_NATIVE_API_KEY'
  | 'GOOGLE_SIGN_IN_WEB_CLIENT_ID'
  | 'GOOGLE_SIGN_IN_IOS_CLIENT_ID'
  | 'ZAPIER_WEBHOOK_HOST'
  | 'PAYPAL_PAYMENTS_ENDPOINT'
  | 'PAYPAL_RETURN_URL'
  | 'SUPPORT_EMAIL'
  | 'ODESLI_BASE_URL';

type Values = Readonly<Record<string, string>>;

type Sources = {
  /** The build's settings. */
  variableValues: Values;
  /** Fixed values, which take precedence over the build's. */
  staticValues: Values;
  /** Settings whose shared QA host is replaced by a developer's own when `CV_PREFIX` is set. */
  prefixedKeys: readonly string[];
};

export function parseEnvironment({ variableValues, staticValues, prefixedKeys }: Sources): Values {
  const { CV_PREFIX: prefix, QA_HOST: sharedHost } = variableValues;
  const prefixed: Record<string, string> = {};
  // Both are needed: without a prefix or a shared host, the listed settings keep the build's
  // values.
  if (prefix && sharedHost) {
    for (const name of prefixedKeys) {
      const value = variableValues[name];
      // Only the first occurrence of the host changes, and a value that doesn't contain it stays
      // as it is. A listed name that the build lacks is left out, so it still counts as missing.
      if (value !== undefined) prefixed[name] = value.replace(sharedHost, `${prefix}.${sharedHost}`);
    }
  }
  // Later spreads win: a static value beats a prefixed one, which beats the build's.
  return { ...variableValues, ...prefixed, ...staticValues };
}
