/*
 * Draws a voice message as a pressable bar that widens with its length. The useVoice hook owns the
 * player and hands back whether it is ready, whether it is playing and the press handler; the
 * component turns these into the label, the icon and the seconds beside the bar. While the voice
 * plays, a speaker cycling through three icons takes the place of the still one.
 */
import Volume from 'lucide-react-native/icons/volume';
import Volume1 from 'lucide-react-native/icons/volume-1';
import Volume2 from 'lucide-react-native/icons/volume-2';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { useVoice } from './useVoice';

interface Props {
  auidoUrl: string;
  /** Seconds. */
  duration?: number | string;
}

const WAVES = [Volume, Volume1, Volume2];
const WAVE_MS = 300;

/**
 * Below two seconds the bar keeps its base width of 74. From there each second adds 10, up to ten
 * seconds: 5 gives 124, and 60 gives 174 just as 10 does.
 */
export const voiceBarWidth = (seconds: number) => 74 + (seconds >= 2 ? 10 * Math.min(seconds, 10) : 0);

function PlayingSpeaker() {
  const [frame, setFrame] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setFrame((last) => (last + 1) % WAVES.length), WAVE_MS);
    return () => clearInterval(timer);
  }, []);
  const Speaker = WAVES[frame] ?? Volume2;
  return <Speaker size={18} color={colors.accent} />;
}

export function AudioView({ auidoUrl, duration }: Props) {
  const { isReady, isPlaying, toggle } = useVoice(auidoUrl);
  // A missing or unreadable duration becomes NaN, which falls back to 0; "7.9" is cut to 7.
  const seconds = Math.trunc(Number(duration)) || 0;
  return (
    <Touchable
      accessibilityLabel={isPlaying ? '停止语音' : '播放语音'}
      style={[commonStyles.row, styles.voice]}
      onPress={toggle}
    >
      <View style={[styles.bar, { width: voiceBarWidth(seconds) }]}>
        {isPlaying ? <PlayingSpeaker /> : <Volume2 size={18} color={colors.secondary} />}
      </View>
      {isReady && !!duration && <Text style={styles.length}>{`${seconds}"`}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  voice: { gap: 8 },
  bar: {
    height: 32,
    justifyContent: 'center',
    paddingLeft: 12,
    borderRadius: 16,
    backgroundColor: colors.line,
  },
  length: { fontSize: 13, color: colors.muted },
});
