import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import { type LinkOpener, useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { domainName } from '@/framework/navigation/urls';
import { showDialog } from '@/platform/dialog';
import { type LicenseRow, useLicenseData } from './useLicenseData';

const askToLeave = (address: string, openLink: LinkOpener) =>
  showDialog(
    getString('generic_leaving_ruza_veltrum'),
    getString('generic_visiting_external_page', { page: domainName(address) }),
    [
      { text: getString('generic_cancel'), style: 'cancel' },
      { text: getString('generic_continue'), onPress: () => openLink(address) },
    ],
  );

const makeLicenseCard = (row: LicenseRow, openLink: LinkOpener) => {
  const { name, version, licenses, publisher = getString('generic_unknown'), repository } = row;
  return makeScreenStack(
    [
      {
        onPress: repository ? () => askToLeave(repository, openLink) : undefined,
        blocks: [
          {
            type: 'titleDescription',
            key: `${name}_header`,
            props: {
              title: name,
              description: [publisher, licenses, version].join('\n'),
              isInteractive: Boolean(repository),
              interactiveIcon: 'ExternalLinkIcon',
            },
          },
        ],
      },
    ],
    name,
  );
};

export function LicensesScreen() {
  const openLink = useTrustedLinkOpener();
  const cards = useLicenseData().map((row) => makeLicenseCard(row, openLink));
  return <Screen layout="default" content={makeScreenContent([{ data: cards }])} />;
}
