import type { UseQueryResult } from '@tanstack/react-query';
import type { Agreements } from '@/api-client/services/agreements/types';
import type { Insurance, Insurances } from '@/api-client/services/hardware-subscriptions/types';
import { withoutTheUndefined } from '@/core/arrays';
import { getDeviceName } from '@/core/format/names';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard, makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem } from '@/framework/content/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { isAwaited } from '@/screens/shared/reading/queryState';
import { makePriceRows } from './insuranceCards';
import { getHardwareInsuranceDisplayPriceTexts } from './insurancePriceTexts';

interface InsuranceOverview {
  insurances: UseQueryResult<Insurances>;
  agreements: UseQueryResult<Agreements>;
  onOpen: (insuranceId: string, imei: string) => void;
}

function makeDeviceCard(insurance: Insurance, onOpen: InsuranceOverview['onOpen']): ContentItem | undefined {
  const { hardware, product } = insurance;
  if (!product?.productId) return undefined;
  const insuranceId = String(product.productId);
  const key = `${hardware.imei}_${insuranceId}`;
  return makeCard({ key, onPress: () => onOpen(insuranceId, hardware.imei) }, [
    {
      type: 'hardware',
      key: `${key}_hardware`,
      props: {
        hardwareUri: hardware.imageUrl,
        title: getDeviceName(hardware),
        tagline: product.publicName,
        isInteractive: true,
      },
    },
    ...makePriceRows(key, getHardwareInsuranceDisplayPriceTexts(insurance), 'success'),
  ]);
}

const statusTexts = {
  SUBSCRIBING: 'generic_active',
  CANCELLING: 'generic_cancel_progress',
  ORDERING: 'generic_order_progress',
} as const;

type Agreement = Pick<
  NonNullable<Agreements['inventory']['idTheftInsurance']>,
  'id' | 'name' | 'texts' | 'status'
>;

function makeAgreementCard({ id, name, texts, status }: Agreement): ContentItem {
  const key = String(id);
  const text = Object.hasOwn(statusTexts, status)
    ? statusTexts[status as keyof typeof statusTexts]
    : 'generic_unknown';
  return makeCard(key, [
    {
      type: 'productIcon',
      key: `${key}_product_icon`,
      props: {
        productIcon: 'ForsikringIcon',
        title: name ?? getString('generic_insurances'),
        tagline: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
        isInteractive: false,
      },
    },
    {
      type: 'details',
      key: `${key}_insurance_price`,
      props: {
        details: getString(text),
        state: status === 'SUBSCRIBING' ? 'success' : 'info',
        alignment: 'productIcon',
      },
    },
  ]);
}

function findAgreements({ inventory }: Agreements): Agreement[] {
  const { idSecurityProduct, idTheftInsurance } = inventory ?? {};
  return [
    idSecurityProduct && { ...idSecurityProduct, id: idSecurityProduct.productId },
    idTheftInsurance,
  ].filter((agreement) => agreement !== undefined);
}

/** The insurances of the customer's devices, and those of the customer. */
export function makeInsuranceOverviewContent({ insurances, agreements, onOpen }: InsuranceOverview) {
  const answers = [insurances, agreements];
  if (answers.some(isAwaited)) return makeScreenContent([{ data: makeLoadingSection('loading', 'large') }]);

  const devices = insurances.data
    ? withoutTheUndefined(insurances.data.insurances?.map((insurance) => makeDeviceCard(insurance, onOpen)))
    : makeMissingContent(insurances);
  const others = agreements.data
    ? findAgreements(agreements.data).map(makeAgreementCard)
    : makeMissingContent(agreements);
  if (!devices.length && !others.length)
    return makeScreenContent([
      {
        data: makeMissingContent(answers, {
          spinnerSize: 'large',
          none: (say) => makeText('no_insurances_text', say('InsuranceOverviewScreen:no_insurances')),
        }),
      },
    ]);
  return makeScreenContent([
    { title: getString('InsuranceOverviewScreen:insured_devices'), data: devices },
    { title: getString('InsuranceOverviewScreen:other_insurances'), data: others },
  ]);
}
