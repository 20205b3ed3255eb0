/*
 * Turns the watched stack, closing and opening lists into the layers to mount. Entries that are
 * still opening are left out, so the screen beneath stays in view until they are drawn. Popped
 * screens stay mounted until `closing` is emptied.
 */
import { StyleSheet, View } from 'react-native';
import { useWatched } from '@/app/Watched';
import type { StandInHost } from './createHost';
import { HostContext } from './HostContext';
import { palette } from './look';
import { HOST_MENU } from './screens/HostMenu';
import { Layer } from './screens/Layer';
import { MainTabs } from './screens/MainTabs';
import { isMainScreen } from './screens/mainTabTable';
import { RootPage } from './screens/RootPage';
import { TAB_PAGES, WayBackBar } from './screens/WayBackBar';
import { OverlaysView } from './sheets/OverlaysView';

interface Props {
  host: StandInHost;
}

/** Draws the host's stack of screens, and its sheets and toast above them. */
export function HostView({ host }: Props) {
  const stack = useWatched(host.core.screens.stack);
  const closing = useWatched(host.core.screens.closing);
  const opening = useWatched(host.core.screens.opening);
  const drawn = stack.filter((entry) => !opening.includes(entry));
  // Keys rise with creation, so sorting puts a closing screen back where it lay. With 1 on the
  // stack and 2 closing, the order is 1, 2, and 2 still covers 1.
  const mounted = [...new Set([...drawn, ...closing])].sort((a, b) => a.key - b.key);

  return (
    <HostContext value={host}>
      <View style={styles.stack}>
        {mounted.map(({ key, name, params }, index) => {
          const shown = key === drawn.at(-1)?.key;
          // Only the uppermost mounted layer can count as closing. After a reset has drawn its new
          // screen, that one has the highest key, so the old ones beneath it do not.
          const isClosing = !shown && index === mounted.length - 1;
          // A screen that is about to be covered has gone from view as far as the host's events go.
          const isTop = key === stack.at(-1)?.key;
          return (
            <Layer key={key} shown={shown} isClosing={isClosing}>
              {isMainScreen(name) ? (
                <MainTabs name={name} shown={isTop} />
              ) : (
                <RootPage name={name} params={params} shown={isTop || isClosing} />
              )}
              {TAB_PAGES.includes(name) && mounted[index - 1]?.name === HOST_MENU && <WayBackBar />}
            </Layer>
          );
        })}
      </View>
      <OverlaysView />
    </HostContext>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden', backgroundColor: palette.page },
});
