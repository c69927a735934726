import { getString, type TextKey } from '@/core/texts/getString';

interface PortingSimInfo {
  title: string;
  htmlText: string;
  disclaimerText?: string;
}

interface Texts {
  title: TextKey;
  description?: TextKey;
  disclaimer?: TextKey;
  /** Leaves out the date, since the customer can act before it. */
  isUndated?: boolean;
}

const physical: Texts = {
  title: 'PortingSimStatusScreen:sim_screen_title',
  description: 'PortingSimStatusScreen:sim_porting_description',
};
/** There is nothing to do with an eSIM that is installed or can't be used yet. */
const otherESim: Texts = { title: physical.title };
const preInstall: Texts = {
  title: 'PortingSimStatusScreen:pre_install_esim_title',
  description: 'PortingSimStatusScreen:pre_install_esim_description',
  isUndated: true,
};
const eSimTexts: Partial<Record<string, Texts>> = {
  ALLOCATED: preInstall,
  RELEASED: preInstall,
  DELETED: {
    title: 'PortingSimStatusScreen:eSim_deleted_title',
    description: 'PortingSimStatusScreen:eSim_deleted_description',
  },
  DISABLED: {
    title: 'PortingSimStatusScreen:eSim_disabled_title',
    description: 'PortingSimStatusScreen:eSim_disabled_description',
    disclaimer: 'PortingSimStatusScreen:eSim_disabled_disclaimer',
  },
  ENABLED: {
    title: 'PortingSimStatusScreen:eSim_enabled_title',
    description: 'PortingSimStatusScreen:eSim_enabled_description',
  },
};

const textsOf = (isESim: boolean, status = '') => (isESim ? (eSimTexts[status] ?? otherESim) : physical);

/** An eSIM that waits for its phone can be put there before the number moves. */
export const canBePreInstalled = (isESim: boolean, status?: string): boolean =>
  textsOf(isESim, status) === preInstall;

/** What happens to the SIM card of a number that moves here, and when. */
export function getPortingSimInfo(
  isESim: boolean,
  status?: string,
  date?: string,
  time?: string,
): PortingSimInfo {
  const texts = textsOf(isESim, status);
  const lines = [
    date &&
      time &&
      !texts.isUndated &&
      getString('PortingSimStatusScreen:porting_date_time__format', { date, time }),
    texts.description && getString(texts.description),
  ].filter(Boolean);
  return {
    title: getString(texts.title),
    htmlText: lines.join(' ') || getString('PersonalOverviewScreen:porting_schedule_unavailable'),
    disclaimerText: texts.disclaimer && getString(texts.disclaimer),
  };
}
