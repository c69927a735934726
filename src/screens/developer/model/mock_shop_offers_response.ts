import { appScheme } from '@/platform/addresses';
import { settings } from '@/platform/settings';

const [first, second] = [42130755, 42130822];

const upsale = {
  sortOrder: 0,
  action: 'upsale',
  title: 'Ny mobilabonnement skreddersydd dine sikkerhetsbehov',
  body: 'Vi lanserer nye mobilabonnement skreddersydd dine sikkerhetsbehov',
  CTAText: 'Endre Abbonnement',
  validfromDate: '01.04.2023 00:00:00',
  displayCountdown: true,
};
const tip = {
  id: 'test_dialog2',
  sortOrder: 1,
  action: 'tip',
  title: 'Arkleo app Inkludert',
  body: 'Med Arkleo kan du organisere og dele sensitiv informasjon over nett med BankID-innlogging.',
  CTAText: 'Ta i bruk',
  CTALink: `https://${settings.webDomain}/arkleo`,
};

const offersDocument = {
  title: 'Hi, {firstname}',
  body: 'Welcome to your own offers! We have picked them for you and for the way you use your subscriptions. Have a look at what we found for you below.',
  headerImageURL: `https://${settings.webDomain}/images/offers.png`,
  productarea: 'mobile',
  highlight: 'test_dialog1',
  offers: [
    {
      subject: first,
      dialogues: [
        {
          ...upsale,
          id: 'test_dialog1',
          title: `✅ ${upsale.title}`,
          CTALink: `${appScheme}upsale?subject=${first}&poid=54194`,
          validtoDate: '01.07.2024 00:00:00',
        },
        tip,
      ],
    },
    {
      subject: second,
      dialogues: [
        {
          ...upsale,
          id: 'test_dialog3',
          CTALink: `${settings.webDomain}/a/changeSub/${second}?fromPoid=333&toPoid=3000`,
          validtoDate: '01.12.2023 00:00:00',
        },
        tip,
      ],
    },
  ],
};

/** What the offers service would answer, for developers whose account has no offers. */
export const mock_shop_offers_response = {
  metadata: { elapsed_nanos: 100, module_id: 'abc', step_id: 'execute', timestamp: '2023' },
  outputs: [{ name: 'response_json', value: JSON.stringify(offersDocument) }],
};
