import type { Agreements } from '@/api-client/services/agreements/types';
import type {
  DownPayments,
  DuvoAgreements,
  Insurances,
} from '@/api-client/services/hardware-subscriptions/types';
import type { OstrikInfo } from '@/api-client/services/ostrik-subscription/types';
import { type Failure, failureWithoutData } from '@/screens/shared/reading/queryState';

/** What these functions read of a query. */
interface Query<Data> {
  data?: Data;
  error: Failure;
  isPending: boolean;
}

export interface DuvoOverview {
  isLoading: boolean;
  error?: Failure;
  /** While loading and with an error, those that are known: there may be more. */
  numberOfAgreements?: number;
}

export interface InsuranceFrontpageValues {
  isLoading: boolean;
  error?: Failure;
  /** While loading and with an error, those that are known: there may be more. */
  count?: number;
}

export interface OstrikFrontpageValues {
  isLoading: boolean;
  /** One for each number that couldn't be read. */
  error?: NonNullable<Failure>[];
  content?: OstrikInfo[];
}

/** Reports the first failure at once, without waiting for the other queries. */
function joinStates(...queries: Query<unknown>[]) {
  const error = queries.map(failureWithoutData).find(Boolean);
  return { isLoading: !error && queries.some(({ isPending }) => isPending), error };
}

/** Agreements on devices, in two lists: without one of them the number would be wrong. */
export function getDuvoFrontpageValues(
  duvo: Query<DuvoAgreements>,
  downPayment: Query<DownPayments>,
): DuvoOverview {
  const lists = [duvo.data?.duvoSubscriptions, downPayment.data?.downPayments];
  return { ...joinStates(duvo, downPayment), numberOfAgreements: lists.flatMap((list) => list ?? []).length };
}

/** Insurances of devices, and the one against identity theft. */
export function getInsuranceFrontpageValues(
  agreements: Query<Agreements>,
  insurance: Query<Insurances>,
): InsuranceFrontpageValues {
  const isInsuredAgainstTheft = agreements.data?.inventory?.idTheftInsurance?.status === 'SUBSCRIBING';
  const count = (insurance.data?.insurances?.length ?? 0) + (isInsuredAgainstTheft ? 1 : 0);
  return { ...joinStates(agreements, insurance), count };
}

/** What employers provide to each of the customer's numbers. */
export function getOstrikFrontpageValues(infos: Query<OstrikInfo>[]): OstrikFrontpageValues {
  const error = infos.flatMap((info) => failureWithoutData(info) ?? []);
  if (!error.length && infos.some(({ isPending }) => isPending)) return { isLoading: true };
  const content = infos.flatMap(({ data }) => data ?? []);
  return { isLoading: false, content, ...(error.length > 0 && { error }) };
}
