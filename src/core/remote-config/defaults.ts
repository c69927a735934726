import { defaultErrorTexts } from './defaultErrorTexts';
import { defaultJsonSettings } from './defaultJsonSettings';
import { defaultLinks } from './defaultLinks';
import { defaultValues } from './defaultValues';
import { defaultFlags } from './featureFlags';

/** The value of each key until the operator's own has been fetched. */
export const defaults = {
  ...defaultFlags,
  ...defaultLinks,
  ...defaultValues,
  ...defaultJsonSettings,
  ...defaultErrorTexts,
};
