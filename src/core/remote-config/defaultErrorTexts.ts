type Texts = { EN: string; NO?: string };
type Row = [codes: number[], resources: string[], EN: string, NO?: string];

/** Number of a service in the reference that ends a text, so that customer service can tell where it failed. */
const references: Record<string, number> = {
  default: 1,
  'mobile-app-config': 1,
  'mobile-data-roaming-cutoff': 2,
  'mobile-invoice': 3,
  'mobile-product': 4,
  'mobile-roaming-price': 5,
  'mobile-subscription': 6,
  'mobile-usage': 8,
  oauth: 9,
};

const tryLater = [
  'An error has occurred. Please wait a bit and try again.',
  'Det har oppstått en feil. Vent litt, og prøv på nytt.',
] as const;
const logInAgain = [
  'Something went wrong. Please log out and log in again.',
  'Noe gikk galt. Logg ut og inn igjen.',
] as const;
const askCustomerService = [
  'We could not do this. Please contact customer service.',
  'Vi fikk ikke gjort dette. Ta kontakt med kundeservice.',
] as const;
const heavyTraffic = [
  'We are experiencing heavy traffic. Please try again a bit later!',
  'Vi opplever for tiden stor trafikk. Prøv igjen litt senere!',
] as const;
const systemError = [
  'A system error has occurred. Please try again later.',
  'Det har oppstått en systemfeil. Prøv igjen senere.',
] as const;

const cutoff = 'mobile-data-roaming-cutoff';
const invoice = 'mobile-invoice';
const product = 'mobile-product';
const subscription = 'mobile-subscription';
const usage = 'mobile-usage';

