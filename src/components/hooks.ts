import { useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { takeBackKeyOver, type WayOut } from '@/app/backKey';
import { EventBus, type EventHandler, type EventName } from '@/app/eventBus';
import { addForegroundListener } from '@/app/foreground';
import { addHostListener, type HostEmitter, type HostEvents } from '@/app/host/hostEvents';
import { Lifetime } from '@/app/Lifetime';
import { hearOnTop } from '@/app/navigation/hearOnTop';
import { useNav } from '@/app/navigation/ScreenNav';
import { oneAtATime } from '@/app/oneAtATime';
import { InFrontContext } from './tabs/TabPage';

type Run = () => Promise<unknown>;

/** Hears a bus event while the component is mounted. */
export function useBusEvent<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const listener: EventHandler<Name> = (payload) => onEvent(payload);
    EventBus.register(name, listener);
    return () => EventBus.unregister(name, listener);
  }, [name]);
}

/** `useBusEvent` for what was chosen or made for one screen: only the topmost takes it. */
export function useBusEventOnTop<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
  const nav = useNav();
  const onEvent = useEffectEvent(handler);
  useEffect(() => hearOnTop(nav, name, (payload) => onEvent(payload)), [nav, name]);
}

/** Hears one of the host's emitters while the component is mounted. */
export function useHostEvent<Name extends keyof HostEvents>(
  name: Name,
  handler: (payload: HostEvents[Name]) => unknown,
  emitter?: HostEmitter,
) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => addHostListener(name, (payload) => onEvent(payload), emitter), [name, emitter]);
}

/** Hears each return from another app while the component is mounted. */
export function useForeground(handler: () => unknown) {
  const onReturn = useEffectEvent(handler);
  useEffect(() => addForegroundListener(() => onReturn()), []);
}

/** While it shows, what lies over the page is closed by Android's back key, as `takeBackKeyOver` has it. */
export function useBackKey(isShown: boolean, wayOut: WayOut) {
  const nav = useNav();
  const isInFront = useContext(InFrontContext);
  const getWayOut = useEffectEvent(() => wayOut);
  useEffect(
    () => (isShown && isInFront ? takeBackKeyOver(nav, () => getWayOut()) : undefined),
    [nav, isShown, isInFront],
  );
}

/** Timers and subscriptions (`after`, `every`, `add`) that end with the component. */
export function useLifetime(): Lifetime {
  const [lifetime] = useState(() => new Lifetime());
  useLayoutEffect(() => {
    lifetime.begin();
    return () => lifetime.end();
  }, [lifetime]);
  return lifetime;
}

/** `oneAtATime` for a function component: the lock outlives redraws. */
export function useOneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  keyOf?: NoInfer<(...args: Args) => unknown>,
  wishOf?: NoInfer<(...args: Args) => unknown>,
) {
  const [runAlone] = useState(() =>
    oneAtATime(
      (run: Run, _key: unknown, _wish: unknown) => run(),
      (_run, key) => key,
      (_run, _key, wish) => wish,
    ),
  );
  return (...args: Args) => runAlone(() => action(...args), keyOf?.(...args), wishOf?.(...args));
}

/** `nav.sendAndLeave` for a function component. */
export function useSendAndLeave<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  const nav = useNav();
  const [send] = useState(() => nav.sendAndLeave((run: Run) => run()));
  return (...args: Args) => send(() => action(...args));
}
