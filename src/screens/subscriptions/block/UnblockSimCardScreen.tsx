import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { getCustomerServiceURL } from '@/screens/shared/parseCustomerServiceURL';
import { useBarringForm } from './useBarringForm';

export function UnblockSimCardScreen({
  params: { msisdn, simMsisdn, codeInit },
}: Pick<ScreenProps<'UnblockSimCardScreen'>, 'params'>) {
  // A twin or data card was blocked by its own number, not by that of its subscription.
  const { field, button } = useBarringForm('unblock', simMsisdn || msisdn, codeInit);
  const customerService = getCustomerServiceURL();
  const openLink = useTrustedLinkOpener();
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'unblockSimCardScreen',
          data: [makeText('unblockSimDescription', getString('sim_unblock_resolve_instructions'))],
        },
        { data: [field, button] },
        {
          data: [
            {
              type: 'titleTagline',
              key: 'forgotCodeInfo',
              props: {
                isInteractive: false,
                title: getString('sim_unblock_forgot_code_title'),
                tagline: getString('sim_unblock_forgot_code_description'),
              },
            },
            {
              type: 'filledButtonBlock',
              key: 'customerSupportButton',
              props: {
                variant: 'left',
                secondaryTitle: getString('sim_unblock_customer_support_link'),
                secondaryInteractiveIcon: 'ExternalLinkIcon',
                secondaryDisabled: !customerService,
                secondaryOnPress: () => openLink(customerService),
              },
            },
          ],
        },
      ])}
    />
  );
}
