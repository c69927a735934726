import { useEffect, useState } from 'react';
import { useFetchMissingLinks } from '@/access/useFetchMissingLinks';
import { BackgroundTask } from '@/core/BackgroundTask';
import { useFetchedCode } from '@/core/useFetchedCode';
import { useObservable } from '@/core/useObservable';
import { AppNavigation } from '@/framework/navigation/AppNavigation';
import { isFirstPageDrawn$ } from '@/framework/navigation/isFirstPageDrawn';
import { loadLaterScreens } from '@/framework/navigation/screens';
import type { BadgeContent } from '@/framework/navigation/tabBadges';
import { useBadgeContent } from './useBadgeContent';

const noBadges: BadgeContent = {
  shopTabBadge: {},
  securityTabBadge: {},
  invoiceTabBadge: {},
  hasUnreadBreaches: false,
  unreadMessageCount: 0,
};

function BadgeSource({ onChange }: { onChange: (badges: BadgeContent) => void }) {
  const badges = useBadgeContent();
  // Not before the first paint, which it would hold up by another render of all tabs.
  useEffect(() => {
    onChange(badges);
    return () => onChange(noBadges);
  }, [badges, onChange]);
  return null;
}

/** Components that draw nothing. Their code is loaded with the later screens, to keep the start fast. */
function LaterTasks() {
  useFetchMissingLinks();
  const screens = useFetchedCode(loadLaterScreens);
  if (!screens) return null;
  return (
    <>
      <BackgroundTask>
        <screens.PaymentFollower />
      </BackgroundTask>
      <screens.UserProperties />
    </>
  );
}

/** The app's tabs, and what runs beside them for a customer. */
export function LoggedInNavigation() {
  const [badges, setBadges] = useState(noBadges);
  const isFirstPageDrawn = useObservable(isFirstPageDrawn$);
  return (
    <>
      <BackgroundTask>
        <BadgeSource onChange={setBadges} />
      </BackgroundTask>
      <BackgroundTask>{isFirstPageDrawn && <LaterTasks />}</BackgroundTask>
      <AppNavigation badges={badges} />
    </>
  );
}
