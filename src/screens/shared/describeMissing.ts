import { getString } from '@/core/texts/getString';
import type { Failure } from './queryState';

/** In place of a figure that isn't read yet, or couldn't be: a 0 would be taken for the truth. */
export const describeMissing = (error: Failure): string =>
  getString(error ? 'generic_error_could_not_load_data' : 'generic_loading');
