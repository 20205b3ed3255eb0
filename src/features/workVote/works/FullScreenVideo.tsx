import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet } from 'react-native';
import { BarButton } from '@/components/bars/BarButton';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { Overlay } from '@/components/dialogs/Overlay';
import { navBarMetrics } from '@/components/metrics';
import { colors } from '@/components/styles';
import { VideoPlayer } from '@/platform/VideoPlayer';

export function FullScreenVideo({ uri, onBack }: { uri: string; onBack: () => unknown }) {
  return (
    <Overlay visible dim={1} onBackKey={onBack}>
      <LightStatusBar />
      <VideoPlayer uri={uri} />
      <BarButton
        label="退出播放"
        icon={ChevronLeft}
        iconSize={26}
        color={colors.white}
        style={styles.back}
        onPress={onBack}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: navBarMetrics.statusBarH, left: 0 },
});
