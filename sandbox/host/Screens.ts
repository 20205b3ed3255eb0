import type { ComponentType } from 'react';
import type { UserInfo } from '@/app/records/user';
import { Watched } from '@/app/Watched';
import { asData } from './asData';
import { counterpartOf } from './counterparts';
import type { Delayed } from './Delayed';
import { isMainScreen } from './screens/mainTabTable';

export interface StackEntry {
  name: string;
  params?: unknown;
}

export type KeyedEntry = StackEntry & { key: number };

/** How long a screen stays mounted, and takes taps, after it has left the stack. */
const CLOSING_MS = 200;

/** The registered roots, the stack of open screens and the selected main tab. */
export class Screens {
  readonly roots = new Map<string, () => ComponentType<{ params?: unknown }>>();
  readonly stack = new Watched<KeyedEntry[]>([]);
  readonly closing = new Watched<KeyedEntry[]>([]);
  /** On the stack, but not drawn yet. */
  readonly opening = new Watched<KeyedEntry[]>([]);
  readonly mainTab = new Watched(0);
  /** The screen that was last swiped away. */
  private swiped?: KeyedEntry;
  private lastKey = 0;
  private closingTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly delayed: Delayed,
    private readonly getUser: () => UserInfo | undefined,
  ) {}

  get top(): StackEntry | undefined {
    return this.stack.get().at(-1);
  }

  /** Until then the host keeps the back key, and closes that screen itself. */
  get isTopDrawn() {
    return !this.opening.get().some(({ key }) => key === this.stack.get().at(-1)?.key);
  }

  push(name: string, params?: unknown) {
    this.stack.set([...this.stack.get(), this.createEntry(name, params)]);
  }

  /** The same at the layer's request: what is open stays in view, and takes taps, until the new screen is drawn. */
  pushLate(name: string, params?: unknown) {
    this.stack.set([...this.stack.get(), this.createLate(name, params)]);
  }

  reset(name: string) {
    this.mainTab.set(0);
    this.linger(this.stack.get());
    // With nothing beneath it, the account entry has nowhere to go back to.
    this.stack.set([this.createLate(name, name === 'Cover' ? { notShowBackBtn: '1' } : undefined)]);
  }

  /** Closes `count` screens; -1 keeps only the first. The main tabs never close. */
  back(count = 1, above: KeyedEntry[] = []) {
    const open = this.stack.get().filter((entry) => !above.includes(entry));
    const kept = isMainScreen(open[0]?.name ?? '') ? 1 : 0;
    // The gallery, the sticker shop and the messages draw a back arrow even as tabs.
    if (open.length === kept) this.mainTab.set(0);
    const staying = count === -1 ? 1 : Math.max(kept, open.length - count);
    this.linger(open.slice(staying));
    this.stack.set([...open.slice(0, staying), ...above]);
  }

  /** The user's swipe from the edge of an iPhone. */
  swipeBack() {
    this.swiped = this.stack.get().at(-1);
    this.back();
  }

  /**
   * Closes screens at the layer's request, which comes from one of its roots: the host's own pages above that stay open.
   * During a swipe it comes from the screen that goes anyway.
   */
  leave(count?: number) {
    if (this.swiped && this.closing.get().includes(this.swiped)) return;
    const open = this.stack.get();
    const asking = open.findLastIndex(({ name }) => this.roots.has(name) || isMainScreen(name));
    this.back(count, asking < 0 ? [] : open.slice(asking + 1));
  }

  /** Closes screens from the top for as long as they have one of these names. */
  closeWhile(...names: string[]) {
    while (this.top && names.includes(this.top.name)) this.back();
  }

  clear() {
    this.finishClosing();
    this.stack.set([]);
  }

  /** Unmounts the closing screens without waiting. */
  readonly finishClosing = () => {
    clearTimeout(this.closingTimer);
    this.closing.set([]);
  };

  private linger(left: KeyedEntry[]) {
    const drawn = left.filter((entry) => !this.opening.get().includes(entry));
    if (drawn.length === 0) return;
    this.closing.set([...this.closing.get(), ...drawn]);
    clearTimeout(this.closingTimer);
    this.closingTimer = setTimeout(this.finishClosing, CLOSING_MS);
  }

  private createLate(name: string, params: unknown) {
    const entry = this.createEntry(name, params);
    this.opening.set([...this.opening.get(), entry]);
    this.delayed.add(() => this.opening.set(this.opening.get().filter((other) => other !== entry)));
    return entry;
  }

  private createEntry(name: string, params: unknown) {
    const counterpart = counterpartOf(name, params, this.getUser());
    const shown = counterpart && this.roots.has(counterpart.name) ? counterpart : { name, params };
    this.lastKey += 1;
    return { key: this.lastKey, name: shown.name, params: asData(shown.params) };
  }
}
