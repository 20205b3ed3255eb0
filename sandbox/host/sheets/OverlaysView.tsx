/*
 * Draws the sheets and the toast held by the core's overlays. It only watches these two values and
 * neither adds nor removes anything; each sheet arrives as a finished view with its own key.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { useWatched } from '@/app/Watched';
import { useHost } from '../HostContext';

// In a browser the layer's modals are drawn at z-index 9999.
const ABOVE_MODALS = 10_000;

export function OverlaysView() {
  const { overlays } = useHost().core;
  // The sheets share one z-index, so array order decides: a later sheet covers an earlier one, and
  // the toast, drawn last, lies over them all.
  const sheets = useWatched(overlays.sheets);
  const toast = useWatched(overlays.toast);

  return (
    <>
      {sheets.map(({ key, view }) => (
        <View key={key} style={[StyleSheet.absoluteFill, styles.sheet]}>
          {view}
        </View>
      ))}
      {toast && (
        <View style={styles.toastRow}>
          <View accessibilityRole="alert" style={styles.toast}>
            {!toast.succeeded && <CircleAlert size={17} color="#ffffff" />}
            <Text style={styles.toastText}>{toast.text}</Text>
          </View>
        </View>
      )}
    </>
  );
}

/**
 * The toast row takes no touches, so whatever is beneath it can still be pressed.
 */
const styles = StyleSheet.create({
  sheet: { zIndex: ABOVE_MODALS },
  toastRow: {
    position: 'absolute',
    left: 36,
    right: 36,
    bottom: 120,
    alignItems: 'center',
    zIndex: ABOVE_MODALS,
    pointerEvents: 'none',
  },
  toast: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 18,
    paddingVertical: 11,
    borderRadius: 20,
    backgroundColor: 'rgba(28, 28, 30, 0.9)',
  },
  toastText: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '#ffffff', textAlign: 'center' },
});
