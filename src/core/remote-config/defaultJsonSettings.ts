import { settings } from '@/platform/settings';

const image = (path: string) => settings.images + path;
const densities = (path: string) => ({
  '1X': image(`${path}_1X.png`),
  '2X': image(`${path}_2X.png`),
  '3X': image(`${path}_3X.png`),
});

type SecurityProduct = Record<string, string | number>;
const securityProduct = (productId: number, facts: SecurityProduct): SecurityProduct => ({
  productId,
  showAsActiveWhen: 'IN_INVENTORY',
  showAsRecommended: 'NEVER',
  linkTo: 'PRODUCT_DETAILS',
  ...facts,
});
const tavrel = (productId: number, name: string) =>
  securityProduct(productId, {
    linkTo: 'DEEPLINK',
    deeplink: 'dozezizuvar://security/aktiver-tavrel',
    iconUrl: image('/products/tavrel.png'),
    _productName: name,
  });

const securityProducts = [
  securityProduct(54976, { iconUrl: image('/products/quelta.png'), _productName: 'Quelta' }),
  ...[76969, 52793].map((id) => securityProduct(id, { iconUrl: image('/products/security.png') })),
  ...[76001, 13499].map((id) => securityProduct(id, { iconUrl: '', _productName: 'ysmer' })),
  ...[52426, 52433, 52458, 21553, 21554, 19063, 19065].map((id) =>
    securityProduct(id, { showAsRecommended: 'IS_ORDERABLE', iconUrl: '', _productName: 'kaltor' }),
  ),
  securityProduct(76963, { iconUrl: image('/products/tavrel.png'), _productName: 'Tavrel' }),
  tavrel(76962, 'Tavrel (NuvelSurf Consumer)'),
  tavrel(56096, 'Tavrel+ Ulmeno'),
  tavrel(54288, 'Ingen Tavrel'),
  tavrel(54265, 'Tavrel+ (Tavrel Pluss consumer)'),
  securityProduct(54982, { showAsRecommended: 'IS_ORDERABLE', _productName: 'nuvelzonebasis' }),
];

const includedFeatures = [
  ['Ysmer', 'Drofta'],
  ['Fri bruk i EU/EØS', 'Free usage in EU/EEC'],
  ['Ingen bindingstid', 'No binding'],
  ['Data rollover', 'Data rollover'],
].map(([norwegian, english]) => ({ name: { norwegian, english } }));
const family = (name: string, backgroundColor: string, foreColor: string) => ({
  name,
  backgroundColor,
  foreColor,
  font: 'Veltrum light',
  ...(name !== 'DEFAULT' && { includedFeatures }),
});

const themeColors = [
  '0x0B2A4A',
  '0x1F5FBF',
  '0x0E7C66',
  '0x5B2A86',
  '0xB3261E',
  '0x8A5A00',
  '0x37474F',
  '0x212121',
];
const themes = themeColors.flatMap((startColor, row) =>
  themeColors
    .filter((endColor) => endColor !== startColor)
    .slice(0, 6)
    .map((endColor, column) => ({
      id: String(row * 6 + column + 1),
      type: 'LARGE',
      bodyTextColor: '0xFFFFFF',
      background: { startColor, endColor },
      font: 'Veltrum light',
    })),
);

const json = (value: unknown) => JSON.stringify(value);

export const defaultJsonSettings = {
  securityProducts: json({ products: securityProducts }),
  nuvelChildProductsByType: json({
    LUKAMO: [78581, 78579],
    VPN: [78580],
    ZORURIR: [78578],
    DOSSMAR: [78585],
  }),
  TuvraPricePlanIds: json({ JORVO_CLASSIC: 113, JORVO_AND_STREAMING: 112 }),
  ContactInfoInsuranceCompanyHELP: json({
    phoneNumber: Number(settings.fraudInsurerPhone),
    email: settings.fraudInsurerEmail,
    url: settings.partners.fraudInsurer,
  }),
  geoGraphics: json({
    flags: densities('/flags/[country_code]'),
    countryIllustrations: densities('/countries/[country_code]'),
    continentIllustrations: Object.fromEntries(
      ['Europe', 'Africa', 'Asia', 'America', 'Oceania', 'Satellite'].map((name) => [
        name.toLowerCase(),
        densities(`/continents/Continent_${name}`),
      ]),
    ),
  }),
  greetingDayTimes: json([
    { partOfDay: 'MORNING', start: '03:00', end: '09:59' },
    { partOfDay: 'DAY', start: '10:00', end: '13:59' },
    { partOfDay: 'EVENING', start: '14:00', end: '16:59' },
    { partOfDay: 'NIGHT', start: '17:00', end: '02:59' },
  ]),
  subscriptionFamiliesProperties: json([
    family('U11', 'FFD54F', '212121'),
    family('U18', 'FF8A65', '212121'),
    family('Skedra', '4DB6AC', '212121'),
    family('Medium', '64B5F6', '212121'),
    family('Hesko', '7986CB', 'FFFFFF'),
    family('Nye Dazo', '1F5FBF', 'FFFFFF'),
    family('DEFAULT', 'FFFFFF', '000000'),
  ]),
  themes: json(themes),
};
