/*
 * Lists the calls that the phone's host has received, newest first, with a box that lets the
 * routine ones in. The list is worked out from the `calls` prop on each render, and the box's
 * setting is the one piece of state held here. Each entry prints its arguments twice through
 * `describe`: on one line for the summary, and indented for the opened details.
 */
import { useState } from 'react';
import type { HostCall } from '../../host/readCalls';

/**
 * The cut comes after the filter, so hidden routine calls take up no places: of 500 calls with 350
 * routine, the other 150 are all listed.
 */
const MOST_SHOWN = 200;

/** Made for every request, root or event, these would drown the rest. */
const ROUTINE = new Set([
  'sales.location',
  'state.sync',
  'state.setNotifyHandler',
  'EventBusModule.setFireCallback',
]);

/** Many arguments are JSON texts, some with further JSON texts inside. */
function unpack(_name: string, value: unknown): unknown {
  // Text that does not begin with a bracket is left alone, so an argument "12" still prints as a
  // string and not as a number.
  if (typeof value !== 'string' || !/^[[{]/.test(value)) return value;
  try {
    // `JSON.stringify` goes on into whatever its replacer answers, so texts nested in the parsed
    // value come through here too: '{"a":"[1]"}' prints as {"a":[1]}.
    return JSON.parse(value);
  } catch {
    // Text that merely looks like JSON, such as "[draft", is shown as it came.
    return value;
  }
}

/**
 * `JSON.stringify` answers undefined for an undefined argument, and the empty array makes
 * `flatMap` drop it: [1, undefined, 2] reads "1, 2".
 */
const describe = (args: unknown[], indent?: number) =>
  args.flatMap((arg) => JSON.stringify(arg, unpack, indent) ?? []).join(', ');

interface Props {
  calls: HostCall[];
}

export function CallLog({ calls }: Props) {
  const [withRoutine, setWithRoutine] = useState(false);
  // The index is taken before filtering and reversing. As long as calls are appended, a call thus
  // keeps its key, and its details stay open while newer ones arrive above it.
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
            <details>
              <summary>
                <b>{name}</b> <code>{describe(args)}</code>
              </summary>
              <pre>
                <code>{describe(args, 2)}</code>
              </pre>
            </details>
          </li>
        ))}
      </ol>
    </>
  );
}
