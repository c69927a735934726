/** Year, month and number of the build. The one place to change it: apps, services and stored data go by it. */
export const appVersion = '26.03.12004';
