/**
 * URL schemes of the apps that links lead to. Android tells only of those that the app's manifest names, so a scheme
 * that isn't listed here counts as not installed.
 */
export const otherApps = [
  'tel',
  'sms',
  'mailto',
  'ms-outlook',
  'vipps',
  'vippsmt',
  'jorvo',
  'drofta-app',
  'veltrum-nebbra',
  'com.veltrum.fernik',
  'coffer',
];
