import { customerSamples } from './customers';
import { homeSamples } from './home';
import { mobileSamples } from './mobile';
import { moneySamples } from './money';
import type { Samples } from './Samples';
import { safetySamples } from './safety';

/**
 * Requests that must succeed, for tests. Operations that need no data, or only a subscription's number, have no
 * sample. An empty list means that the person can't use the operation.
 */
export const samples: Samples = {
  ...customerSamples,
  ...homeSamples,
  ...mobileSamples,
  ...moneySamples,
  ...safetySamples,
};
