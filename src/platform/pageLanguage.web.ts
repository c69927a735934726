import type { NamePageLanguage } from './types';

export const namePageLanguage: NamePageLanguage = (language) => {
  document.documentElement.lang = language;
};
