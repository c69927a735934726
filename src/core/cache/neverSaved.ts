import { defaultShouldDehydrateQuery, type Mutation, type Query } from '@tanstack/react-query';

/** Reads whose answers never reach the device's storage, by their path. */
const secretPaths = [
  /puk-?codes/,
  /^\/voice-mail-configuration\/.*\/pin$/,
  // Activation codes and their pictures.
  /esim/i,
  /personalnumber/,
  /^\/ru-ruriv\/.*\/(assets|leaks)/,
  /^\/debt-management\/v1\/debt/,
  /creditcheck/,
  // Tokens of the customer's phones.
  /^\/app-push-subscription\//,
  /\/(pdf|pdf-file|download|salary-file)(\/|$)/,
];

/** Writes that carry a PIN or a code, in their variables or in a header. */
const secretWrites = new Set([
  'addBarrring',
  'removeBarring',
  'setVoiceMailPinCode',
  'validateEmailCodeAndUpdateEmailAddress',
  'validateSmsCodeAndUpdatePhoneNumber',
  'verifyAssetOwnership',
]);

const isBinary = (data: unknown) =>
  data instanceof ArrayBuffer ||
  ArrayBuffer.isView(data) ||
  (typeof Blob !== 'undefined' && data instanceof Blob);

export const maySaveQuery = (query: Query): boolean =>
  defaultShouldDehydrateQuery(query) &&
  // Data with no cache time, such as reserved numbers, mustn't come back after a restart.
  query.gcTime !== 0 &&
  !isBinary(query.state.data) &&
  !secretPaths.some((path) => path.test(String(query.queryKey[0])));

export const maySaveMutation = ({ state, options }: Mutation): boolean =>
  state.isPaused && !!options.mutationKey && !secretWrites.has(String(options.mutationKey[0]));
