import { VeltrumIcon } from '@/design-system/icons/ui/VeltrumIcon';
import { bothInPage, escapeText, page } from '../page';
import { type Person, people } from '../people';

/** What `about` says, in Norwegian. */
const inNorwegian: Record<string, string> = {
  nora: 'Familie med flere numre, SIM-kort og alle slags fakturaer',
  sander: 'Ung kontantkortkunde med saldo og ringevenner',
  amina: 'Ansatt der bedriften betaler, med fakturakontroll på to numre og private tillegg',
  henrik: 'Ansatt med ett nummer under fakturakontroll og skjulte priser',
  arne: 'Fiber og TV hjemme, trådløst bredbånd på hytta',
  ingrid: 'Sikkerhetspakke med all overvåking, varsler og gjeld',
  tuva: 'Sikkerhetspakke som er ny og ikke satt opp',
  mikkel: 'Ny kunde uten abonnement, flytter med seg et nummer',
  eivor:
    'Alle slags enheter: avtale som en forelder eier, klokke, forsikring som løper ut, eSIM som er slått av',
};

const logo = `<svg viewBox="0 0 32 32" aria-hidden="true"><path d="${VeltrumIcon()}"/></svg>`;
const heading = (nb: string, en: string) => `${logo}<h1>${bothInPage(nb, en)}</h1>`;

function describe({ id, name, about }: Person) {
  const initials = name.replace(/^(.).* (.)\S*$/, '$1$2');
  return `<span class="initials" aria-hidden="true">${escapeText(initials)}</span>
    <span><b>${escapeText(name)}</b><small>${bothInPage(inNorwegian[id] ?? about, about)}</small></span>`;
}

const refuse = `<button class="other" name="refuse">${bothInPage('Avbryt innloggingen', 'Cancel the login')}</button>`;

export const loginPage = () =>
  page(`${heading('Logg inn med Veltrum ID', 'Log in with Veltrum ID')}
<p class="quiet">${bothInPage('Velg hvem du vil være.', 'Choose who you want to be.')}</p>
<form method="post">
  ${people.map((person) => `<button class="person" name="person" value="${escapeText(person.id)}">${describe(person)}</button>`).join('')}
  ${refuse}
</form>`);

export const confirmPage = (person: Person) =>
  page(`${heading('Bekreft at det er deg', 'Confirm that it is you')}
<p class="quiet">${bothInPage(
    'Det du vil gjøre, krever et høyere sikkerhetsnivå. Her ville du brukt elektronisk ID; i den lokale utgaven holder det å bekrefte.',
    'What you want to do needs a higher security level. You would use your electronic ID here; in the local version it is enough to confirm.',
  )}</p>
<div class="card">${describe(person)}</div>
<form method="post">
  <button class="main" name="confirm" value="yes">${bothInPage('Bekreft', 'Confirm')}</button>
  ${refuse}
</form>`);

export const errorPage = () =>
  page(`${heading('Innloggingen kan ikke starte', 'The login can’t start')}
<p>${bothInPage('Appen som spør, er ikke kjent her.', 'The app that asks isn’t known here.')}</p>`);

export const accountPage = (person: Person | undefined, language?: string) =>
  page(
    person
      ? `${heading('Din Veltrum ID', 'Your Veltrum ID')}
<p class="quiet">${bothInPage('Du er logget inn i denne nettleseren.', 'You are logged in in this browser.')}</p>
<div class="card">${describe(person)}</div>
<form method="post"><button class="main">${bothInPage('Logg ut overalt', 'Log out everywhere')}</button></form>`
      : `${heading('Du er logget ut', 'You are logged out')}
<p>${bothInPage('Ingen økter er åpne i denne nettleseren.', 'No sessions are open in this browser.')}</p>`,
    { language },
  );