/** Rows whose texts end with the reference of service and error code. */
const referenced: Row[] = [
  [[1], ['mobile-app-config', cutoff, invoice, product], ...tryLater],
  [
    [1],
    ['mobile-roaming-price'],
    'Sorry, we could not find information on prices for the selected country.',
    'Beklager, vi finner ikke prisinformasjon for valgt land.',
  ],
  [
    [1],
    [subscription],
    "Your company's agreement hides price information.",
    'Avtalen til bedriften din skjuler prisinformasjon.',
  ],
  [[1], [usage], ...logInAgain],
  [[2], ['default'], ...tryLater],
  [[3], ['mobile-app-config', cutoff, invoice, product], ...tryLater],
  [[3], [subscription], ...logInAgain],
  [
    [3],
    [usage],
    "We can't show the usage because the subscription lacks the owner's date of birth.",
    'Vi kan ikke vise forbruket fordi abonnementet mangler eierens fødselsdato.',
  ],
  [[4], ['default', product], ...tryLater],
  [[5], ['mobile-app-config', invoice, product], ...tryLater],
  [[5], [usage], ...logInAgain],
  [[6, 7], [cutoff, invoice, product], ...tryLater],
  [[8, 9, 10, 11], [invoice, product], ...tryLater],
  [
    [9],
    [subscription],
    'An order is already in progress. Please wait until it is completed.',
    'En bestilling er allerede i gang. Vent til den er fullført.',
  ],
  [[12, 13, 14, 18, 99, 50001], [invoice], ...tryLater],
  [[15, 3001], [cutoff], ...tryLater],
  [[15, 16], [subscription], 'The SIM number is invalid.', 'SIM-nummeret er ugyldig.'],
  [[18], [subscription], 'The ICC-ID is invalid.', 'ICC-ID-en er ugyldig.'],
  [
    [18],
    [usage],
    'Only the user of the subscription can see the details.',
    'Bare brukeren av abonnementet kan se detaljene.',
  ],
  [
    [21],
    [subscription],
    "You don't own this subscription, so you can't change it.",
    'Du eier ikke dette abonnementet og kan derfor ikke endre det.',
  ],
  [
    [22],
    [subscription],
    "The subscription was changed recently and can't be changed now.",
    'Abonnementet ble nylig endret og kan ikke endres nå.',
  ],
  [
    [26, 27],
    [subscription],
    'This number is already tied to a subscription.',
    'Nummeret er allerede knyttet til et abonnement.',
  ],
  [
    [28],
    [subscription],
    "The SIM card can't be activated because it has a pending order.",
    'SIM-kortet kan ikke aktiveres fordi det har en bestilling som venter.',
  ],
  [
    [29],
    [subscription],
    "The SIM card can't be activated because it was recently used elsewhere.",
    'SIM-kortet kan ikke aktiveres fordi det nylig har vært i bruk et annet sted.',
  ],
  [
    [30],
    [subscription],
    "The SIM card is too old and can't be activated.",
    'SIM-kortet er for gammelt og kan ikke aktiveres.',
  ],
  [
    [31],
    [subscription],
    'The SIM card is in use in another subscription.',
    'SIM-kortet er i bruk i et annet abonnement.',
  ],
  [[32], [subscription], 'This type of SIM card is not supported.', 'Denne typen SIM-kort støttes ikke.'],
  [[33], [subscription], 'The SIM card is already activated.', 'SIM-kortet er allerede aktivert.'],
  [
    [34],
    [subscription],
    "The subscription can't be changed here. Please call customer service.",
    'Abonnementet kan ikke endres her. Ring kundeservice.',
  ],
  [
    [35],
    [subscription],
    'Your balance is too low for a new SIM card.',
    'Saldoen din er for lav for et nytt SIM-kort.',
  ],
  [[37], [subscription], 'Wrong PIN code.', 'Feil PIN-kode.'],
  [
    [39],
    [subscription],
    'This number is already being moved to Veltrum.',
    'Nummeret er allerede på vei over til Veltrum.',
  ],
  [
    [40],
    [subscription],
    'The order failed. Please check what you have entered.',
    'Bestillingen mislyktes. Sjekk opplysningene du har lagt inn.',
  ],
  [
    [48],
    [subscription],
    'There are no data packages for this destination.',
    'Det finnes ingen datapakker for dette reisemålet.',
  ],
  [[50], [subscription], 'The order has already been placed.', 'Bestillingen er allerede utført.'],
  [
    [61],
    [subscription],
    "The name of a SIM card can't contain special characters.",
    'Navnet på et SIM-kort kan ikke inneholde spesialtegn.',
  ],
  [[63], [subscription], 'Invalid phone number.', 'Ugyldig telefonnummer.'],
  [
    [66],
    [subscription],
    'Please update the app to order a new subscription.',
    'Oppdater appen for å bestille et nytt abonnement.',
  ],
  [[1002, 1102, 10000], ['oauth'], ...logInAgain],
  [[1101], ['oauth'], 'Invalid number and/or password.', 'Feil nummer og/eller passord.'],
  [[1103, 50003, 600010], ['default'], ...tryLater],
  [[1301], [usage], ...askCustomerService],
  [[3000], [product], ...tryLater],
  [[50000, 50001, 50002, 5002000], [usage], ...systemError],
];

const plain: Row[] = [
  [[54], [subscription], 'Provided ICCID is not issued by Veltrum'],
  [
    [40301],
    ['mobile-order'],
    'Something went wrong. Please log out and log in again.',
    'Noe gikk galt, vennligst prøv å logg ut og inn i appen på nytt.',
  ],
  [[42901], [cutoff, usage], ...heavyTraffic],
  [[42902], ['default'], ...heavyTraffic],
  [[50000, 503101], ['subscriptions'], ...systemError],
  [
    [400005],
    ['invites'],
    'You can only enter a mobile number (not fixed line) or an e-mail address.',
    'Du kan kun oppgi mobiltelefonnummer (ikke fasttelefon) og e-postadresser. ',
  ],
  [[400011], ['id-theft-administration'], ...askCustomerService],
  [
    [403001, 403002, 403003, 403004, 403005, 403006, 403007, 403008],
    ['invoices'],
    "This can't be done with the invoice now. Please contact customer service if you need help.",
    'Dette kan ikke gjøres med fakturaen nå. Ta kontakt med kundeservice hvis du trenger hjelp.',
  ],
  [[403003, 409001], ['family-bonus'], ...askCustomerService],
  [[404003], ['invoices'], 'We could not find the invoice.', 'Vi finner ikke fakturaen.'],
  [[409001], ['handsets'], ...tryLater],
  [
    [409001, 409002],
    [product],
    "The service can't be changed now. Please try again later.",
    'Tjenesten kan ikke endres nå. Prøv igjen senere.',
  ],
  [
    [409004],
    ['payment-vipps'],
    'The order was not completed. Your payment will be refunded.',
    'Bestillingen ble ikke fullført. Du får pengene tilbake.',
  ],
  [
    [409007],
    ['payment-vipps'],
    'The prepaid subscription you want to top up is not activated.',
    'Kontantkortet du vil fylle på, er ikke aktivert.',
  ],
  [
    [409008],
    ['payment-vipps'],
    'The prepaid subscription is deactivated. Please contact customer service.',
    'Kontantkortet er deaktivert. Ta kontakt med kundeservice.',
  ],
  [
    [410002],
    ['invites'],
    'The link is no longer valid, the invitation must be re-sent.',
    'Lenken er ikke lenger gyldig, invitasjonen må sendes på nytt.',
  ],
  [
    [500005],
    ['invites'],
    'You are already a member or owner of a family bonus agreement.',
    'Du er allerede eier eller medlem av en familiebonusavtale.',
  ],
];

