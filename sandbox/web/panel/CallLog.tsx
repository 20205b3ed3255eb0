import { useState } from 'react';
import type { HostCall } from '../../host/readCalls';

const MOST_SHOWN = 200;

/** Made for every request, root or event, these would drown the rest. */
const ROUTINE = new Set([
  'sales.location',
  'state.sync',
  'state.setNotifyHandler',
  'EventBusModule.setFireCallback',
]);

interface Props {
  calls: HostCall[];
}

export function CallLog({ calls }: Props) {
  const [withRoutine, setWithRoutine] = useState(false);
  const shown = calls
    .map(({ module, method, args }, index) => ({ index, name: `${module}.${method}`, args }))
    .filter(({ name }) => withRoutine || !ROUTINE.has(name))
    .slice(-MOST_SHOWN)
    .reverse();

  return (
    <>
      <h2>
        Host calls
        <label>
          <input
            type="checkbox"
            checked={withRoutine}
            onChange={({ target }) => setWithRoutine(target.checked)}
          />
          routine ones too
        </label>
      </h2>
      <ol className="log scrolls" aria-label="Host calls">
        {shown.map(({ index, name, args }) => (
          <li key={index}>
            <b>{name}</b>
            <code>{args.flatMap((arg) => JSON.stringify(arg) ?? []).join(', ')}</code>
          </li>
        ))}
      </ol>
    </>
  );
}
