import { withoutTheUndefined } from '@/core/arrays';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { createProducts } from '@/screens/add-on-services/model/createProducts';
import type { ServiceFamily } from '@/screens/add-on-services/model/Service';
import { createServiceFamiliesNoMerge } from '@/screens/add-on-services/model/transformProductsToServices';
import type { SecurityActions } from '../useActionDelegateSecurity';
import { type MappedService, type MappingMode, mapSecurityServices } from './mapSecurityServices';
import { securityServicesParser } from './securityServicesParser';
import type { SecurityScreenValues } from './useSecurityScreenValues';

const byPlace = (one: MappedService, other: MappedService) =>
  one.primarySortOrder - other.primarySortOrder || one.secondarySortOrder - other.secondarySortOrder;

const cardsOf = (services: MappedService[]) => services.map(({ stack }) => stack);

function useMappedServices(
  mode: MappingMode,
  { msisdnToUse: msisdn = '', otherApps }: SecurityScreenValues,
  openServiceDetail: SecurityActions['openServiceDetail'],
  families: ServiceFamily[],
) {
  const openLink = useTrustedLinkOpener();
  const entries = securityServicesParser(remoteText('securityProducts'));
  return mapSecurityServices(mode, { msisdn, entries, families, otherApps, openServiceDetail, openLink });
}

/** The services that the subscription has: those in use, and those that are not activated yet. */
export function useGetActiveInactiveServices(
  values: SecurityScreenValues,
  openServiceDetail: SecurityActions['openServiceDetail'],
) {
  const { nuvel, servicesSection, msisdnToUse = '' } = values;
  // Offers are left out: they would look like services that the subscription has.
  const { inventory } = createServiceFamiliesNoMerge(servicesSection.data ?? {}, msisdnToUse);
  const services = useMappedServices('ActiveInactive', values, openServiceDetail, inventory).sort(byPlace);
  return {
    activeServices: withoutTheUndefined([
      nuvel.nuvelSubscribedCard,
      values.zovoreruvavuroruvCard,
      values.radirOduzCard,
      values.lirvoStandaloneCard,
      ...cardsOf(services.filter(({ active }) => active)),
    ]),
    inactiveServices: withoutTheUndefined([
      values.newInNuvelCard,
      values.radirOduzGetStartedCard,
      nuvel.nuvelIdGetStartedCard,
      nuvel.nuvelVpnGetStartedCard,
      nuvel.nuvelDossmarGetStartedCard,
      ...cardsOf(services.filter(({ active }) => !active)),
    ]),
  };
}

/** The security products that the subscription can order. */
export function useGetRecommendedServices(
  values: SecurityScreenValues,
  openServiceDetail: SecurityActions['openServiceDetail'],
) {
  const { servicesSection, msisdnToUse = '' } = values;
  const families = createProducts(servicesSection.data ?? {}, msisdnToUse, (merged) => merged);
  const services = useMappedServices('Recommended', values, openServiceDetail, families);
  return cardsOf(services.filter(({ recommended }) => recommended));
}
