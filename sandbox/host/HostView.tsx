import { StyleSheet, View } from 'react-native';
import type { StandInHost } from './createHost';
import { HostContext } from './HostContext';
import { palette } from './look';
import { Layer } from './screens/Layer';
import { MainTabs } from './screens/MainTabs';
import { isMainScreen } from './screens/mainTabTable';
import { RootPage } from './screens/RootPage';
import { OverlaysView } from './sheets/OverlaysView';
import { useWatched } from './Watched';

interface Props {
  host: StandInHost;
}

/** Draws the host's stack of screens, and its sheets and toast above them. */
export function HostView({ host }: Props) {
  const stack = useWatched(host.core.screens.stack);

  return (
    <HostContext value={host}>
      <View style={styles.stack}>
        {stack.map(({ key, name, params }, index) => {
          const shown = index === stack.length - 1;
          return (
            <Layer key={key} shown={shown}>
              {isMainScreen(name) ? (
                <MainTabs name={name} shown={shown} />
              ) : (
                <RootPage name={name} params={params} shown={shown} />
              )}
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
