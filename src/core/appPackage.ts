/** The app's version as the service API and the login's scope record know it. */
export const AppPackageInfo = { name: 'src', version: '26.03.12004' } as const;
