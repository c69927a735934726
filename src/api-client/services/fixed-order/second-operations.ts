/*
 * Offers one POST that sends a subscription's activation data as JSON.
 */
import { write } from '../../scheme/write';

export const { addMduActivationData, getAddMduActivationDataMutationOptions, useAddMduActivationData } =
  write()('POST', 'addMduActivationData', '/fixed-order/v1/mdu/subscriptions/{subscriptionId}/activation-data?', 'json');
