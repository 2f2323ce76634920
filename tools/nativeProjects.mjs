// Generates both native projects in a copy, so that the checkout stays clean, and checks what they declare.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { globSync, readdirSync, readFileSync } from 'node:fs';
import { cp, mkdir, symlink } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { urlSchemes } from '../src/platform/urlSchemes.ts';

const copy = process.argv[2];
await mkdir(copy, { recursive: true });
for (const part of [
  'app.config.ts',
  'package.json',
  'index.ts',
  'assets',
  'modules',
  'tools',
  'service',
  'src',
  'settings',
]) {
  await cp(resolve(part), join(copy, part), { recursive: true }).catch((error) => {
    if (error.code !== 'ENOENT') throw error;
  });
}
await symlink(resolve('node_modules'), join(copy, 'node_modules'), 'dir');
const { status } = spawnSync('expo', ['prebuild', '--no-install', '--platform', 'all'], {
  cwd: copy,
  stdio: 'inherit',
});
assert.equal(status, 0, 'expo prebuild failed');

const generated = (file) => readFileSync(join(copy, file), 'utf8');
const androidManifest = generated('android/app/src/main/AndroidManifest.xml');

const androidQueries = /<queries>.*?<\/queries>/s.exec(androidManifest)?.[0] ?? '';
const infoPlist = generated('ios/Corvessa/Info.plist');
const iosQueries = /<key>LSApplicationQueriesSchemes<\/key>.*?<\/array>/s.exec(infoPlist)?.[0] ?? '';
for (const scheme of urlSchemes) {
  assert(androidQueries.includes(`android:scheme="${scheme}"`), `Android can't probe ${scheme}:`);
  assert(iosQueries.includes(`<string>${scheme}</string>`), `iOS can't probe ${scheme}:`);
}

assert(/SYSTEM_ALERT_WINDOW" tools:node="remove"/.test(androidManifest), 'Android asks to draw over other apps');

assert(infoPlist.includes('com.googleusercontent.apps.'), 'iOS would crash when the user signs in to Google');
assert(infoPlist.includes('NSPhotoLibraryAddUsageDescription'), 'iOS would crash when a picture is saved');
assert(androidManifest.includes('WRITE_EXTERNAL_STORAGE'), "Android 10 and older can't save a picture");

const licences = JSON.parse(readFileSync(resolve('src/modules/settings/licences/licences.json'), 'utf8'));
const licensed = new Set(licences.map(({ name }) => name));
for (const [system, platform] of Object.entries({ apple: 'ios', android: 'android' })) {
  const { modules } = autolinking('resolve', system);
  const { dependencies } = autolinking('react-native-config', platform);
  const linked = new Set([...modules.map(({ packageName }) => packageName), ...Object.keys(dependencies)]);
  // The app finds its own native modules only at run time, so a build without them would go unnoticed.
  for (const own of readdirSync('modules')) {
    const { platforms } = JSON.parse(readFileSync(join('modules', own, 'expo-module.config.json'), 'utf8'));
    assert.equal(linked.delete(own), platforms.includes(system), `Is modules/${own} linked for ${system}?`);
  }
  const unnamed = [...linked].filter((name) => !licensed.has(name));
  assert.deepEqual(unnamed, [], `Linked for ${system}, but missing from the list of licences`);
}

const xcodeProject = generated('ios/Corvessa.xcodeproj/project.pbxproj');
assert(xcodeProject.includes('PrivacyInfo.xcprivacy in Resources'), 'The iOS app has no privacy manifest');

/** Only an SDK that wraps the API for its callers may give these reasons; an app may not. */
const SDK_ONLY_REASONS = ['0A2A.1', 'C56D.1'];
const reasonsIn = (manifest) => manifest.match(/(?<=<string>)\w{4}\.\d(?=<\/string>)/g) ?? [];
const declaredReasons = reasonsIn(generated('ios/Corvessa/PrivacyInfo.xcprivacy'));
const libraryManifests = globSync('node_modules/{react-native,*/ios,@*/*/ios}/**/PrivacyInfo.xcprivacy');
assert(libraryManifests.length > 0, 'Found no privacy manifests of libraries');
for (const file of libraryManifests) {
  for (const reason of reasonsIn(readFileSync(file, 'utf8'))) {
    const isCovered = declaredReasons.includes(reason) || SDK_ONLY_REASONS.includes(reason);
    assert(isCovered, `Add reason ${reason} of ${file} to tools/expo/privacyManifest.ts`);
  }
}

function autolinking(command, platform) {
  const { stdout } = spawnSync('expo-modules-autolinking', [command, '--platform', platform, '--json'], { cwd: copy });
  return JSON.parse(String(stdout));
}
