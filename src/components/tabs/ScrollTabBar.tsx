import { Fragment, useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { childOffsets } from '@/platform/childOffsets';
import { colors } from '../styles';
import { TabButton } from './TabButton';
import type { TabBarProps } from './TabView';

/** Draws one view, which calls `goToPage(page)` when pressed and has `onLayout` attached for the underline. */
export type RenderTab = (
  label: string,
  page: number,
  isActive: boolean,
  goToPage: (page: number) => void,
  onLayout: (event: LayoutChangeEvent) => void,
) => ReactNode;

interface Props extends TabBarProps {
  renderTab?: RenderTab;
  /** The size and colour of the bar under the active tab; without it there is none. */
  underlineStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  activeTextColor?: string;
  inactiveTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
  tabStyle?: StyleProp<ViewStyle>;
}

interface Frame {
  x: number;
  width: number;
}

/** A strip of tabs that scrolls sideways, with an underline that glides with the pages. */
export function ScrollTabBar({ tabs, activeTab, goToPage, position, renderTab, ...look }: Props) {
  const { activeTextColor = colors.accent, inactiveTextColor = colors.text } = look;
  const strip = useRef<ScrollView>(null);
  const [row, setRow] = useState<View | null>(null);
  const [stripWidth, setStripWidth] = useState(0);
  const [measured, setMeasured] = useState<Record<number, Frame>>({});
  const [offsets, setOffsets] = useState<number[]>([]);

  const findOffsets = () => setOffsets(childOffsets(row));
  const measure = (page: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    setMeasured((held) => ({ ...held, [page]: layout }));
    findOffsets();
  };

  const frames = tabs.map((_, page) => ({
    x: offsets[page] ?? measured[page]?.x ?? 0,
    width: measured[page]?.width ?? 0,
  }));
  const centres = frames.map(({ x, width }) => x + width / 2);
  const activeCentre = centres[activeTab] ?? 0;

  useEffect(() => {
    if (stripWidth > 0) strip.current?.scrollTo({ x: Math.max(0, activeCentre - stripWidth / 2) });
  }, [activeCentre, stripWidth]);

  const renderOwnTab: RenderTab = (label, page, isActive, _, onLayout) => (
    <TabButton
      title={label}
      active={isActive}
      onPress={() => goToPage(page)}
      onLayout={onLayout}
      style={[styles.tab, look.tabStyle]}
      textStyle={[
        isActive && styles.bold,
        { color: isActive ? activeTextColor : inactiveTextColor },
        look.textStyle,
      ]}
    />
  );

  return (
    <View
      style={[styles.bar, { backgroundColor: look.backgroundColor }, look.style]}
      onLayout={({ nativeEvent }) => setStripWidth(nativeEvent.layout.width)}
    >
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        directionalLockEnabled
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View
          ref={setRow}
          accessibilityRole="tablist"
          onLayout={findOffsets}
          style={[styles.row, look.tabsContainerStyle]}
        >
          {tabs.map((label, page) => (
            // When a tab comes or goes, all are measured anew.
            <Fragment key={`${page}/${tabs.length}`}>
              {(renderTab ?? renderOwnTab)(label, page, page === activeTab, goToPage, (event) =>
                measure(page, event),
              )}
            </Fragment>
          ))}
          {look.underlineStyle && measured[activeTab] ? (
            <Underline position={position} centres={centres} style={look.underlineStyle} />
          ) : null}
        </View>
      </ScrollView>
    </View>
  );
}

interface UnderlineProps extends Pick<TabBarProps, 'position'> {
  centres: number[];
  style: StyleProp<ViewStyle>;
}

/** A holder without width, which rides on the tabs' centres and lets the bar overhang on both sides. */
function Underline({ position, centres, style }: UnderlineProps) {
  // An interpolation needs two points, even for a single tab.
  const outputRange = [...centres, centres.at(-1) ?? 0];
  const inputRange = outputRange.map((_, page) => page);
  const translateX = position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <Animated.View style={[styles.holder, { transform: [{ translateX }] }]}>
      <View testID="tab-underline" style={style} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 30 },
  content: { flexGrow: 1 },
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-around' },
  tab: { paddingLeft: 20, paddingRight: 20 },
  bold: { fontWeight: 'bold' },
  holder: { position: 'absolute', left: 0, bottom: 0, width: 0, alignItems: 'center', pointerEvents: 'none' },
});
