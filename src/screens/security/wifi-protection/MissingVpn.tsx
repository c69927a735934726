import type { QueryState } from '@/core/cache/freshness';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';

/** Takes the place of a VPN page for customers without the VPN, and until it is known whether they have it. */
export function MissingVpn({ answers }: { answers: readonly QueryState[] }) {
  const navigation = useAppNavigation();
  const data = makeMissingContent(answers, {
    none: (say) =>
      makeFeedbackCard(say('vpn_not_included_title'), getString('vpn_not_included_description'), 'info', {
        key: 'no_vpn',
        primaryAction: {
          label: getString('generic_see_selection'),
          action: () => navigation.navigate('SecurityServicesScreen'),
        },
      }),
  });
  return (
    <Screen
      layout="default"
      refreshHandlers={answers.map(({ refetch }) => refetch)}
      content={makeScreenContent([{ data }])}
    />
  );
}
