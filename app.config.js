const { readdirSync, readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const { withAndroidManifest, withMainActivity, withMainApplication } = require('expo/config-plugins');
const { loadSource } = require('./scripts/lib/loadSource');

const { appVersion } = loadSource('src/platform/appVersion.ts');
const { messageChannel } = loadSource('src/platform/messageChannel.ts');
const { otherApps } = loadSource('src/platform/otherApps.ts');
const { settings } = loadSource('src/platform/settings.ts');

const view = { $: { 'android:name': 'android.intent.action.VIEW' } };

/** Without this, Android says of every other app that it isn't installed. */
const withOtherApps = (config) =>
  withAndroidManifest(config, (changed) => {
    const intents = otherApps.map((scheme) => ({
      action: [view],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const { manifest } = changed.modResults;
    manifest.queries = [...(manifest.queries ?? []), { intent: intents }];
    return changed;
  });

/**
 * A web page that the customer leaves open stays behind the app, and Android would show it again in place of the next one:
 * another invoice's payment, say. It takes both for the same until each has a window of its own.
 */
const withNewPages = (config) =>
  withAndroidManifest(config, (changed) => {
    const [application] = changed.modResults.manifest.application;
    const page = {
      'android:name': 'expo.modules.webbrowser.BrowserProxyActivity',
      'android:documentLaunchMode': 'always',
      'android:launchMode': 'standard',
      'android:maxRecents': '1',
      'tools:replace': 'android:launchMode',
    };
    const others = (application.activity ?? []).filter(({ $ }) => $['android:name'] !== page['android:name']);
    application.activity = [...others, { $: page }];
    return changed;
  });

/**
 * Android may end the app while another one is open, such as that for a payment. The link back then opens the window anew
 * with what had opened it first, and comes before the app's code can hear of it. So the window keeps the latest link, and
 * none when the customer only returns to it. A tapped push message comes as early: `expo-notifications` would miss it, and
 * gets it from the window.
 */
const withLatestLink = (config) =>
  withMainActivity(config, (changed) => {
    const { modResults } = changed;
    // It's there already when an existing project is updated.
    if (modResults.contents.includes('onNewIntent')) return changed;
    modResults.contents = modResults.contents.replace(
      /^ *override fun onCreate\(.*\n/m,
      `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    val isNewWindow = !window.decorView.isAttachedToWindow
    if (isNewWindow) expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onCreate(this, null)
  }

$&    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) setIntent(android.content.Intent())
`,
    );
    return changed;
  });

/**
 * Android sends five calls at once to a host, and the operator's services are all one: five that hang would keep the others
 * waiting, and with them what the customer presses. So it sends 20 once it is connected. Before that each call opens a
 * connection of its own, and 20 of these take seconds on a slow line.
 *
 * When the line breaks before the answer, Android sends a call again by itself. An order may have arrived, so changes go
 * out once, and over a new connection: the operator may have closed one that was idle for some seconds.
 *
 * It also keeps answers as files, PINs and invoices too. The next customer might get them, and a feature that the operator
 * has switched off would stay on for days. So nothing is kept.
 */
const withOwnCalls = (config) =>
  withMainApplication(config, (changed) => {
    const { modResults } = changed;
    // It's there already when an existing project is updated.
    if (modResults.contents.includes('maxRequestsPerHost')) return changed;
    modResults.contents = modResults.contents.replace(
      /^ *loadReactNative\(this\)\n/m,
      `$&    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder().cache(null).build()
    }
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { builder ->
      val client = builder.build()
      if (client.connectionPool.connectionCount() == 0) client.dispatcher.maxRequestsPerHost = 5
      builder.addInterceptor { chain ->
        val request = chain.request()
        val body = request.body
        val sentOnce = object : okhttp3.RequestBody() {
          override fun contentType() = body?.contentType()
          override fun contentLength() = body?.contentLength() ?: 0L
          override fun writeTo(sink: okio.BufferedSink) { body?.writeTo(sink) }
          override fun isOneShot() = true
        }
        val isRead = request.method == "GET"
        if (!isRead) client.connectionPool.evictAll()
        chain.proceed(if (isRead) request else request.newBuilder().method(request.method, sentOnce).build())
      }
      builder.addNetworkInterceptor { chain ->
        client.dispatcher.maxRequestsPerHost = 20
        chain.proceed(chain.request())
      }
    }
`,
    );
    return changed;
  });

/** What the records of the routes name as the paths of links. */
function readLinkedPaths() {
  const source = resolve(__dirname, 'src');
  const records = readdirSync(source, { recursive: true }).filter((name) => /\broutes\.ts$/.test(name));
  return records.flatMap(
    (name) => readFileSync(join(source, name), 'utf8').match(/(?<=\bpath: ')[^']+/g) ?? [],
  );
}

/**
 * Of the operator's web site the app takes over only what it can show. The site has a login of its own, and a test
 * configuration comes by the app's own scheme alone.
 */
function makeWebLinks() {
  const paths = readLinkedPaths().filter((path) => !/^(login|testconfig)\b/.test(path));
  const patterns = ['security', 'shop', ...paths].map((path) => path.replace(/:\w+/g, '.*'));
  return {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: [
      { scheme: 'https', host: settings.webDomain },
      ...['/', '/a/', '/ruza-veltrum/'].flatMap((start) =>
        patterns.map((pattern) => ({ pathPattern: start + pattern })),
      ),
    ],
  };
}

/** Android installs only what has a higher code than the version before it. */
function toVersionCode(version) {
  const [year, month, build] = version.split('.').map(Number);
  return (year * 100 + month) * 100_000 + build;
}

const { GOOGLE_SERVICES_FILE: googleServicesFile, UPDATES_URL: updates } = process.env;

module.exports = ({ config }) => ({
  ...config,
  version: appVersion,
  android: {
    ...config.android,
    versionCode: toVersionCode(appVersion),
    intentFilters: [makeWebLinks()],
    googleServicesFile,
  },
  // Not used, but else Expo says at each start that it has found a folder for its router.
  extra: { router: { root: 'src/app' } },
  ...(updates && { updates: { url: updates }, runtimeVersion: { policy: 'appVersion' } }),
  plugins: [
    withOtherApps,
    withNewPages,
    withLatestLink,
    withOwnCalls,
    // Else a phone in Arabic mirrors the pages, but not their texts, and carousels show their last card first.
    // Android still has to open the window anew in another language: the app reads the phone's language only then.
    ['expo-localization', { supportsRTL: false, allowDynamicLocaleChangesAndroid: false }],
    [
      'expo-splash-screen',
      { image: 'assets/app-icon/foreground.png', imageWidth: 200, backgroundColor: '#000b2e' },
    ],
    [
      'expo-notifications',
      { icon: 'assets/app-icon/notification.png', color: '#1020f9', defaultChannel: messageChannel },
    ],
    // Gradle then sends the source maps, without which crash reports name no line of the sources.
    ...(process.env.SENTRY_AUTH_TOKEN ? ['@sentry/react-native'] : []),
  ],
});
