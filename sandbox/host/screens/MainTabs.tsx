/*
 * Draws a tab bar with the pages of its tabs stacked above it. The selected index lives in
 * screens.mainTab, outside this component, while the tabs are rebuilt from the watched user on
 * each render. Pressing a tab writes the index, the watcher redraws, and the route joins the
 * visited list, which mounts its page in a Layer that covers it whenever another tab is selected.
 */
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isTourist } from '@/app/roles';
import { useWatched } from '@/app/Watched';
import { useHost } from '../HostContext';
import { palette, safeArea } from '../look';
import { HOST_MENU } from './HostMenu';
import { Layer } from './Layer';
import { mainTabsOf } from './mainTabTable';
import { PlainPage } from './PlainPage';
import { RootPage } from './RootPage';

interface Props {
  name: string;
  shown: boolean;
}

/** A main screen: a tab bar over roots of the layer, each mounted when first shown and kept from then on. */
export function MainTabs({ name, shown }: Props) {
  const host = useHost();
  const { screens, state } = host.core;
  const { userInfo } = useWatched(state.app);
  const selectedIndex = useWatched(screens.mainTab);
  // Holds routes, not indices: when a change of role swaps MarketHome for FanMarketHome, the old
  // page drops out of the tabs and unmounts.
  const [visited, setVisited] = useState<string[]>([]);
  const hasShown = useRef(false);
  // Whenever a tab comes into view, but for the first: the user has only just signed in.
  useEffect(() => {
    // The flag is set after this test, so the first showing skips the refresh. It never goes back
    // to false.
    if (shown && hasShown.current) void host.core.refreshUser();
    hasShown.current ||= shown;
  }, [host, shown, selectedIndex]);

  // Indices were given before this filter and may have gaps: without a root for RNCircle they run
  // 0, 2, 3, 4, 5. Find a tab by its index, not by its position in the array.
  const tabs = mainTabsOf(userInfo).filter(({ route }) => screens.roots.has(route));
  const selected = tabs.find(({ index }) => index === selectedIndex) ?? tabs[0];
  if (!selected) return <PlainPage name={name} />;
  // Setting state while rendering makes React render again at once, and the test keeps that from
  // looping.
  if (!visited.includes(selected.route)) setVisited([...visited, selected.route]);

  return (
    <>
      <View style={styles.pages}>
        {tabs
          .filter(({ route }) => visited.includes(route))
          .map((tab) => (
            <Layer key={tab.route} shown={tab === selected}>
              <RootPage isTab name={tab.route} shown={shown && tab === selected} />
            </Layer>
          ))}
      </View>
      <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: safeArea().bottom }]}>
        {tabs.map(({ route, label, Icon, index, needsLogin }) => {
          const isSelected = route === selected.route;
          const color = isSelected ? palette.text : palette.muted;
          const onPress = () => {
            // Returns before mainTab is written, so a tourist still has the old tab selected
            // behind the login screen.
            if (needsLogin && isTourist(userInfo)) return screens.push('TouristLogin');
            if (isSelected && route === 'RNHome') host.fire('HomeReloadAndScrollTop');
            screens.mainTab.set(index);
          };
          return (
            <Pressable
              key={route}
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={styles.tab}
              onPress={onPress}
            >
              <Icon size={23} color={color} strokeWidth={isSelected ? 2.25 : 1.6} />
              <Text style={[styles.label, { color }]}>{label}</Text>
            </Pressable>
          );
        })}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="宿主入口"
          style={styles.tab}
          onPress={() => screens.push(HOST_MENU)}
        >
          <LayoutGrid size={23} color={palette.muted} strokeWidth={1.6} />
          <Text style={[styles.label, { color: palette.muted }]}>入口</Text>
        </Pressable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.line,
    backgroundColor: palette.surface,
  },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: { fontSize: 10, fontWeight: '500' },
});
