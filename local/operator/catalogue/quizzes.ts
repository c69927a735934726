import type { Quiz } from '@/api-client/services/radiroduz-quiz/types';
import { both } from '../people/build/text';

type Question = [question: string, right: string, ...wrong: string[]];

/** The right answer is written first here, but its place among the options changes with each question. */
const makeQuiz = (quizId: string, questions: Question[]): Quiz => ({
  quizId,
  challenges: questions.map(([question, ...answers], at) => ({
    challengeId: `${quizId}-${at + 1}`,
    question,
    options: answers
      .map((answer, index) => ({
        optionId: `${quizId}-${at + 1}-${index + 1}`,
        answer,
        correct: index === 0,
      }))
      .sort((a, b) => ((Number(a.optionId.at(-1)) + at) % 3) - ((Number(b.optionId.at(-1)) + at) % 3)),
  })),
});

/** The last one is the current one. */
export const quizzes: Quiz[] = [
  makeQuiz('passwords', [
    [
      both('Hva er et godt passord?', 'What makes a good password?'),
      both('Tre tilfeldige ord etter hverandre', 'Three random words in a row'),
      both('Navnet på hunden din', 'The name of your dog'),
      both('Det samme som alle andre steder', 'The same as everywhere else'),
    ],
    [
      both('Hvor oppbevarer du passord?', 'Where do you keep passwords?'),
      both('I en passordbehandler', 'In a password manager'),
      both('På en lapp ved skjermen', 'On a note by the screen'),
      both('I en e-post til deg selv', 'In an e-mail to yourself'),
    ],
    [
      both(
        'Noen ber om engangskoden din på telefon. Hva gjør du?',
        'Someone on the phone asks for your one-time code. What do you do?',
      ),
      both('Legger på', 'Hang up'),
      both('Leser den opp sakte', 'Read it out slowly'),
      both('Sender den på SMS i stedet', 'Text it instead'),
    ],
  ]),
  makeQuiz('parcels', [
    [
      both(
        'Du får en SMS om en pakke du ikke venter. Hva gjør du?',
        'You get a text about a parcel you don’t expect. What do you do?',
      ),
      both('Åpner appen til transportøren selv', 'Open the carrier’s own app'),
      both('Trykker på lenken', 'Tap the link'),
      both('Svarer med adressen din', 'Answer with your address'),
    ],
    [
      both('Hvilken adresse er trygg?', 'Which address is safe?'),
      'veltrum.example/pakke',
      'veltrum-pakke.betaling.example',
      'pakke.veltrum.example.xyz.example',
    ],
    [
      both('Du har gitt fra deg kortnummeret. Hva nå?', 'You gave away your card number. What now?'),
      both('Ringer banken og sperrer kortet', 'Call the bank and block the card'),
      both('Venter og ser', 'Wait and see'),
      both('Sletter meldingen', 'Delete the message'),
    ],
  ]),
];
