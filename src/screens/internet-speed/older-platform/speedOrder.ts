import type { ContactDetails } from '@/api-client/services/customers/types';
import type {
  FixedChangeOrder,
  FixedOrderLine,
  FixedOrderValidation,
} from '@/api-client/services/fixed-order/types';
import type { RouteParams } from '@/framework/navigation/types';

/** The record to validate, and then to order with. */
export const makeSpeedOrder = (
  { subscriptionId, offerId, valueChain, product }: RouteParams<'ChangeInternetSpeedSummaryScreen'>,
  { emailAddress, phoneNumber }: Pick<ContactDetails, 'emailAddress' | 'phoneNumber'>,
) =>
  ({
    subscriptionId,
    offerId,
    valueChain,
    personals: { email: emailAddress ?? '', phoneNumber: phoneNumber ?? '' },
    // The order API always expects broadband under "BB", whatever product type the offer uses.
    products: { BB: { productId: product.productId, technologyType: product.technologyType } },
  }) as FixedChangeOrder;

export const getOrderLines = ({ orderInformation }: FixedOrderValidation) =>
  orderInformation?.offers?.flatMap(({ products = [] }) => products) ?? [];

/** Not the old speed, nor what stays as it is. */
const isOrdered = ({ action }: FixedOrderLine) => action !== 'REMOVED' && action !== 'NO_CHANGE';

/** The new speed. The old one and what stays as it is may stand before it. */
export const getProductName = (validation: FixedOrderValidation): string =>
  getOrderLines(validation).find((line) => line.productName && isOrdered(line))?.productName ?? '';

export const getMonthlyTotal = ({ orderInformation }: FixedOrderValidation): number | undefined =>
  orderInformation?.totalMonthlyDiscountedCost?.amount;

/** What it costs to leave the old speed within its binding period. On a new one the fee is only a condition. */
export const getTerminationFee = ({ action, prices }: FixedOrderLine): number =>
  (action === 'REMOVED' && prices?.BINDING_TERMINATION_FEE?.amount) || 0;

/** The service may leave the total out; it is still known where nothing but termination fees is paid once. */
export function getOneTimeTotal(validation: FixedOrderValidation): number | undefined {
  const lines = getOrderLines(validation);
  const hasOtherCharges = lines
    .filter(isOrdered)
    .some(({ prices }) => prices?.ONE_TIME && prices.ONE_TIME.amount !== 0);
  const fees = lines.reduce((sum, line) => sum + getTerminationFee(line), 0);
  return (
    validation.orderInformation?.totalOneTimeDiscountedCost?.amount ?? (hasOtherCharges ? undefined : fees)
  );
}

/** Nothing can be ordered before the customer has seen both totals. */
export const arePricesKnown = (validation: FixedOrderValidation): boolean =>
  getMonthlyTotal(validation) !== undefined && getOneTimeTotal(validation) !== undefined;

export const needsEquipment = ({ validationMessages }: FixedOrderValidation): boolean =>
  validationMessages?.some(({ code }) => code === 'requiresNewModem') ?? false;
