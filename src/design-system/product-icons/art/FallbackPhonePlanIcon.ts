/*
 * Centres the shared phone and passes it no options.
 */
import { centred } from '../draw/block';
import { phone } from '../masters/phone';

export const FallbackPhonePlanIcon = () => phone(centred(104, 156, 12));
