import { getString } from '@/core/texts/getString';
import { decodeParams } from './params';
import { routeTitle } from './routeOptions';
import { recordOf } from './routes';

/** What a screen is called where its header doesn't say it: in the browser's tabs and aloud. */
export function pageName({ name, params }: { name: string; params?: object }): string {
  const record = recordOf(name) ?? {};
  if (!decodeParams(record.params ?? {}, params)) return getString('generic_page_not_found');
  return record.pageTitle ? getString(record.pageTitle) : routeTitle(record, params);
}
