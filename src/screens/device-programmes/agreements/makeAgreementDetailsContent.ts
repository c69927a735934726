import type { DeviceAgreement, DuvoAgreement } from '@/api-client/services/hardware-subscriptions/types';
import { getCustomerDisplayName } from '@/core/format/names';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { OptionalItem } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import { makeAgreementInfoSectionContent } from './makeAgreementInfoSectionContent';

interface AgreementDetails extends RouteParams<'AgreementDetailsScreen'> {
  agreement?: DeviceAgreement;
  duvoAgreement?: DuvoAgreement;
  openLink: (address: string) => void;
}

/** The owner, who alone can exchange the device; nothing when that is the customer. */
function getOtherOwner({ roles, owner }: DuvoAgreement): string | undefined {
  if (roles?.includes('OWNER')) return undefined;
  return owner?.type === 'PERSON' ? getCustomerDisplayName(owner) : owner?.name;
}

function makeNotes({ agreement, duvoAgreement, agreementType, openLink }: AgreementDetails): OptionalItem[] {
  const html = agreement?.texts?.productDescription?.value;
  const readMore = agreementType === 'downpayment' && remoteText('URLDownpaymentReadMore');
  const owner = duvoAgreement && getOtherOwner(duvoAgreement);
  return [
    html && { type: 'htmlText', key: 'duvo_agreement_details', props: { html, linkOpener: openLink } },
    readMore &&
      makeButton('read_more', {
        type: 'tertiary',
        label: getString('AgreementDetailsScreen_read_more_installment'),
        onPress: () => openLink(readMore),
      }),
    owner && {
      type: 'titleDescriptionText',
      key: 'duvo_owner_info',
      props: {
        title: getString('AgreementDetailsScreen_duvo_owner_title'),
        description: getString('AgreementDetailsScreen_duvo_owner_description__format', { name: owner }),
      },
    },
  ];
}

export function makeAgreementDetailsContent(details: AgreementDetails) {
  const { imei, agreementType, agreement } = details;
  const icon = agreementType === 'duvo' ? 'DUVOIcon' : 'FallbackAgreementsIcon';
  return makeScreenContent([
    {
      data: [
        { type: 'standaloneProductIcon', key: 'product_icon', props: { icon, size: 'XL', align: 'center' } },
      ],
    },
    { data: [makeAgreementInfoSectionContent(imei, agreement)] },
    { data: makeNotes(details) },
  ]);
}
