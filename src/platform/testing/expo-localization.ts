export const getLocales = () => [{ languageTag: 'nb-NO' }];