/** User texts by error code, then by service. */
function errorTexts(): Record<string, Record<string, Texts>> {
  const map: Record<string, Record<string, Texts>> = {};
  const add = ([codes, resources, EN, NO]: Row, withReference: boolean) => {
    for (const code of codes) {
      map[code] ??= {};
      for (const resource of resources) {
        const reference = `${references[resource]}-${code}`;
        map[code][resource] = withReference
          ? { EN: `${EN} (Error code ${reference})`, NO: `${NO} (Feilkode ${reference})` }
          : { EN, ...(NO && { NO }) };
      }
    }
  };
  for (const row of referenced) add(row, true);
  for (const row of plain) add(row, false);
  return map;
}

type PaymentRow = [code: string, en: string, nb: string];
const paymentErrors: PaymentRow[] = [
  ['01', 'The payment could not be carried out', 'Betalingen kunne ikke gjennomføres'],
  ['41', 'The card is reported lost', 'Kortet er meldt tapt'],
  ['42', 'The card is reported stolen', 'Kortet er meldt stjålet'],
  ['43', 'The card is blocked', 'Kortet er sperret'],
  ['44', 'The card has expired', 'Kortet er utløpt'],
  ['45', 'There is not enough money in the account', 'Det er ikke nok penger på kontoen'],
  ['51', 'The payment could not be canceled', 'Betalingen kunne ikke kanselleres'],
  ['52', 'The payment is already canceled', 'Betalingen er allerede kansellert'],
  ['53', 'The payment is already completed', 'Betalingen er allerede fullført'],
  ['81', 'User not registered with Vipps', 'Bruker er ikke registrert med Vipps'],
  ['82', 'The Vipps app must be updated', 'Vipps-appen må oppdateres'],
  ['92', 'Vipps could not carry out the payment', 'Vipps kunne ikke gjennomføre betalingen'],
  ['94', 'Vipps is not available right now', 'Vipps er ikke tilgjengelig akkurat nå'],
  ['200', 'The order could not be completed', 'Bestillingen kunne ikke fullføres'],
  ['201', 'We could not find the order', 'Vi finner ikke bestillingen'],
  ['202', 'The order has expired', 'Bestillingen er utløpt'],
  ['203', 'The order is canceled', 'Bestillingen er kansellert'],
  ['204', 'The order is already paid', 'Bestillingen er allerede betalt'],
  ['205', 'The price has changed', 'Prisen er endret'],
  ['206', 'Another order is in progress', 'En annen bestilling pågår'],
  ['207', 'The product can no longer be ordered', 'Produktet kan ikke lenger bestilles'],
  ['208', 'The subscription can not be topped up', 'Abonnementet kan ikke fylles på'],
  ['209', 'The balance would become too high', 'Saldoen ville blitt for høy'],
];
const paymentTexts = (column: 1 | 2) => paymentErrors.map((row) => `${row[0]}: ${row[column]}`).join(',,');

export const defaultErrorTexts = {
  apiErrorMessages: JSON.stringify(errorTexts()),
  vippsErrorMessages_en: paymentTexts(1),
  vippsErrorMessages_nb: paymentTexts(2),
};
