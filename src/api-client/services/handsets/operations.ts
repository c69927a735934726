/*
 * Reads the customer's devices with their SIM cards, and checks and changes a device's insurance
 * by its `imei`.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { HandsetEntry } from './types';

/**
 * The answer is an array at the top level, hence 'list' where other typed reads say 'record'.
 */
export const { getHandsets, getGetHandsetsQueryKey, getGetHandsetsQueryOptions, useGetHandsets } =
  read<HandsetEntry[]>()('getHandsets', '/handsets/v1/?textLanguage', 'list');
/**
 * The body goes as a form, not as JSON.
 */
export const { changeInsurance, getChangeInsuranceMutationOptions, useChangeInsurance } =
  write()('PUT', 'changeInsurance', '/handsets/v1/imeis/{imei}/insurances?textLanguage', 'form');
/**
 * The check is a GET, so it is a query with a key, while the change it belongs to is a mutation.
 */
export const { validateChangeInsurance, getValidateChangeInsuranceQueryKey, getValidateChangeInsuranceQueryOptions, useValidateChangeInsurance } =
  read()('validateChangeInsurance', '/handsets/v1/imeis/{imei}/insurances/validator?textLanguage');
export const { getTerminalType, getGetTerminalTypeQueryKey, getGetTerminalTypeQueryOptions, useGetTerminalType } =
  read()('getTerminalType', '/handsets/v1/imeis/{imei}/terminal');
