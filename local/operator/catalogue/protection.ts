import type { ProtectionStatistics } from '@/api-client/services/veltrum-zarezurer/types';
import { both } from '../people/build/text';

interface Category {
  title: string;
  /** In millions. */
  value: number;
  source: string;
  parts: [title: string, percentage: number, about: string][];
}

const mobile = both(
  'Tallene gjelder hele mobilnettet den siste måneden.',
  'The figures are for the whole mobile network in the last month.',
);

const categories: Record<string, Category> = {
  blockedSms: {
    title: both('Stoppede SMS', 'Blocked texts'),
    value: 3.4,
    source: mobile,
    parts: [
      [
        both('Falske pakker', 'False parcels'),
        46,
        both('Meldinger om pakker som ikke finnes', 'Messages about parcels that don’t exist'),
      ],
      [
        both('Falske banker', 'False banks'),
        31,
        both('Meldinger som ber om BankID', 'Messages that ask for your BankID'),
      ],
      [both('Annet', 'Other'), 23, both('Reklame og kjedebrev', 'Advertising and chain letters')],
    ],
  },
  blockedCalls: {
    title: both('Stoppede anrop', 'Blocked calls'),
    value: 8.1,
    source: mobile,
    parts: [
      [
        both('Forfalskede numre', 'Forged numbers'),
        72,
        both('Anrop som later som de er norske', 'Calls that pretend to be Norwegian'),
      ],
      [
        both('Lokkeanrop', 'Bait calls'),
        28,
        both('Anrop som vil at du skal ringe tilbake', 'Calls that want you to call back'),
      ],
    ],
  },
  blockedWeb: {
    title: both('Stoppede nettsider', 'Blocked web pages'),
    value: 112,
    source: both('Tallene kommer fra Tavrel.', 'The figures come from Tavrel.'),
    parts: [
      [both('Svindel', 'Fraud'), 58, both('Falske butikker og innlogginger', 'False shops and logins')],
      [
        both('Virus', 'Viruses'),
        42,
        both('Sider som installerer skadelige programmer', 'Pages that install harmful programs'),
      ],
    ],
  },
  taggedCalls: {
    title: both('Merkede anrop', 'Marked calls'),
    value: 5.6,
    source: mobile,
    parts: [
      [both('Telefonsalg', 'Telephone sales'), 81, both('Du ser hvem som ringer', 'You see who is calling')],
      [
        both('Mulig svindel', 'Possible fraud'),
        19,
        both('Vi advarer deg før du svarer', 'We warn you before you answer'),
      ],
    ],
  },
};

/** What the operator's networks stopped. */
export const protectionStatistics: ProtectionStatistics = {
  product: {
    title: both('Vi passer på deg', 'We look after you'),
    description: both(
      'Dette har vi stoppet den siste måneden.',
      'This is what we stopped in the last month.',
    ),
  },
  categories: Object.fromEntries(
    Object.entries(categories).map(([id, { title, value, source, parts }]) => [
      id,
      {
        title,
        roundedValue: both(value.toLocaleString('nb'), value.toLocaleString('en')),
        unit: both('mill.', 'million'),
        dataSourceHeading: both('Hvor kommer tallene fra?', 'Where do the figures come from?'),
        dataSourceDescription: source,
        subcategories: parts.map(([name, percentage, shortDescription], index) => ({
          universalIdentifier: `${id}-${index + 1}`,
          title: name,
          percentage,
          shortDescription,
        })),
      },
    ]),
  ),
};
