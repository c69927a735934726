import { subDays } from 'date-fns';
import type { TindvoArticle } from '@/api-client/services/tindvo/types';
import { both, local } from '../people/build/text';

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

interface Draft {
  id: string;
  topic?: string;
  title: string;
  lead: string;
  body: string;
  daysAgo: number;
  hasPicture?: false;
}

const drafts: Draft[] = [
  {
    id: 'falsk-skatt',
    topic: both('E-postsvindel', 'E-mail scams'),
    title: both('Skattepenger du må «bekrefte»', 'A tax refund that you have to “confirm”'),
    lead: both(
      'E-poster om penger til gode leder til en falsk innlogging.',
      'E-mails about money owed to you lead to a false login.',
    ),
    body: both(
      paragraphs(
        'Skatteetaten ber deg aldri om kortnummeret.',
        `Les mer om <a href="${local('/web/svindel')}">hvordan du kjenner igjen svindel</a>.`,
      ),
      paragraphs(
        'The tax authority never asks for your card number.',
        `Read more about <a href="${local('/web/svindel')}">how to recognise a scam</a>.`,
      ),
    ),
    daysAgo: 0,
  },
  {
    id: 'falsk-pakke',
    topic: both('SMS-svindel', 'Text scams'),
    title: both('Falske meldinger om pakker', 'False messages about parcels'),
    lead: both(
      'Mange får nå en SMS om en pakke som ikke finnes.',
      'Many people now get a text about a parcel that doesn’t exist.',
    ),
    body: both(
      paragraphs(
        'Meldingen sier at pakken din er stoppet, og ber deg betale en liten sum.',
        'Ikke trykk på lenken. Sjekk heller i appen til transportøren.',
        '<strong>Har du oppgitt kortnummeret?</strong> Ring banken og sperr kortet.',
      ),
      paragraphs(
        'The message says that your parcel was stopped, and asks you to pay a small amount.',
        'Don’t tap the link. Look in the carrier’s own app instead.',
        '<strong>Did you give your card number?</strong> Call your bank and block the card.',
      ),
    ),
    daysAgo: 1,
  },
  {
    id: 'falsk-bank',
    topic: both('Telefonsvindel', 'Phone scams'),
    title: both('«Banken» ringer og vil ha koden din', 'The “bank” calls and wants your code'),
    lead: both(
      'Banken spør aldri om BankID-koden på telefon.',
      'Your bank never asks for your BankID code on the phone.',
    ),
    body: both(
      paragraphs(
        'Svindlere later som de ringer fra banken, og nummeret kan se riktig ut.',
        'Legg på, og ring banken på nummeret du finner selv.',
      ),
      paragraphs(
        'Fraudsters pretend to call from your bank, and the number may look right.',
        'Hang up, and call your bank on a number that you find yourself.',
      ),
    ),
    daysAgo: 6,
  },
  {
    id: 'lekkasje',
    topic: both('Datalekkasje', 'Data breach'),
    title: both('Passord på avveie fra en nettbutikk', 'Passwords leaked from a web shop'),
    lead: both(
      'Bruker du samme passord flere steder, må du bytte det nå.',
      'If you use one password in several places, change it now.',
    ),
    body: both(
      paragraphs(
        'En norsk nettbutikk har mistet e-postadresser og passord.',
        'Bytt passord der du har brukt det samme, og slå på totrinnsinnlogging.',
      ),
      paragraphs(
        'A Norwegian web shop has lost e-mail addresses and passwords.',
        'Change your password wherever you used the same, and turn on two-step login.',
      ),
    ),
    daysAgo: 13,
  },
  {
    id: 'falsk-utleie',
    topic: both('Annonsesvindel', 'Advertising scams'),
    title: both('Hytta som ikke finnes', 'The cabin that doesn’t exist'),
    lead: both(
      'Betal aldri depositum før du har sett stedet.',
      'Never pay a deposit before you have seen the place.',
    ),
    body: both(
      paragraphs('Annonsene har fine bilder og lave priser, og utleieren har alltid dårlig tid.'),
      paragraphs('The advertisements have nice pictures and low prices, and the owner is always in a hurry.'),
    ),
    daysAgo: 27,
  },
  {
    id: 'rolig-sommer',
    title: both('Færre forsøk i sommer', 'Fewer attempts this summer'),
    lead: both('Svindlere tar også ferie.', 'Fraudsters go on holiday, too.'),
    body: both(
      paragraphs('Vi stoppet færre svindelforsøk enn i fjor. Vær på vakt likevel.'),
      paragraphs('We stopped fewer scams than last year. Stay alert all the same.'),
    ),
    daysAgo: 61,
    hasPicture: false,
  },
];

/** Scams and breaches that are going on, newest first. */
export const articles: TindvoArticle[] = drafts.map(
  ({ id, topic, title, lead, body, daysAgo, hasPicture = true }) => ({
    id,
    title,
    leadText: lead,
    body,
    ...(hasPicture && { mainImage: local(`/images/articles/${id}.png`) }),
    publishDate: subDays(new Date(), daysAgo),
    articleTags: topic ? [topic] : [],
  }),
);
