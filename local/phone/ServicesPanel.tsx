import { useEffect, useState } from 'react';
import type { Fault } from '../operator/phones';
import { Choice, Field, Panel } from './controls';
import { changeFaults, type Faults, getFaults, getOperations, type Operation } from './operatorFaults';

const kinds: [string, string, Fault][] = [
  ['500', 'Fails', { status: 500 }],
  ['404', 'Finds nothing', { status: 404 }],
  ['403', 'Is forbidden', { status: 403 }],
  ['late', 'Answers after 5 s', { delay: 5000 }],
  ['noAnswer', 'Does not answer', { noAnswer: true }],
  ['lean', 'Leaves out what is empty', { isLean: true }],
  ['level', 'Asks for a stronger login', { status: 401, errorCode: 4012203, once: true }],
  ['renew', 'Asks for a new token', { status: 401, errorCode: 40105, once: true }],
];
const all = '*';

const describe = ({ status, errorCode, delay, noAnswer, isLean, once }: Fault) =>
  [
    noAnswer && 'no answer',
    isLean && 'without what is empty',
    status && `status ${status}`,
    errorCode && `code ${errorCode}`,
    delay && `after ${delay / 1000} s`,
    once && 'once',
  ]
    .filter(Boolean)
    .join(', ');

/** Makes operations of the service API fail, to show the app's error screens. */
export function ServicesPanel() {
  const [operations, setOperations] = useState<Operation[]>([]);
  const [faults, setFaults] = useState<Faults>({});
  const [name, setName] = useState('');
  const [kind, setKind] = useState('500');
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const show = (answer: Promise<Faults>) =>
    answer.then(
      (changed) => {
        setFaults(changed);
        setError('');
      },
      (reason) => setError(String(reason)),
    );
  useEffect(() => {
    Promise.all([getFaults(), getOperations()]).then(
      ([active, known]) => {
        setFaults(active);
        setOperations(known);
      },
      (reason) => setError(String(reason)),
    );
  }, []);

  const isFaulty = Object.keys(faults).length > 0;
  useEffect(() => {
    if (!isFaulty) return undefined;
    // A fault may end by itself after a request, and all end when the phone is reset.
    const timer = setInterval(() => getFaults().then(setFaults, (reason) => setError(String(reason))), 1000);
    return () => clearInterval(timer);
  }, [isFaulty]);

  const operation = name.trim() || all;
  const isKnown = operation === all || operations.some((known) => known.name === operation);
  const fault = kinds.find(([value]) => value === kind)?.[2] ?? {};

  return (
    <Panel title="Operator">
      <form
        onSubmit={(event) => {
          event.preventDefault();
          show(changeFaults({ [operation]: { ...fault, ...(code && { errorCode: Number(code) }) } }));
        }}
      >
        <Field label="Operation">
          <input
            list="operations"
            placeholder="All"
            value={name}
            onChange={({ target }) => setName(target.value)}
          />
        </Field>
        <datalist id="operations">
          {operations.map(({ name: value, about }) => (
            <option key={value} value={value}>
              {about}
            </option>
          ))}
        </datalist>
        <Choice
          label="What happens"
          value={kind}
          options={kinds.map(([value, text]) => [value, text])}
          onChange={(chosen) => {
            setKind(chosen);
            setCode('');
          }}
        />
        {fault.status && (
          <Field label="Error code">
            <input
              inputMode="numeric"
              placeholder={String(fault.errorCode ?? fault.status)}
              value={code}
              onChange={({ target }) => setCode(target.value.replace(/\D/g, ''))}
            />
          </Field>
        )}
        <button type="submit" disabled={!isKnown}>
          Let it happen
        </button>
      </form>
      {Object.entries(faults).map(([faulty, active]) => (
        <Field key={faulty} label={`${faulty === all ? 'All operations' : faulty}: ${describe(active)}`}>
          <button
            type="button"
            aria-label={`Mend ${faulty === all ? 'all operations' : faulty}`}
            onClick={() => show(changeFaults({ [faulty]: null }))}
          >
            Mend
          </button>
        </Field>
      ))}
      {error && <p role="alert">{error}</p>}
    </Panel>
  );
}
