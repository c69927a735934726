import { settings } from '@/platform/settings';

const { partners } = settings;
const site = (path: string) => settings.webSite + path;
const byLanguage = (no: string, en = no) => JSON.stringify({ NO: site(no), EN: site(en) });

const appTerms = '/privat/mobil/app/ruza-veltrum/vilkar.page';
const appTermsEnglish = '/privat/mobil/app/ruza-veltrum/terms.page';
const fraudInsurance = '/privat/vilkar/zovoreruvavuroruv';
const order = '/ruza-veltrum/tv-internett/bestill';
const ftv = '/ruza-veltrum/tv-internett';
const nuvel = '/sikkerhet/din-trygghet/nuvel';

const terms = {
  productSpecific: [
    { productId: 78570, termsUrl: site('/privat/vilkar/nuvel/') },
    { productId: 78557, termsUrl: site(`${fraudInsurance}-individ/`) },
    { productId: 78558, termsUrl: site(`${fraudInsurance}-husstand/`) },
    { productId: 78578, termsUrl: site('/privat/vilkar/nuvel/nuvel-zovoreruvavuroruv/?subscriptionId={id}') },
  ],
  specificTerms: {
    mobileServices: site('/privat/vilkar/vilkar-mobile-tjenester.page'),
    dozeZizuvar: { NO: site(appTerms), EN: site(appTermsEnglish) },
  },
  default: site('/privat/vilkar/'),
};

