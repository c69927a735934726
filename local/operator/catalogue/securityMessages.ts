import { both } from '../people/build/text';

/** Monthly messages to employees that make them wary of fraud, newest first. */
export const securityMessages = [
  {
    title: both('Falske fakturaer i innboksen', 'False invoices in the inbox'),
    body: both(
      'Sjekk kontonummeret før du betaler, og ring avsenderen på et nummer du kjenner.',
      'Check the account number before you pay, and call the sender on a number you know.',
    ),
  },
  {
    title: both('Når sjefen ber om gavekort', 'When the boss asks for gift cards'),
    body: both(
      'Hastverk og hemmelighold er tegn på svindel. Spør sjefen ansikt til ansikt.',
      'Hurry and secrecy are signs of fraud. Ask the boss face to face.',
    ),
  },
  {
    title: both('Sterke passord uten slit', 'Strong passwords without the toil'),
    body: both(
      'La et passordhvelv huske dem, og bruk aldri det samme passordet to steder.',
      'Let a password vault remember them, and never use one password in two places.',
    ),
  },
  {
    title: both('Pakken du aldri bestilte', 'The parcel you never ordered'),
    body: both(
      'Gå til transportørens nettside selv i stedet for å trykke på lenken.',
      "Go to the carrier's web site yourself rather than tap the link.",
    ),
  },
  {
    title: both('Trygg på hotellets nett', 'Safe on the hotel network'),
    body: both(
      'Del heller nett fra mobilen, eller slå på VPN før du logger inn.',
      'Share the connection of your phone instead, or turn on VPN before you log in.',
    ),
  },
  {
    title: both('QR-koder på parkeringsautomaten', 'QR codes on the parking meter'),
    body: both(
      'Svindlere limer sine egne koder over de ekte. Bruk appen.',
      'Fraudsters glue their own codes over the real ones. Use the app.',
    ),
  },
  {
    title: both('Oppdater før du utsetter', 'Update before you put it off'),
    body: both(
      'De fleste angrep bruker hull som er tettet for lengst.',
      'Most attacks use holes that were mended long ago.',
    ),
  },
  {
    title: both('Stemmen kan være laget', 'The voice may be made up'),
    body: both(
      'Avtal et kodeord med dem du ordner pengesaker sammen med.',
      'Agree on a password with those you handle money with.',
    ),
  },
  {
    title: both('Hvem ser skjermen din?', 'Who sees your screen?'),
    body: both(
      'Lås maskinen når du reiser deg, også på toget.',
      'Lock the machine when you get up, on the train as well.',
    ),
  },
  {
    title: both('Minnepinnen på gulvet', 'The memory stick on the floor'),
    body: both(
      'Gi den til IT-avdelingen, og sett den aldri i din egen maskin.',
      'Hand it to the IT department, and never put it in your own machine.',
    ),
  },
  {
    title: both('To trinn er bedre enn ett', 'Two steps are better than one'),
    body: both(
      'Med totrinnspålogging er et lekket passord lite verdt.',
      'With two-step login a leaked password is worth little.',
    ),
  },
  {
    title: both('Velkommen til trygg jobbhverdag', 'Welcome to a safe working day'),
    body: both(
      'Hver måned får du et kort råd og noen spørsmål å bryne deg på.',
      'Every month you get a short piece of advice and some questions to try.',
    ),
  },
];
