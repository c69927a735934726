import { useState } from 'react';
import { type PhoneEvent, sendPhoneEvent } from '@/platform/simulated-phone/phoneEvents';
import { Choice, Field, Panel } from './controls';
import { pushSamples } from './pushSamples';

const links = [
  'inbox',
  'faktura',
  'security',
  'shop',
  'order-subscription',
  'verify-contact-info',
  'mine-tilbud',
];
const testConfigLink = (config: object) => `dozezizuvar://testconfig/${btoa(JSON.stringify(config))}`;
/** Ways into the developer mode. */
const testConfigs = {
  'Developer mode with a second environment': testConfigLink({
    devMode: true,
    backends: [
      {
        id: 'local',
        name: 'Copy of prod',
        apiHost: `${location.origin}/api`,
        loginType: 'veltrumIdPlusTest',
      },
    ],
  }),
  'Feature flags only': testConfigLink({
    backends: [],
    featureFlagOnlyDevMode: true,
    featureFlags: ['featureFlagLirvoQuiz'],
  }),
};
const firstSample = 'Invoice is ready';
const toText = (sample: string) => JSON.stringify(pushSamples[sample], null, 2);

type Moment = Extract<PhoneEvent, { type: 'push' }>['appState'];

/** What reaches the phone from outside: push messages and links. */
export function EventsPanel() {
  const [sample, setSample] = useState(firstSample);
  const [message, setMessage] = useState(() => toText(firstSample));
  const [appState, setAppState] = useState<Moment>('open');
  const [problem, setProblem] = useState('');
  const [link, setLink] = useState('dozezizuvar://inbox');

  function sendMessage() {
    try {
      const fields = { messageId: crypto.randomUUID(), sentTime: Date.now(), ...JSON.parse(message) };
      sendPhoneEvent({ type: 'push', message: fields, appState });
      setProblem('');
    } catch (error) {
      setProblem(String(error));
    }
  }

  return (
    <Panel title="From outside">
      <Choice
        label="Push message"
        value={sample}
        options={Object.keys(pushSamples).map((name) => [name, name])}
        onChange={(name) => {
          setSample(name);
          setMessage(toText(name));
        }}
      />
      <details>
        <summary>Its JSON</summary>
        <textarea
          aria-label="Push message as JSON"
          rows={9}
          spellCheck={false}
          value={message}
          onChange={({ target }) => setMessage(target.value)}
        />
      </details>
      <Choice
        label="It arrives while"
        value={appState}
        options={[
          ['open', 'the app is open'],
          ['background', 'the app is in the background'],
          ['closed', 'the app is closed'],
        ]}
        onChange={setAppState}
      />
      {problem && <p role="alert">{problem}</p>}
      <button type="button" onClick={sendMessage}>
        Send message
      </button>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          sendPhoneEvent({ type: 'link', url: link });
        }}
      >
        <Field label="Link">
          <input list="links" value={link} onChange={({ target }) => setLink(target.value)} />
        </Field>
        <datalist id="links">
          {links.map((path) => (
            <option key={path} value={`dozezizuvar://${path}`} />
          ))}
          {Object.entries(testConfigs).map(([name, address]) => (
            <option key={name} value={address} label={name} />
          ))}
        </datalist>
        <button type="submit">Open link</button>
      </form>
    </Panel>
  );
}
