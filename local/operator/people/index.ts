import { amina } from './amina';
import { arne } from './arne';
import { eivor } from './eivor';
import { gudrun } from './gudrun';
import { henrik } from './henrik';
import { ingrid } from './ingrid';
import { mikkel } from './mikkel';
import { nora } from './nora';
import type { Person } from './Person';
import { ragnhild } from './ragnhild';
import { sander } from './sander';
import { solveig } from './solveig';
import { tuva } from './tuva';
import { vidar } from './vidar';

export type { Person };

/** In the order that the login page and `npm start` list them. */
export const people: Person[] = [
  nora,
  sander,
  amina,
  henrik,
  arne,
  ingrid,
  tuva,
  mikkel,
  solveig,
  gudrun,
  vidar,
  eivor,
  ragnhild,
];

/** By id or by number in the customer register. */
export const findPerson = (id: string | undefined) =>
  people.find((person) => person.id === id || person.belmoid === id);