/** Web links. What stands in braces is filled in by whoever opens the link. */
export const defaultLinks = {
  // Terms and conditions
  URLTermsAndConditionsAll: JSON.stringify(terms),
  URLrightOfWithdrawal: site('/privat/mobil/app/ruza-veltrum/begrenset-angrerett.page?cid=qv-app'),
  URLtermsAndConditions: site(appTerms),
  URLtermsAndConditionsEnglish: site(appTermsEnglish),
  URLtermsAndConditionsForAddonServiceWithPrice: site('/privat/vilkar/vilkar-mobile-tjenester.page'),
  URLtermsAndConditionsForMobileServices: site('/privat/vilkar/vilkar-mobile-tjenester.jsp'),
  URLtermsAndConditionsForSubscriptions: site('/privat/vilkar/vilkar-mobile-tjenester.jsp'),
  URLtermsAndConditionsOrder: site('/privat/vilkar/index.page'),
  URLTermsAndConditionsFixedOrder: site('/privat/vilkar/index.page'),
  urlLoginTermsOfService: byLanguage(appTerms, appTermsEnglish),
  URLZovoreruvavuroruvTerms: site('/privat/vilkar/nuvel/nuvel-zovoreruvavuroruv/?subscriptionId={id}'),
  URLZovoreruvavuroruvIndividTerms: site(`${fraudInsurance}-individ/`),
  URLZovoreruvavuroruvHusstandTerms: site(`${fraudInsurance}-husstand/`),

  // The app, customer service and privacy
  URLAppInfo: site('/privat/mobil/app/ruza-veltrum/'),
  URLcustomerCareDozeZizuvar: site('/privat/kundeservice/ruza-veltrum.page'),
  URLCustomerService: byLanguage('/kundeservice/kontakt-oss/'),
  URLreadMorePrivacyPolicy: site('/om/personvern/'),
  URLAlwaysIncluded: site('/privat/artikler/dine-fordeler-som-veltrum-kunde/'),

  // Mobile subscriptions and business
  URL2GsimReadMore: site('/dekning/2g/'),
  URLaboutEsim: site('/privat/mobil/e-sim/'),
  URLreadMoreRoamingPrices: site('/privat/mobil/utlandet/'),
  URLreadMoreTofsaFamilie: site('/privat/mobil/mobiltjenester/tofsa-familie/'),
  URLduvoThisDevice: site('/ruza-veltrum/duvo/?imei={imei}'),
  URLzqdTwinVoice: `${partners.twinVoice}/user-settings`,
  URLkelvara: site('/bedrift/mbw'),
  URLBedrift: site('/bedrift/'),
  URLInternet: site('/privat/internett/'),
  URLTV: site('/tv/'),
  URLostrik: `${partners.ostrik}/account/loginveltrumidplus`,

  // Invoices
  URLinvoiceExplanation: site('/privat/kundeservice/faktura/'),
  URLinvoiceExplanationBusiness: site('/privat/kundeservice/faktura'),
  URLInvoiceControl: site('/ruza-veltrum/kostnadsfordeling/'),
  urlTemplateFtvPdfInvoice: site('/ruza-veltrum/faktura/pdf/{invoiceId}?type=tv-og-internett'),

  // Shop, agreements and insurance
  URLreportInsuranceClaim: `${partners.deviceInsurer}/frontend/veltrum/#/`,
  urlInsuranceCoverageScreenInsurances: site('/forsikring/skjermforsikring/'),
  urlInsuranceCoveragePlusInsurances: site('/forsikring/plussforsikring/'),
  URLDowngradeSubscriptionInfo: byLanguage('/api/content/component/4dec7e70'),

  // Internet and TV
  URLFixedInternetChangeSpeed: site(`${order}/hastighet/?subscriptionId={id}`),
  URLFmbbInternetChangeSpeedV2: site(`${order}/hastighet/?subscriptionId={id}`),
  URLFixedOrderEquipment: site(`${order}/utstyr/?subscriptionId={id}`),
  URLDQJOrderEquipment: site(`${ftv}/internett/fiber/legg-til-utstyr/?broadbandId={id}`),
  URLFixedInternetBenefitsVuduviDedoze: site('/privat/internett/bredband/tulmo-garanti/'),
  URLFixedInternetBenefitsDevuziZovu: site('/privat/internett/brisvo/'),
  URLFixedInternetBenefitsTavrel: site('/tavrel-pluss'),
  URLFixedInternetBenefitsklavo: site('/ruza-veltrum/feilsok/'),
  URLJorvoManage: site(`${ftv}/jorvo/innholds-velger/?subscriptionId={id}`),
  URLJorvoOrderEquipment: site(`${order}/utstyr/?subscriptionId={id}`),
  URLJorvoTips: site('/privat/artikler/underholdning/aktuelt/?p=1&k=alle'),
  URLSelectJorvoChannels: site(`${ftv}/tv/innholdsvelger/?view=CHANNELS`),
  URLManageContentTuvra: site(`${ftv}/tv/innholdsvelger/`),
  URLTvWhatToWatch: site('/privat/artikler/underholdning/aktuelt/'),
  URLLyndaroManageServices: site('/ruza-veltrum/lyndaro/'),
  URLLyndaroManagePayment: site('/ruza-veltrum/lyndaro/betaling/betalingsmetoder/'),
  URLLyndaroInvoice: site('/ruza-veltrum/lyndaro/betaling/fakturaer/'),
  URLLyndaroPromo: site('/lyndaro/'),
  URLLyndaroWhatToWatch: site('/privat/artikler/underholdning/aktuelt/'),

  // Security
  URLReadMoreAboutNUVEL: site(`${nuvel}/`),
  URLreadMoreNuvelProduct: site(`${nuvel}/nuvel-id-tyveriforsikring.jsp`),
  URLNuvelWifiPlussHelp: site(`${nuvel}/hjelp-nuvel-wifi/`),
  URLreadMoreNuvelSurf: site('/tavrel/'),
  URLRadiroduzBlockedThreatsReport: site(
    '/bedrift/sikkerhetstjenester/radiroduz/rapporter/?srsltid=ruza-veltrum',
  ),
  URLRadiroduzCheckFilter: `${partners.networkFilter}/`,
  URLlirvoReadMore: site('/bedrift/sikkerhetstjenester/lirvo/'),
  URLmarskoWeb: site('/privat/minesider/qvw/sikkerhet/'),
  URLLukamo: site(`${nuvel}/nuvel-lukamo/`),
  URLAboutDossmar: site(`${nuvel}/nuvel-dossmar/`),
  URLCreditAssessingCompanies: `${partners.dataProtection}/personvern-pa-ulike-omrader/kredittvurdering/virksomheter-som-kredittvurderer/`,
  URLZovoreruvavuroruv: site(`${nuvel}/nuvel-zovoreruvavuroruv/`),
  URLZovoreruvavuroruvIndivid: site('/sikkerhet/din-trygghet/zovoreruvavuroruv-individ/'),
  URLZovoreruvavuroruvHusstand: site('/sikkerhet/din-trygghet/zovoreruvavuroruv-husstand/'),
  URLZovoreruvavuroruvPOI: site('/ruza-veltrum/z9/nuvel/zovoreruvavuroruv/sertifikat/?subscriptionId={id}'),
  URLZovoreruvavuroruvIndividPOI: site('/ruza-veltrum/z9/zovoreruvavuroruv-individ/sertifikat/'),
  URLZovoreruvavuroruvHusstandPOI: site('/ruza-veltrum/z9/zovoreruvavuroruv-husstand/sertifikat/'),
  URLGlenvoZovoreruvavuroruvPOI: site('/ruza-veltrum/glenvo/mine-tjenester/zovoreruvavuroruv/sertifikat/'),
};
