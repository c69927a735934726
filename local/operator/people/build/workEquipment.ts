import type { OstrikInfo } from '@/api-client/services/ostrik-subscription/types';
import { inMonths } from './dates';
import { both, local } from './text';

/** The phones and computers that an employer pays for, up to a limit. */
export const makeWorkEquipment = (phoneNumber: string, organizationName: string): OstrikInfo => ({
  phoneNumber,
  organizationName,
  onboarding: { hasOnboarded: true },
  policyApproval: { policyLink: local('/web/ostrik/retningslinjer') },
  deviceGroups: [
    {
      groupId: 0,
      sorting: 1,
      deviceType: both('Mobiltelefon', 'Mobile phone'),
      helpText: both('Ny hvert andre år', 'A new one every other year'),
      actionUrl: local('/web/ostrik/telefoner'),
      hasQuarantine: true,
      spendingLimit: 9000,
      remainingBalance: 1210,
      devices: [
        {
          imei: '000000000004418',
          name: 'Lysning Pro 9',
          purchaseDate: inMonths(-8),
          deliveryDate: inMonths(-8),
          statusEnum: 'ACTIVE',
        },
      ],
    },
    {
      groupId: 4,
      sorting: 2,
      deviceType: both('Hodetelefoner', 'Headphones'),
      helpText: both('Til møter og støyende verksteder', 'For meetings and noisy workshops'),
      actionUrl: local('/web/ostrik/hodetelefoner'),
      hasQuarantine: false,
      spendingLimit: 2500,
      remainingBalance: 2500,
      devices: [],
    },
  ],
});
