import { memo, useLayoutEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import type { Lifetime } from '@/app/Lifetime';
import { isAndroid, isIOS } from '@/platform/os';
import { useLifetime } from '../hooks';
import { colors } from '../styles';

/** `default` would be white text in iOS's dark mode, and always on Android. */
type BarStyle = 'dark-content' | 'light-content';

/** The screens that have set the style and are still open, the latest last. */
let holds: StatusBarHold[] = [];

/**
 * One screen's hold on the status bar, whose style belongs to the whole app. When the screen goes, the style that it
 * found returns, unless another screen has set one since.
 */
export class StatusBarHold {
  private barStyle?: BarStyle;

  /** With `hasGround`, the screen also changes the colour of Android's bar: white beneath dark text, else clear. */
  constructor(
    private readonly lifetime: Lifetime,
    private readonly hasGround = false,
  ) {}

  set(barStyle: BarStyle) {
    this.barStyle = barStyle;
    if (!holds.includes(this)) this.lifetime.add(() => this.release());
    holds = [...holds.filter((hold) => hold !== this), this];
    this.show(barStyle);
  }

  /** For a page whose white top bar fades in over a picture: light text at the very top, and dark from `darkFrom` on. */
  readonly onScroll = (y: number, darkFrom: number) => {
    if (!isIOS) return;
    if (y === 0) this.set('light-content');
    if (y >= darkFrom && this.barStyle !== 'dark-content') this.set('dark-content');
  };

  private show(barStyle: BarStyle) {
    StatusBar.setBarStyle(barStyle);
    if (!isAndroid || !this.hasGround) return;
    StatusBar.setBackgroundColor(barStyle === 'dark-content' ? colors.white : 'transparent');
  }

  private release() {
    const wasLast = holds.at(-1) === this;
    holds = holds.filter((hold) => hold !== this);
    if (wasLast) this.show(holds.at(-1)?.barStyle ?? 'dark-content');
  }
}

/** Light text for the home after a sign-in. The screens that close then leave it alone, and no later one returns to it. */
export function lightenStatusBarOfHome() {
  holds = [];
  StatusBar.setBarStyle('light-content');
}

interface Props {
  barStyle: BarStyle;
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
  const [hold] = useState(() => new StatusBarHold(lifetime, hasGround));
  useLayoutEffect(() => hold.set(barStyle), [hold, barStyle]);
  return hasGround && <StatusBar hidden={hidden} translucent={translucent} />;
});
