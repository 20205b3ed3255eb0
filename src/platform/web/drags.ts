import { terminateResponder } from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem';
import { isTextField } from './isTextField';

export type Axis = 'x' | 'y';

/** Distances and speeds (points per millisecond) are the pointer's, along the axis on which it set out. */
export interface Drag {
  move(distance: number): void;
  end(speed: number): void;
}

export interface DragTarget {
  /** The pointer went down on the element. */
  press(): void;
  /** Answers a drag to take the gesture, or nothing to leave it to the elements further out. */
  claim(axis: Axis, direction: number, byTouch: boolean): Drag | undefined;
}

interface Point {
  x: number;
  y: number;
  time: number;
}

interface Gesture {
  /** From the pressed element outwards. */
  path: HTMLElement[];
  start: Point;
  recent: Point[];
  axis?: Axis;
  drag?: Drag;
}

/** How far a pointer may wander and still be a tap. */
const SLOP = 8;
const SPEED_WINDOW_MS = 100;
/** A browser may deliver the moves of a whole drag in one instant. */
const MAX_SPEED = 4;

const targets = new WeakMap<HTMLElement, DragTarget>();
let gesture: Gesture | undefined;
let endedInDrag = false;

const isTouch = (event: MouseEvent | TouchEvent) => 'changedTouches' in event;

function pointOf(event: MouseEvent | TouchEvent): Point {
  const pointer = isTouch(event) ? event.changedTouches[0] : event;
  return { x: pointer?.clientX ?? 0, y: pointer?.clientY ?? 0, time: event.timeStamp };
}

function findDrag(path: HTMLElement[], axis: Axis, direction: number, byTouch: boolean) {
  for (const element of path) {
    // Gesture handlers mark their views so, to keep a finger from scrolling.
    if (getComputedStyle(element).touchAction === 'none') return undefined;
    const drag = targets.get(element)?.claim(axis, direction, byTouch);
    if (drag) return drag;
  }
  return undefined;
}

function onDown(event: MouseEvent | TouchEvent) {
  onUp(event);
  endedInDrag = false;
  if (isTouch(event) ? event.touches.length > 1 : event.button !== 0 || isTextField(event.target)) return;
  const path = event.composedPath().filter((node) => node instanceof HTMLElement);
  const start = pointOf(event);
  gesture = { path, start, recent: [start] };
  for (const element of path) targets.get(element)?.press();
}

function onMove(event: MouseEvent | TouchEvent) {
  if (!gesture) return;
  // Chromium may deliver the last move of one touch during the next.
  if (event.timeStamp < gesture.start.time) return event.stopPropagation();
  // The button was released outside the window.
  if (!isTouch(event) && event.buttons === 0) return onUp(event);
  const point = pointOf(event);
  const moved = { x: point.x - gesture.start.x, y: point.y - gesture.start.y };
  gesture.recent = [...gesture.recent.filter(({ time }) => point.time - time < SPEED_WINDOW_MS), point];

  if (!gesture.axis) {
    if (Math.hypot(moved.x, moved.y) < SLOP) return;
    gesture.axis = Math.abs(moved.x) > Math.abs(moved.y) ? 'x' : 'y';
    gesture.drag = findDrag(gesture.path, gesture.axis, Math.sign(moved[gesture.axis]), isTouch(event));
    if (gesture.drag) terminateResponder();
  }
  if (!gesture.drag) return;
  // Otherwise a tab view further out would follow the same pointer.
  event.stopPropagation();
  gesture.drag.move(moved[gesture.axis]);
}

function onUp(event: MouseEvent | TouchEvent) {
  const ended = gesture;
  gesture = undefined;
  if (!ended?.axis) return;
  // The click of a mouse drag follows in the same task.
  endedInDrag = true;
  setTimeout(() => (endedInDrag = false));

  const last = pointOf(event);
  const first = ended.recent.find(({ time }) => last.time - time < SPEED_WINDOW_MS) ?? last;
  const speed = (last[ended.axis] - first[ended.axis]) / Math.max(last.time - first.time, 1);
  ended.drag?.end(Math.max(-MAX_SPEED, Math.min(speed, MAX_SPEED)));
}

function cancel(event: Event) {
  event.preventDefault();
  event.stopPropagation();
}

const onClick = (event: Event) => endedInDrag && cancel(event);
const onBrowserDrag = (event: Event) => gesture && cancel(event);

/** Makes the mouse act like a finger: a drag selects nothing and does not end in a click. Safe to call again. */
export function watchDrags() {
  // Otherwise a finger's swipe leaves the page, and its pull reloads it.
  document.documentElement.style.overscrollBehavior = 'none';
  for (const name of ['mousedown', 'touchstart'] as const) window.addEventListener(name, onDown, true);
  for (const name of ['mousemove', 'touchmove'] as const) window.addEventListener(name, onMove, true);
  for (const name of ['mouseup', 'touchend', 'touchcancel'] as const)
    window.addEventListener(name, onUp, true);
  for (const name of ['selectstart', 'dragstart']) window.addEventListener(name, onBrowserDrag, true);
  window.addEventListener('click', onClick, true);
}

export const isDragTarget = (element: HTMLElement) => targets.has(element);

/** Offers the element the drags that begin inside it. The innermost element that claims one gets it. */
export function addDragTarget(element: HTMLElement, target: DragTarget) {
  watchDrags();
  targets.set(element, target);
  return () => void targets.delete(element);
}
