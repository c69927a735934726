import { withoutTheUndefined } from '@/core/arrays';
import { links } from '@/platform/links';

const emailApps = [
  // A web address that the app opens where it is installed.
  { name: 'Gmail', scheme: 'https://mail.google.com/mail/' },
  { name: 'Outlook', scheme: 'ms-outlook://' },
];

/** The mail apps that can be opened on this phone. */
export async function getReachableEmailApps() {
  const found = await Promise.all(
    emailApps.map((app) =>
      links.canOpen(app.scheme).then(
        (canOpen) => (canOpen ? app : undefined),
        () => undefined,
      ),
    ),
  );
  return withoutTheUndefined(found);
}
