import { useGetConsent, useGetSubscribedSubscriptions } from '@/api-client';
import { refetchStale, useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { getOrderedNuvelProduct, validNuvelChildProduct } from '../model/products/nuvelProducts';
import { useCreditAlerts } from '../model/status/useCreditAlerts';
import { useMonitoringStatus } from '../model/status/useMonitoringStatus';

export type NuvelPackage = ReturnType<typeof useNuvelPackage>;

/** The customer's security subscriptions, and the state of the monitoring in their package. */
export function useNuvelPackage() {
  const subscriptions = useGetSubscribedSubscriptions();
  const nuvel = getOrderedNuvelProduct(subscriptions.data);
  const children = {
    lukamo: validNuvelChildProduct(nuvel?.subscribedOffers, 'LUKAMO'),
    dossmar: validNuvelChildProduct(nuvel?.subscribedOffers, 'DOSSMAR'),
    vpn: validNuvelChildProduct(nuvel?.subscribedOffers, 'VPN'),
    zorurir: validNuvelChildProduct(nuvel?.subscribedOffers, 'ZORURIR'),
  };
  const monitoring = useMonitoringStatus(!!children.lukamo);
  const consent = useGetConsent({ query: { enabled: !!children.dossmar } });
  const creditAlerts = useCreditAlerts(children.dossmar && consent.data);
  const reads = [subscriptions, children.lukamo && monitoring, children.dossmar && consent, creditAlerts];
  useKeepFresh(() => Promise.all(reads.map(refetchStale)));
  return {
    subscriptions,
    nuvel,
    children,
    monitoring,
    consent,
    /** Undefined without an active consent. */
    creditAlerts,
    refetch: () => Promise.all(reads.map((read) => read?.refetch())),
  };
}
