/*
 * Sends questions to the sales support service and returns its outputs.
 */
import { write } from '../../scheme/write';
import type { SalesSupportAnswer, SalesSupportQuestion } from './types';

/**
 * Each input's `value` is JSON text inside the JSON body, so callers stringify it first and parse
 * the output's `value` themselves.
 */
export const { askSalesSupport } =
  write<SalesSupportAnswer, SalesSupportQuestion>()('POST', 'askSalesSupport', '/intelligent-decisions/v2/salessupportservice', 'json');
