import { getString } from '@/core/texts/getString';

/** Replaces a figure that is loading or couldn't be read, since a 0 would be misleading. */
export const describeMissing = (error: unknown): string =>
  getString(error ? 'generic_error_could_not_load_data' : 'generic_loading');
