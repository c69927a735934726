/** A subscription that is here is at home. */
export const NORWAY_ISO_COUNTRY_CODE = 'NO';
