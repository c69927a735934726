/** Every address of the operator and of outside parties. Unset, it means the local operator on the app's own origin. */
const origin = process.env.EXPO_PUBLIC_ORIGIN ?? globalThis.location?.origin ?? 'http://localhost:4800';
const identity = process.env.EXPO_PUBLIC_IDENTITY ?? `${origin}/identity`;
const testIdentity = process.env.EXPO_PUBLIC_TEST_IDENTITY ?? identity;
const apiHost = process.env.EXPO_PUBLIC_API_HOST ?? `${origin}/api`;
const webSite = process.env.EXPO_PUBLIC_WEB_SITE ?? `${origin}/web`;
const discovery = '/.well-known/openid-configuration';

const hostOf = (address: string) => address.replace(/^https?:\/\/(www\.)?/i, '').replace(/[/?#].*$/, '');
const list = (text: string | undefined) => text?.split(',').map((entry) => entry.trim());

export const settings = {
  origin,
  /** Base address of the service API, without a slash at its end. */
  apiHost,

  /** Discovery documents of the identity provider. */
  identityDiscovery: `${identity}${discovery}`,
  testIdentityDiscovery: `${testIdentity}${discovery}`,
  /** The provider's site where users manage their account; its page is "/overview". */
  identityAccount: process.env.EXPO_PUBLIC_IDENTITY_ACCOUNT ?? identity,

  remoteConfig: process.env.EXPO_PUBLIC_REMOTE_CONFIG ?? `${origin}/remote-config`,
  /** Remote text table. */
  texts: process.env.EXPO_PUBLIC_TEXTS ?? `${origin}/texts`,
  /** Content of the shop tab. */
  shopTab: process.env.EXPO_PUBLIC_SHOP_TAB ?? `${origin}/shop-tab`,

  /** The operator's public web site, without a slash at its end; paths of web links are appended. */
  webSite,
  /** Host whose web links open in the app. */
  webDomain: process.env.EXPO_PUBLIC_WEB_DOMAIN ?? 'www.veltrum.example',
  /** Web links to these hosts carry the campaign parameter. */
  campaignDomains: list(process.env.EXPO_PUBLIC_CAMPAIGN_DOMAINS) ?? [hostOf(webSite), 'veltrum.example'],
  /** Hosts (and whole mailto addresses) that links in content may lead to. */
  allowedExternalDomains: list(process.env.EXPO_PUBLIC_ALLOWED_DOMAINS) ?? [
    ...new Set([webSite, identity, apiHost].map(hostOf)),
    'veltrum.example',
  ],
  /** Flags, maps and icons. */
  images: process.env.EXPO_PUBLIC_IMAGES ?? `${origin}/images`,
  /** The store's page of the operator's TV app. */
  tvAppStore: process.env.EXPO_PUBLIC_TV_APP_STORE ?? `${webSite}/tv-app`,
  /** The pages of its apps for cloud storage and for unknown callers. */
  storageAppStore: process.env.EXPO_PUBLIC_STORAGE_APP_STORE ?? `${webSite}/storage-app`,
  callerAppStore: process.env.EXPO_PUBLIC_CALLER_APP_STORE ?? `${webSite}/caller-app`,

  /** Sites of other parties that the app links to. */
  partners: {
    twinVoice: process.env.EXPO_PUBLIC_TWIN_VOICE ?? `${webSite}/partner/twin-voice`,
    ostrik: process.env.EXPO_PUBLIC_OSTRIK ?? `${webSite}/partner/ostrik`,
    deviceInsurer: process.env.EXPO_PUBLIC_DEVICE_INSURER ?? `${webSite}/partner/device-insurer`,
    networkFilter: process.env.EXPO_PUBLIC_NETWORK_FILTER ?? `${webSite}/partner/network-filter`,
    dataProtection: process.env.EXPO_PUBLIC_DATA_PROTECTION ?? `${webSite}/partner/data-protection`,
    arkleo: process.env.EXPO_PUBLIC_ARKLEO ?? `${webSite}/partner/arkleo`,
    fraudInsurer: process.env.EXPO_PUBLIC_FRAUD_INSURER ?? `${webSite}/partner/fraud-insurer`,
  },
  customerServicePhone: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE ?? '21000010',
  fraudInsurerPhone: process.env.EXPO_PUBLIC_FRAUD_INSURER_PHONE ?? '21000000',
  fraudInsurerEmail: process.env.EXPO_PUBLIC_FRAUD_INSURER_EMAIL ?? 'help@insurer.example',

  /** Provider of the VPN: absolute https addresses with a slash at their end, and IPv4 addresses of resolvers. */
  vpn: {
    stagingApi: process.env.EXPO_PUBLIC_VPN_STAGING_API ?? 'https://staging.vpn.example/',
    consumerApi: process.env.EXPO_PUBLIC_VPN_CONSUMER_API ?? 'https://consumer.vpn.example/',
    businessApi: process.env.EXPO_PUBLIC_VPN_BUSINESS_API ?? 'https://business.vpn.example/',
    stagingDns: process.env.EXPO_PUBLIC_VPN_STAGING_DNS ?? '192.0.2.1',
    dns: process.env.EXPO_PUBLIC_VPN_DNS ?? '192.0.2.53',
  },

  /** Where crash reports go; without it they are only recorded on the device. */
  crashReporting: process.env.EXPO_PUBLIC_CRASH_REPORTING,
};
