import {
  createContext,
  isValidElement,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { commonStyles } from '../styles';

/** A list can only scroll to rows that have been laid out. By then its first ones are. */
export const LAYOUT_MS = 200;

const ListsDrawContext = createContext(true);

/** False within a tab's page while another tab shows. */
export const InFrontContext = createContext(true);

interface PageProps {
  /** How many pages away the one in front is. */
  distance: number;
  children: ReactNode;
}

/** One page of a tab view. It draws no lists until it has once been near, and neither do the tabs inside it. */
export function TabPage({ distance, children }: PageProps) {
  const isNear = distance <= 1;
  const outerDraws = useContext(ListsDrawContext);
  const isOuterInFront = useContext(InFrontContext);
  const [wasNear, setWasNear] = useState(isNear);
  if (isNear && !wasNear) setWasNear(true);
  return (
    <InFrontContext value={isOuterInFront && distance === 0}>
      <ListsDrawContext value={outerDraws && wasNear}>{children}</ListsDrawContext>
    </InFrontContext>
  );
}

export interface PageListHandle {
  /** Scrolls at once, or as soon as the list can. Then only the last call counts. */
  scroll(move: () => void): void;
}

/** Holds a list, which it draws as soon as the page does. Until then a view in the list's own style keeps its place. */
export function PageList({ ref, children }: { ref: Ref<PageListHandle>; children: ReactNode }) {
  const isDrawn = useContext(ListsDrawContext);
  const canScroll = useRef(isDrawn);
  const awaited = useRef<() => void>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      scroll(move) {
        if (canScroll.current) move();
        else awaited.current = move;
      },
    }),
    [],
  );

  useEffect(() => {
    if (!isDrawn || canScroll.current) return undefined;
    const timer = setTimeout(() => {
      canScroll.current = true;
      awaited.current?.();
    }, LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [isDrawn]);

  if (isDrawn) return children;
  const style = isValidElement<{ style?: StyleProp<ViewStyle> }>(children) && children.props.style;
  return <View style={[commonStyles.fill, style]} />;
}
