import { useGetAllProducts, useGetProofOfInsurance } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { findAddOn } from '@/screens/add-on-services/model/findAddOn';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';

/** An insurance certificate, as the insurer wrote it: of a device, or of a service that a number can have. */
export function ProofOfInsuranceScreen({
  params: { imei, msisdn, productId },
}: Pick<ScreenProps<'ProofOfInsuranceScreen'>, 'params'>) {
  const openLink = useLinkOpener();
  const ofDevice = useGetProofOfInsurance(imei);
  const ofService = useGetAllProducts(msisdn && getPrefixForMsisdn(msisdn));
  const service = productId ? findAddOn(ofService.data ?? {}, { productId }) : undefined;
  // The certificate of the service that the number has comes before that of an offer.
  const texts = [service?.owned, service?.product].flatMap((product) => product?.texts ?? []);
  const html = imei ? ofDevice.data?.text : lookupText(texts, 'PROOF_OF_INSURANCE');
  const makeRows = (): ContentItem[] => {
    if (html)
      return [{ type: 'htmlText', key: 'html_text', props: { html, linkOpener: (link) => openLink(link) } }];
    if (imei) return makeMissingContent(ofDevice);
    return makeMissingContent(msisdn ? ofService : []);
  };
  return <LayoutScreen layout="default" content={makeScreenContent([{ data: makeRows() }])} />;
}
