// Follows React's commits through the hook that it offers its developer tools, also in a production build.

/** The part of React's tree that the hook shows and that is read here. */
interface Fiber {
  elementType: unknown;
  flags: number;
  memoizedProps: { data?: unknown } | null;
  child: Fiber | null;
  sibling: Fiber | null;
  /** The same node before the commit. */
  alternate: Fiber | null;
}

/** Set in `flags` when the component's own code ran. */
const PERFORMED_WORK = 1;

const watchers = new Set<(tree: Fiber) => void>();
let latestTree: Fiber | undefined;
let commits = 0;

function onCommitFiberRoot(_renderer: number, { current }: { current: Fiber }) {
  commits += 1;
  latestTree = current;
  for (const watch of watchers) watch(current);
}

export function followCommits() {
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

export const commitCount = () => commits;

export function countMounted(component: unknown, fiber = latestTree): number {
  if (fiber?.elementType === component) return 1;
  let count = 0;
  for (let child = fiber?.child; child; child = child.sibling) count += countMounted(component, child);
  return count;
}

/** The length of the longest list that is mounted. */
export function rowsHeld(fiber = latestTree): number {
  const data = fiber?.memoizedProps?.data;
  let most = Array.isArray(data) ? data.length : 0;
  for (let child = fiber?.child; child; child = child.sibling) most = Math.max(most, rowsHeld(child));
  return most;
}

function watchCommits<Result>(watch: (tree: Fiber) => void, result: () => Result) {
  watchers.add(watch);
  return () => {
    watchers.delete(watch);
    return result();
  };
}

/** The answer ends the watch, and tells the most instances that were mounted at once. */
export function watchMounted(component: unknown) {
  let most = 0;
  return watchCommits(
    (tree) => (most = Math.max(most, countMounted(component, tree))),
    () => most,
  );
}

/** The answer ends the watch, and tells in how many instances anything at all was drawn. */
export function watchRedrawn(component: unknown) {
  const redrawn = new Set<Fiber>();

  function visit(fiber: Fiber, outerInstance?: Fiber) {
    const instance = fiber.elementType === component ? fiber : outerInstance;
    const isCounted = instance?.alternate && redrawn.has(instance.alternate);
    if (instance && !isCounted && fiber.flags & PERFORMED_WORK) redrawn.add(instance);
    // React shares an untouched subtree with the last tree, old flags and all.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, instance);
  }

  return watchCommits(visit, () => redrawn.size);
}
