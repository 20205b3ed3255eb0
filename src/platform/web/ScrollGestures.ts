import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { addDragTarget, type Axis, type Drag } from './drags';
import Keyboard from './Keyboard';

type DragEventName =
  'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';

/** A browser tells of no end to wheeling or coasting; this much silence counts as one. */
const QUIET_MS = 120;
/** A released list travels as far as its speed would carry it in this time. */
const COAST_MS = 250;
const GLIDE_MS = { free: 600, snapping: 250 };

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/** Gives a scrolling element a device's drag and momentum events and its snapping, and lets the mouse drag it. */
export class ScrollGestures {
  private phase: 'idle' | 'wheeling' | 'held' | 'coasting' | 'gliding' = 'idle';
  private quietTimer: ReturnType<typeof setTimeout> | undefined;
  private frame = 0;

  constructor(
    private readonly node: HTMLElement,
    private readonly getProps: () => ScrollViewProps,
    /** The drag to run when the element is pulled down from its top. */
    private readonly startPull: () => Drag | undefined,
  ) {}

  /** Answers the function that detaches again. */
  attach() {
    const listeners = new AbortController();
    const options = { passive: true, signal: listeners.signal };
    this.node.addEventListener('wheel', this.onWheel, options);
    this.node.addEventListener('scroll', this.onScroll, options);
    const removeTarget = addDragTarget(this.node, { press: this.onPress, claim: this.claim });
    return () => {
      listeners.abort();
      removeTarget();
      this.stop();
      this.phase = 'idle';
    };
  }

  private get axis(): Axis {
    return this.getProps().horizontal ? 'x' : 'y';
  }

  private get offset() {
    return this.axis === 'x' ? this.node.scrollLeft : this.node.scrollTop;
  }

  private set offset(value: number) {
    this.node[this.axis === 'x' ? 'scrollLeft' : 'scrollTop'] = value;
  }

  private get pageLength() {
    return this.axis === 'x' ? this.node.clientWidth : this.node.clientHeight;
  }

  private get maxOffset() {
    return (this.axis === 'x' ? this.node.scrollWidth : this.node.scrollHeight) - this.pageLength;
  }

  /** The change of the offset for one point of the pointer's travel. An inverted list is mirrored by a transform. */
  private get sense() {
    const { a, d } = new DOMMatrix(getComputedStyle(this.node).transform);
    return -Math.sign(this.axis === 'x' ? a : d);
  }

  private onWheel = (event: WheelEvent) => {
    const delta = this.axis === 'y' ? event.deltaY : event.deltaX || (event.shiftKey ? event.deltaY : 0);
    if (!delta || this.phase === 'held' || this.maxOffset < 1 || this.getProps().scrollEnabled === false)
      return;
    if (this.phase !== 'wheeling') this.beginDrag('wheeling');
    this.awaitQuiet();
  };

  private onScroll = () => {
    if (this.phase === 'wheeling' || this.phase === 'coasting') this.awaitQuiet();
  };

  /** A finger stops a coasting list; one that snaps goes on to its resting place. */
  private onPress = () => {
    if (this.phase === 'gliding' && this.restingPlace(this.offset) === undefined) this.finish();
  };

  private claim = (axis: Axis, direction: number, byTouch: boolean): Drag | undefined => {
    if (axis !== this.axis || this.getProps().scrollEnabled === false) return undefined;
    const { sense } = this;
    const forwards = direction * sense > 0;
    if ((forwards ? this.maxOffset - this.offset : this.offset) < 1) {
      return !forwards && direction > 0 ? this.startPull() : undefined;
    }
    this.beginDrag('held');
    return byTouch ? this.touchDrag() : this.mouseDrag(sense);
  };

  /** The browser does the scrolling. */
  private touchDrag(): Drag {
    return {
      move() {},
      end: () => {
        if (this.endDrag('coasting')) this.awaitQuiet();
      },
    };
  }

  private mouseDrag(sense: number): Drag {
    let travelled = 0;
    // The browser's own paging would pull back every step.
    this.node.style.scrollSnapType = 'none';
    return {
      move: (distance) => {
        this.offset += (Math.round(distance) - travelled) * sense;
        travelled = Math.round(distance);
      },
      end: (speed) => {
        if (!this.endDrag('gliding')) return;
        const reach = this.getProps().pagingEnabled ? this.pageLength / 2 - 1 : Infinity;
        this.glideTo(this.offset + clamp(speed * sense * COAST_MS, -reach, reach));
      },
    };
  }

  private beginDrag(phase: 'wheeling' | 'held') {
    this.stop();
    this.phase = phase;
    if (this.getProps().keyboardDismissMode === 'on-drag') Keyboard.dismiss();
    this.emit('onScrollBeginDrag');
  }

  /** Answers false when the element has gone meanwhile. */
  private endDrag(phase: 'coasting' | 'gliding') {
    if (this.phase === 'idle') return false;
    this.phase = phase;
    this.emit('onScrollEndDrag');
    this.emit('onMomentumScrollBegin');
    return true;
  }

  private awaitQuiet() {
    clearTimeout(this.quietTimer);
    this.quietTimer = setTimeout(() => {
      if (this.phase === 'wheeling') this.endDrag('gliding');
      // The browser has already turned a page by itself.
      if (this.getProps().pagingEnabled) this.finish();
      else this.glideTo(this.offset);
    }, QUIET_MS);
  }

  private restingPlace(offset: number) {
    const { pagingEnabled, snapToInterval, snapToOffsets } = this.getProps();
    if (snapToOffsets?.length) {
      return snapToOffsets.reduce((best, next) =>
        Math.abs(next - offset) < Math.abs(best - offset) ? next : best,
      );
    }
    const step = snapToInterval || (pagingEnabled && this.pageLength);
    return step ? Math.round(offset / step) * step : undefined;
  }

  private glideTo(wanted: number) {
    const snapped = this.restingPlace(wanted);
    const from = this.offset;
    const distance = clamp(snapped ?? wanted, 0, this.maxOffset) - from;
    if (Math.abs(distance) < 1) return this.finish();

    this.phase = 'gliding';
    const duration = snapped === undefined ? GLIDE_MS.free : GLIDE_MS.snapping;
    const startedAt = performance.now();
    let placed = from;
    const step = () => {
      // The screen has scrolled the list itself.
      if (Math.abs(this.offset - placed) > 1) return this.finish();
      const progress = Math.min((performance.now() - startedAt) / duration, 1);
      this.offset = from + distance * (1 - (1 - progress) ** 3);
      placed = this.offset;
      if (progress < 1) this.frame = requestAnimationFrame(step);
      else this.finish();
    };
    step();
  }

  private stop() {
    clearTimeout(this.quietTimer);
    cancelAnimationFrame(this.frame);
  }

  private finish() {
    this.stop();
    this.phase = 'idle';
    this.node.style.scrollSnapType = '';
    this.emit('onMomentumScrollEnd');
  }

  private emit(name: DragEventName) {
    const { node } = this;
    const nativeEvent = {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
    };
    this.getProps()[name]?.({
      nativeEvent,
      timeStamp: Date.now(),
    } as NativeSyntheticEvent<NativeScrollEvent>);
  }
}
