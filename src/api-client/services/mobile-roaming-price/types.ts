export type RoamingPriceList = { roamingPrices: CountryPrices[] };

export type CountryPrices = { country: { isoCountryCode: string }; segments?: PriceSegment[] };

export type PriceSegment = { name?: string; prices?: RoamingPrice[] };

/** The price is a text to show, with its unit. */
export type RoamingPrice = { description?: string; price?: string };
