import { useEffect, useState } from 'react';
import type { RecordedCall, recorder } from '@/platform/recorder';
import { Panel } from './controls';

const shown = 40;

/** Calls to outside services that have no account here. The app keeps them in its own window. */
function readCalls(): readonly RecordedCall[] {
  const app = frames[0] as (Window & { recorder?: typeof recorder }) | undefined;
  return app?.recorder?.get() ?? [];
}

export function RecordPanel() {
  const [calls, setCalls] = useState<readonly RecordedCall[]>([]);
  useEffect(() => {
    const timer = setInterval(() => setCalls(readCalls()), 1000);
    return () => clearInterval(timer);
  }, []);
  const latest = calls.map((call, index) => ({ ...call, index })).slice(-shown);
  return (
    <Panel title="Told to outside services">
      <details>
        <summary>{calls.length} calls, the latest first</summary>
        <ol>
          {latest.reverse().map(({ index, service, operation, values }) => (
            <li key={index}>
              <b>{service}</b> {operation} {values.map((value) => JSON.stringify(value)).join(', ')}
            </li>
          ))}
        </ol>
      </details>
    </Panel>
  );
}
