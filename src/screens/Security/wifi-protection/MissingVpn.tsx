import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import type { useVpnProduct } from './useVpnProduct';

/** Takes the place of a VPN page for customers without the VPN, and until it is known whether they have it. */
export function MissingVpn({ isLoading, error, refetch }: ReturnType<typeof useVpnProduct>) {
  const navigation = useAppNavigation();
  const makeOffer = (): ContentItem =>
    makeFeedbackCard(getString('vpn_not_included_title'), getString('vpn_not_included_description'), 'info', {
      key: 'no_vpn',
      primaryAction: {
        label: getString('generic_see_selection'),
        action: () => navigation.navigate('SecurityServicesScreen'),
      },
    });
  const data =
    isLoading || error ? makeMissingContent({ isPending: isLoading, error, refetch }) : [makeOffer()];
  return <Screen layout="default" refreshHandlers={[refetch]} content={makeScreenContent([{ data }])} />;
}
