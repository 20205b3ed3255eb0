import { memo, useLayoutEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import type { Lifetime } from '@/app/Lifetime';
import { ScreenNav, useNav } from '@/app/navigation/ScreenNav';
import { isAndroid, isIOS } from '@/platform/os';
import { useLifetime } from '../hooks';
import { colors } from '../styles';

/** `default` would be white text in iOS's dark mode, and always on Android. */
type BarStyle = 'dark-content' | 'light-content';

/** Pages that close together are unmounted one after another: none of them may get its style back in between. */
const CLOSING_MS = 100;

/** What the open screens have set, the latest last. */
let holds: StatusBarHold[] = [];
let returning: ReturnType<typeof setTimeout> | undefined;
/** A page has made Android's bar clear. */
let isClear = false;

function show(barStyle: BarStyle, hasGround: boolean) {
  StatusBar.setBarStyle(barStyle);
  if (!isAndroid || !(hasGround || isClear)) return;
  isClear = barStyle === 'light-content';
  StatusBar.setBackgroundColor(isClear ? 'transparent' : colors.white);
}

/** A main tab has set nothing: the host has set its style by then. */
function showTopmost() {
  const top = ScreenNav.topmostOf(holds.map(({ nav }) => nav));
  const hold = holds.findLast(({ nav }) => nav === top);
  if (hold?.barStyle) show(hold.barStyle, hold.hasGround);
  else if (isClear) show('dark-content', true);
}

/** One screen's hold on the status bar, whose style belongs to the whole app. */
export class StatusBarHold {
  barStyle?: BarStyle;

  /** With `hasGround`, the screen also changes the colour of Android's bar: white beneath dark text, else clear. */
  constructor(
    private readonly lifetime: Lifetime,
    readonly nav: ScreenNav,
    readonly hasGround = false,
  ) {}

  set(barStyle?: BarStyle) {
    this.barStyle = barStyle;
    if (!holds.includes(this)) this.lifetime.add(() => this.release());
    holds = [...holds.filter((hold) => hold !== this), this];
    if (barStyle && !this.nav.isCovered) show(barStyle, this.hasGround);
  }

  private release() {
    if (!holds.includes(this)) return;
    holds = holds.filter((hold) => hold !== this);
    clearTimeout(returning);
    if (holds.length > 0) returning = setTimeout(showTopmost, CLOSING_MS);
    else showTopmost();
  }
}

/** Light text for the home after a sign-in. The screens that close then leave it alone, and no later one returns to it. */
export function lightenStatusBarOfHome() {
  holds = [];
  isClear = false;
  StatusBar.setBarStyle('light-content');
}

interface Props {
  /** Absent where the host sets it. */
  barStyle?: BarStyle;
  hidden?: boolean;
  /** On Android the page lies beneath a clear bar, as it always does on iOS. */
  translucent?: boolean;
}

/**
 * Holds the status bar while it is drawn. React Native's own component, drawn alone, leaves white text on Android; and
 * with each redraw it repeats its settings there, on whatever page has opened since.
 */
export const ScreenStatusBar = memo(function ScreenStatusBar({ barStyle, hidden, translucent }: Props) {
  const hasGround = !!hidden || !!translucent;
  const lifetime = useLifetime();
  const nav = useNav();
  const [hold] = useState(() => new StatusBarHold(lifetime, nav, hasGround));
  useLayoutEffect(() => hold.set(barStyle), [hold, barStyle]);
  return hasGround && <StatusBar hidden={hidden} translucent={translucent} />;
});

/** For a page that is dark at its top. On Android all but a few pages begin below the status bar. */
export const LightStatusBar = () => isIOS && <ScreenStatusBar barStyle="light-content" />;
