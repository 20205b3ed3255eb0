/*
 * Lays out the sandbox's desktop page around a phone that runs in an iframe. The query is the
 * source of truth: platform, user and route are read from it, and the frame's address is built
 * from it. A pick in either panel goes through `restart`, which rewrites the query and replaces
 * the frame. In the other direction, `usePhoneStatus` reads the open screens and the calls out of
 * the frame by its ref.
 */
import { useEffect, useRef, useState } from 'react';
import { sendBackKey } from '../backKey';
import { readPhoneQuery } from '../phoneQuery';
import { CallLog } from './CallLog';
import { css } from './css';
import { PhoneFrame } from './PhoneFrame';
import { RouteList } from './RouteList';
import { UserPicker } from './UserPicker';
import { usePhoneStatus } from './usePhoneStatus';

/**
 * The keys are the values that the query's `platform` takes, and the labels are for the buttons.
 */
const PLATFORMS = { ios: 'iOS', android: 'Android' };

/** The page at `/`: the phone, what to open on it, and what its host was asked. It takes the same query as `/phone`. */
export function Workbench() {
  const [query, setQuery] = useState(() => new URLSearchParams(location.search));
  // Counts the restarts and serves as the key of `PhoneFrame`. A new key makes React build a new
  // iframe, so "Restart" works even though the query, and with it `src`, is unchanged.
  const [loads, setLoads] = useState(0);
  const frame = useRef<HTMLIFrameElement>(null);
  const { stack, calls } = usePhoneStatus(frame);
  const { platform, user, route } = readPhoneQuery(query);

  /** Starts the phone afresh, with these fields of the query changed or (when undefined) dropped. */
  function restart(changes: Record<string, string | undefined> = {}) {
    // A copy, because React compares state by identity: changing `query` in place would not count
    // as a new value.
    const next = new URLSearchParams(query);
    for (const [name, value] of Object.entries(changes)) {
      // Picking a route drops `user` and `params`, so that the new route's own example supplies
      // them: "route=Chapter&user=fan" becomes "route=OrderPay". `platform` is not among the
      // changes and stays.
      if (value === undefined) next.delete(name);
      else next.set(name, value);
    }
    // The address follows the phone, so reloading the page brings back the same choice. Replacing
    // the entry keeps restarts out of the browser's history.
    history.replaceState(null, '', `?${next}`);
    setQuery(next);
    setLoads(loads + 1);
  }

  function goBack() {
    // Null before the frame is mounted, and then there is nothing to send the key to.
    const phone = frame.current?.contentDocument;
    if (phone) sendBackKey(phone);
  }

  useEffect(() => {
    // Keys pressed inside the frame go to its own window, so this serves for when the focus is on
    // the workbench. Escape in an input, such as the search field, is left to that input.
    const onKeyUp = ({ key, target }: KeyboardEvent) =>
      key === 'Escape' && !(target instanceof HTMLInputElement) && goBack();
    // The first render's `goBack` can stay registered for good, as it reads nothing but the ref,
    // which always points at the present frame. If it came to use state, the effect would need
    // that as a dependency.
    window.addEventListener('keyup', onKeyUp);
    return () => window.removeEventListener('keyup', onKeyUp);
  }, []);

  return (
    <div className="workbench">
      <style>{css}</style>
      <aside className="panel">
        <h1>
          Quorlin <span>sandbox</span>
        </h1>
        <RouteList
          current={route}
          onPick={(name) => restart({ route: name, user: undefined, params: undefined })}
        />
      </aside>

      <main className="stage">
        <PhoneFrame key={loads} ref={frame} platform={platform} src={`/phone?${query}`} />
        <div className="keys">
          <button onClick={goBack}>
            {platform === 'android' ? 'Back key' : 'Swipe back'} <kbd>Esc</kbd>
          </button>
          <button onClick={() => restart()}>Restart</button>
          <a href={`/phone?${query}`} target="_blank">
            Open alone
          </a>
        </div>
      </main>

      <aside className="panel">
        <h2>Platform</h2>
        <div className="segments">
          {Object.entries(PLATFORMS).map(([name, label]) => (
            <button key={name} aria-pressed={name === platform} onClick={() => restart({ platform: name })}>
              {label}
            </button>
          ))}
        </div>
        <UserPicker user={user} onPick={(name) => restart({ user: name })} />
        <h2>Open screens</h2>
        <p className="stack">{stack.join(' › ') || 'None. Restart, or pick a route.'}</p>
        <CallLog calls={calls} />
      </aside>
    </div>
  );
}
