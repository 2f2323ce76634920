/**
 * Merges the given URL schemes into the `queries` element of the Android manifest and into
 * `LSApplicationQueriesSchemes` in the iOS Info.plist. Entries already there are kept and not
 * added again.
 */
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const named = (name) => [{ $: { 'android:name': name } }];

const viewIntent = (scheme) => ({
  action: named('android.intent.action.VIEW'),
  data: [{ $: { 'android:scheme': scheme } }],
});

const withAndroidQueries = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    // A manifest without `queries` gets one empty element, which is filled in place below.
    const [queries] = (mod.modResults.manifest.queries ??= [{}]);
    const intents = queries.intent ?? [];
    // An intent without `data` gives undefined here, which equals no scheme.
    const declared = new Set(intents.map(({ data }) => data?.[0].$['android:scheme']));
    queries.intent = [...intents, ...schemes.filter((scheme) => !declared.has(scheme)).map(viewIntent)];
    return mod;
  });

const withIosQueries = (config, schemes) =>
  withInfoPlist(config, (mod) => {
    const declared = mod.modResults.LSApplicationQueriesSchemes ?? [];
    mod.modResults.LSApplicationQueriesSchemes = [...new Set([...declared, ...schemes])];
    return mod;
  });

/** Lets the app ask both systems whether another app handles these URL schemes. */
module.exports = (config, { schemes }) => withIosQueries(withAndroidQueries(config, schemes), schemes);
