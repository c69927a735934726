export const getLocales = () => [{ languageTag: 'nb-NO' }];
export const getCalendars = () => [];
