/** @jest-environment node */
import { hasBody } from '@/api-client/scheme/requestFunction';
import { services } from './api/on';
import { allOperations, type OperationName } from './api/operations';
import { people } from './people';
import type { PersonData } from './people/PersonData';
import { samples } from './samples';
import { operatorForTests } from './testOperator';

const operator = operatorForTests();

const numberNames = ['endUserId', 'msisdn'];

function requestsFor(name: OperationName, customer: PersonData): object[] {
  const sample: ((customer: PersonData) => object[]) | undefined = samples[name];
  if (sample) return sample(customer);
  const { pathNames } = allOperations[name];
  const [first, ...others] = pathNames;
  if (hasBody(allOperations[name]) || others.length || (first && !numberNames.includes(first)))
    throw new Error(`${name} needs a request in local/operator/samples/`);
  if (!first) return [{}];
  return customer.lines.map(({ subscription }) => ({ params: { [first]: `tel:${subscription.msisdn}` } }));
}

/** Signs of missing values, which the types don't catch. */
const holes = /undefined|NaN|Invalid|\[object|null|""|[\uE000-\uE003]/;

test.each(people)(
  'every operation answers $name',
  async (person) => {
    const failures: string[] = [];
    const reader = await operator.logIn(person);
    for (const name of services.keys() as Iterable<OperationName>) {
      for (const request of requestsFor(name, person.makeData())) {
        // What a write changes must not reach the next request.
        const { send } = allOperations[name].method === 'GET' ? reader : await operator.logIn(person);
        const { status, text } = await send(name, request);
        // A voicemail without a PIN has an empty one.
        const hole = holes.exec(text.replace('"pinCode":""', ''));
        if (status >= 300) failures.push(`${name}: ${text}`);
        else if (hole)
          failures.push(
            `${name}: "${hole[0]}" in …${text.slice(Math.max(hole.index - 80, 0), hole.index + 20)}`,
          );
      }
    }
    expect(failures).toEqual([]);
  },
  30_000,
);
