import type { HandsetAgreement, HandsetEntry } from '@/api-client/services/handsets/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { getCurrentDate, isDatePassed } from '@/core/dates';
import { getNameString } from '@/core/format/names';
import { isSameNumber } from '@/core/format/phoneNumbers';
import type { Failure } from '@/screens/shared/reading/queryState';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import type { FrontpageMobileDevice, MobileDeviceFrontpageValues } from '../types';

/** What a blocked SIM card adds to a device's priority. Everything else adds 1. */
const blockedPriority = 11;

function isOld(agreement: HandsetAgreement | undefined): boolean {
  if (!agreement) return false;
  const date = new Date(agreement.fromDate ?? getCurrentDate());
  date.setMonth(date.getMonth() + 1);
  return isDatePassed(date);
}

function toDevice(
  entry: HandsetEntry,
  subscription: MobileSubscription | undefined,
): FrontpageMobileDevice | undefined {
  const { handset, simCard } = entry;
  if (subscription?.subscriptionType === 'FMBB') return undefined;
  const shared = {
    isCorporate: handset?.agreement?.marketType === 'CORPORATE',
    imei: handset?.imei ?? '',
    image: handset?.image?.url,
    iccId: simCard?.iccId,
  };
  if (subscription?.petTrackerInfo) {
    const { msisdn } = subscription;
    return { ...shared, key: msisdn, isPetDevice: true, msisdn, priority: 0 };
  }
  if (!handset || !shared.imei) return undefined;

  const { insurances = [], agreement } = handset;
  const { barred, status } = simCard?.barringStatus ?? {};
  // The customer has already asked to unblock a card with the status REMOVING.
  const isBarred = Boolean(barred) && status !== 'REMOVING';
  const hasOldAgreement = isOld(agreement);
  const hasQrCode = Boolean(simCard?.esimInfo?.hasQrCode);
  const signs = [simCard?.type, shared.image, hasOldAgreement, hasQrCode];
  return {
    ...shared,
    key: shared.imei,
    isPetDevice: false,
    msisdn: simCard?.msisdn,
    name: getNameString(entry),
    priority: insurances.length + (isBarred ? blockedPriority : 0) + signs.filter(Boolean).length,
    insurances,
    simType: simCard?.type,
    simNetworkType: simCard?.network,
    esimInfoStatus: simCard?.esimInfo?.status,
    buttonAction: isBarred ? 'open-sim' : hasOldAgreement ? 'open-duvo' : hasQrCode ? 'open-qr' : 'none',
  };
}

/** The handsets and pet trackers behind the mobile subscriptions, the most pressing first. */
export function getMobileDeviceFrontpageValues(
  handsets: { data?: HandsetEntry[]; isPending: boolean; error: Failure },
  subscriptions: MobileSubscription[] = [],
  isSubscriptionsPending: boolean,
): MobileDeviceFrontpageValues {
  const error = failureWithoutData(handsets);
  if (error) return { isLoading: false, error };
  if (!handsets.data || isSubscriptionsPending) return { isLoading: true };
  const findSubscription = ({ simCard }: HandsetEntry) =>
    subscriptions.find(({ msisdn }) => isSameNumber(msisdn, simCard?.msisdn));
  return {
    isLoading: false,
    devices: handsets.data
      .flatMap((entry) => toDevice(entry, findSubscription(entry)) ?? [])
      .sort((a, b) => b.priority - a.priority),
  };
}
