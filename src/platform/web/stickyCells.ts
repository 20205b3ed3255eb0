import { cloneElement, isValidElement, type ReactNode } from 'react';
import type { LayoutRectangle } from 'react-native';

type CellLayoutEvent = { nativeEvent: { layout: LayoutRectangle; target: Element } };

/** What a list gives each of its cells. */
type CellProps = { onCellLayout?: (event: CellLayoutEvent, ...cell: unknown[]) => void };

export const isStickyWrapper = (node: Element) => getComputedStyle(node).position === 'sticky';

/** Where a child of a scroll view's content lies while nothing is pinned. */
export function restingTop(child: Element | null): number {
  if (!(child instanceof HTMLElement)) return 0;
  if (!isStickyWrapper(child)) return child.offsetTop;
  const above = child.previousElementSibling;
  return above instanceof HTMLElement ? restingTop(above) + above.offsetHeight : 0;
}

/** The browser wraps a sticky cell, which then measures itself at 0. Its list would draw and scroll by that. */
export function measuredAtRest(cell: ReactNode): ReactNode {
  if (!isValidElement<CellProps>(cell) || !cell.props.onCellLayout) return cell;
  const report = cell.props.onCellLayout;
  return cloneElement(cell, {
    onCellLayout: ({ nativeEvent: { layout, target } }, ...rest) =>
      report(
        { nativeEvent: { layout: { ...layout, y: restingTop(target.parentElement) }, target } },
        ...rest,
      ),
  });
}
