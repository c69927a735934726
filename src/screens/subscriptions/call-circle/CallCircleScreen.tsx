import { useGetMobileSubscription } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useContactNames } from '../model/useContactNames';
import { makeAddNumber, makeCircleInfo, makeLoadingNumber, makeNumbers } from './makeCallCircleContent';
import { useAddToCallCircle } from './useAddToCallCircle';
import { useCircleContacts } from './useCircleContacts';

/** The numbers that a prepaid subscription calls for less. */
export function CallCircleScreen({ params: { msisdn }, navigation }: ScreenProps<'CallCircleScreen'>) {
  const answer = useGetMobileSubscription(getPrefixForMsisdn(msisdn));
  const { data: subscription, refetch } = answer;
  const openLink = useLinkOpener();
  const form = useAddToCallCircle(msisdn);
  const contacts = useCircleContacts(form.type);
  const circle = subscription?.prepaidCallCircle;
  const names = useContactNames(circle?.numbers?.map((entry) => entry.msisdn) ?? [], contacts.isAllowed);
  const link = remoteText('URLreadMoreTofsaFamilie');

  const makeSections = (): ScreenSection[] => {
    if (!subscription) {
      const loading = ['first', 'second'].map(makeLoadingNumber);
      return [{ data: makeMissingContent(answer, { loading }) }];
    }
    const callCircle = {
      circle,
      answer,
      canModify: subscription.roles.includes('OWNER'),
      names,
      contacts,
      onRemove: (numberToRemove: string) =>
        navigation.navigate('RemoveFromCallCircleScreen', { msisdn, numberToRemove }),
      onManagePermissions: () => navigation.navigate('PermissionSettingsScreen'),
    };
    return [
      makeCircleInfo(circle, link ? () => openLink(link) : undefined),
      ...makeAddNumber(callCircle, form),
      makeNumbers(callCircle),
    ];
  };
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent(makeSections())} />;
}
