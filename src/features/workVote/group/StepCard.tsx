/*
 * Draws one upload step as a card that can be locked, open or already saved. Its look follows
 * entirely from the `card` it is given; it holds no state and leaves the press to its parent.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { phaseColors } from '@/assets/workVote/contestColors';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import type { StepCardInfo } from './stepCards';

/**
 * Shared by the card and its cover, so that the image fills the card from top to bottom.
 */
const HEIGHT = 115;

export function StepCard({ card, onPress }: { card: StepCardInfo; onPress: () => unknown }) {
  // The two flags are read separately. A card that is saved but not open shows its cover and '已上传'
  // together with the lock, and cannot be pressed.
  const { title, hint, isOpen, isSaved, cover } = card;
  // The cover is rendered first, so the texts paint over it, and the veil darkens it to keep white
  // text readable. The `!!` matters because a bare 0 or '' would reach React Native as a string or
  // number outside a Text.
  return (
    <Touchable
      disabled={!isOpen}
      activeOpacity={0.85}
      style={[styles.card, !isOpen && styles.locked]}
      onPress={onPress}
    >
      {!!isSaved && (
        <View style={StyleSheet.absoluteFill}>
          <NetImage source={cover} style={styles.cover} />
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
        </View>
      )}
      <View style={[commonStyles.row, styles.head]}>
        {!isOpen && (
          <View accessibilityLabel="未解锁">
            <Lock size={19} color={colors.white} />
          </View>
        )}
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={[commonStyles.row, styles.foot]}>
        <Text style={styles.small}>{hint}</Text>
        <Text style={styles.small}>{'立即上传 >>'}</Text>
      </View>
      <Text style={[styles.badge, !!isSaved && styles.savedBadge]}>{isSaved ? '已上传' : '待上传'}</Text>
    </Touchable>
  );
}

/**
 * Hiding the overflow cuts the cover and the corner badge to the card's rounded corners. The badge
 * is positioned absolutely, so the two rows are centred as if it were not there.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    justifyContent: 'center',
    gap: 14,
    marginBottom: 10,
    paddingHorizontal: 18,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.slate,
  },
  locked: { backgroundColor: colors.placeholder },
  cover: { width: windowWidth - 2 * pageMargin2, height: HEIGHT },
  veil: { backgroundColor: 'rgba(0,0,0,0.6)' },
  head: { gap: 6 },
  title: { fontSize: 21, fontWeight: '700', color: colors.white },
  foot: { justifyContent: 'space-between' },
  small: { fontSize: 12, color: colors.white },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: 'rgba(255,255,255,0.22)',
  },
  savedBadge: { backgroundColor: phaseColors.signUp },
});
