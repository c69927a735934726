/** @jest-environment node */
import { existsSync, readFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { type ConfigPlugin, type ExportedConfig, type StaticPlugin, withPlugins } from 'expo/config-plugins';
import { defaultValues } from '@/core/remote-config/defaultValues';
import { allNavigationScreens, deepLinkPrefix } from '@/framework/navigation/linkPaths';
import { otherApps } from '@/platform/otherApps';

const configure: (context: ConfigContext) => ExpoConfig = require('../../app.config.js');
const { android, plugins = [] } = configure({ config: {} } as ConfigContext);
const patterns = [android?.intentFilters?.[0]?.data ?? []]
  .flat()
  .flatMap(({ pathPattern }) => (pathPattern ? [new RegExp(`^${pathPattern}$`)] : []));

test('web links open the app for each screen that links lead to, and for nothing else', () => {
  const kept = Object.values(allNavigationScreens).filter((path) =>
    ['/', '/a/', '/ruza-veltrum/'].some(
      (start) => !patterns.some((pattern) => pattern.test(start + path.replace(/:\w+\??/g, '1'))),
    ),
  );
  expect(kept.sort()).toEqual(['*', 'login/:context?', 'testconfig/:payload']);
  expect(patterns.some((pattern) => pattern.test('/ruza-veltrum/tv-internett/bestill'))).toBe(false);
});

test('the system tells of every app that links may lead to', () => {
  const allowed = defaultValues.allowedExternalApps.split(',').map((prefix) => prefix.replace(':', ''));
  const unknown = allowed.filter((scheme) => !otherApps.includes(scheme));
  // The app's own scheme, and the App Store's, which only iPhones have.
  expect(unknown).toEqual([deepLinkPrefix.replace('://', ''), 'itms-apps']);
});

/** What the app itself changes in the Android project. */
const { mods: changes } = (plugins as unknown[])
  .filter((plugin): plugin is ConfigPlugin => typeof plugin === 'function')
  .reduce<ExportedConfig>((config, plugin) => plugin(config), { name: '', slug: '' });

test('a page opens in the browser although an earlier one is still open there', async () => {
  const application: { activity?: { $: Record<string, string> }[] } = {};
  const built = { modRequest: {}, modResults: { manifest: { application: [application] } } };
  await changes?.android?.manifest?.(built as never);
  await changes?.android?.manifest?.(built as never);
  expect(application.activity).toMatchObject([{ $: { 'android:documentLaunchMode': 'always' } }]);
  const name = application.activity?.[0]?.$['android:name'] ?? '';
  const sources = 'node_modules/expo-web-browser/android/src/main/java';
  expect(readFileSync(`${sources}/${name.replaceAll('.', '/')}.kt`, 'utf8')).toContain('launchUrl(this');
});

/** A class of the Android project with the app's own changes, which an existing project gets only once. */
async function buildClass(name: 'mainActivity' | 'mainApplication'): Promise<string | undefined> {
  const template = gunzipSync(readFileSync('node_modules/expo/template.tgz')).toString();
  const contents = template.match(new RegExp(`^class ${name}.*?^}`, 'ims'))?.[0];
  const built = { modRequest: {}, modResults: { contents } };
  const build = () => changes?.android?.[name]?.(built as never);
  await build();
  const { contents: first } = built.modResults;
  await build();
  expect(built.modResults.contents).toBe(first);
  return first;
}

test('a window that the system builds anew opens by the latest link, not by the first one', async () => {
  const activity = await buildClass('mainActivity');
  expect(activity).toMatch(
    /onNewIntent\(.*setIntent\(intent\).*\(savedInstanceState != null .*\) setIntent\(.*super\.onCreate\(/s,
  );
  // The activity has to call the package's listener itself: that starts too late to notice the tap on a push message.
  const [, listener = ''] = activity?.match(/isNewWindow\) ([\w.]+)\(\)\.onCreate\(this/) ?? [];
  const sources = 'node_modules/expo-notifications/android/src/main/java';
  expect(existsSync(`${sources}/${listener.replaceAll('.', '/')}.kt`)).toBe(true);
});

test('a service that hangs keeps no other one waiting: Android sends more than five calls at once', async () => {
  const application = await buildClass('mainApplication');
  const [, module = '', change] =
    application?.match(/^ {4}([\w.]+)\.(setCustomClientBuilder) \{.*\.maxRequestsPerHost = 20$/ms) ?? [];
  const sources = 'node_modules/react-native/ReactAndroid/src/main/java';
  expect(readFileSync(`${sources}/${module.replaceAll('.', '/')}.kt`, 'utf8')).toContain(`fun ${change}(`);
});

test('an order whose answer is lost goes out once, and none over a connection that may be closed', async () => {
  expect(await buildClass('mainApplication')).toMatch(
    /setCustomClientBuilder \{.*\.addInterceptor \{.*isOneShot\(\) = true.*isRead = request\.method == "GET".*\(!isRead\) client\.connectionPool\.evictAll\(\).*proceed\(if \(isRead\) request else .*, sentOnce\)/s,
  );
});

test('Android keeps no answer as a file, be it a PIN or which features are on', async () => {
  expect(await buildClass('mainApplication')).toMatch(
    /OkHttpClientProvider\.setOkHttpClientFactory \{\n.*\.cache\(null\)\.build\(\)/,
  );
  const callers = [
    'react-native/ReactAndroid/src/main/java/com/facebook/react/modules/network/NetworkingModule.kt',
    'expo/android/src/main/java/expo/modules/fetch/ExpoFetchModule.kt',
  ];
  for (const caller of callers)
    expect(readFileSync(`node_modules/${caller}`, 'utf8')).toContain('OkHttpClientProvider.createClient(');
});

test('a phone in Arabic doesn’t mirror the pages, whose languages are written from left to right', async () => {
  const named = (plugins as StaticPlugin[]).filter((plugin) => plugin[0] === 'expo-localization');
  const project = { name: '', slug: '', _internal: { projectRoot: process.cwd() } };
  const { mods } = withPlugins(project, named) as ExportedConfig;
  const built = { modRequest: {}, modResults: { resources: {} } };
  // With the package's change, the window would outlive a new language of the phone, and the app keep the old one.
  expect(mods?.android?.manifest).toBeUndefined();
  await mods?.android?.strings?.(built as never);
  expect(built.modResults.resources).toMatchObject({
    string: [{ $: { name: 'ExpoLocalization_supportsRTL' }, _: 'false' }],
  });
});

test('the Android build sends the source maps that crash reports need, once it has a token for it', async () => {
  process.env.SENTRY_AUTH_TOKEN = 'token';
  const { plugins: named = [] } = configure({ config: {} } as ConfigContext);
  const added = named.filter((plugin) => typeof plugin === 'string');
  const project = { name: '', slug: '', _internal: { projectRoot: process.cwd() } };
  const { mods } = withPlugins(project, added) as ExportedConfig;
  const built = { modRequest: {}, modResults: { language: 'groovy', contents: 'android {' } };
  await mods?.android?.appBuildGradle?.(built as never);
  expect(built.modResults.contents).toMatch(/^apply from: .*"sentry\.gradle"/);
});
