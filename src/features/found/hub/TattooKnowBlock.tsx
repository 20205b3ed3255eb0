/*
 * Shows a handful of knowledge articles above a button that fetches another batch. The fetched
 * batch is stored together with the `articles` array it replaced, and it is shown only while the
 * parent still passes that same array. During the request `loading` drives an icon that turns in
 * whole rounds, so the animation may outlast the request.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { getRefreshTattooKnowList } from '../api';
import { TitleRow } from '../lists/TitleRow';
import { ArticleKind, type ArticleSummary } from '../types';
import { HubBlock } from './HubBlock';

interface Props {
  articles: ArticleSummary[];
}

const TURN = {
  toValue: 1,
  duration: 1000,
  easing: Easing.linear,
  useNativeDriver: true,
  isInteraction: false,
};

/** Once it has begun a turn it finishes it, however soon `loading` ends. */
function TurningIcon({ loading }: { loading: boolean }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isTurning, setTurning] = useState(false);
  // State is set during render here; the `!isTurning` check ends the repeat after one pass.
  // Nothing but a completed turn sets it back to false.
  if (loading && !isTurning) setTurning(true);
  // Reads the latest `loading` when a turn ends. As a dependency of the effect it would run the
  // cleanup on each change and stop the icon halfway.
  const goesOn = useEffectEvent(() => loading);

  useEffect(() => {
    function turn() {
      progress.setValue(0);
      // A turn lasts 1000 ms: a request of 300 ms gives one turn, one of 1200 ms gives two. When
      // the cleanup stops the animation, `finished` is false, so neither a new turn nor a state
      // change follows.
      Animated.timing(progress, TURN).start(
        ({ finished }) => finished && (goesOn() ? turn() : setTurning(false)),
      );
    }
    if (isTurning) turn();
    return () => progress.stopAnimation();
  }, [isTurning, progress]);

  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View testID="turning-icon" style={{ transform: [{ rotate }] }}>
      <RefreshCw size={14} color={colors.accent} />
    </Animated.View>
  );
}

/** A few pieces of knowledge, which the reader can swap for others until the page is refreshed. */
export function TattooKnowBlock({ articles }: Props) {
  const [swap, setSwap] = useState<{ replaced: ArticleSummary[]; data: ArticleSummary[] }>();
  const [loading, setLoading] = useState(false);

  async function fetchOthers() {
    setLoading(true);
    const res = await getRefreshTattooKnowList();
    // A failed or malformed answer leaves the earlier swap in place. `articles` is the array from
    // the render whose button was pressed, and it is compared by identity later.
    if (res.isOk && Array.isArray(res.data.data)) setSwap({ replaced: articles, data: res.data.data });
    setLoading(false);
  }

  return (
    <HubBlock
      title="纹身常识"
      icon={BookOpen}
      color={colors.green}
      onAll={() => navigation.push('CommonList', { type: ArticleKind.knowledge })}
    >
      {(swap?.replaced === articles ? swap.data : articles).map((item, index) => (
        <TitleRow key={index} item={item} isHot={item.hot === 1} style={styles.article} />
      ))}
      <Touchable style={[commonStyles.row, styles.swap]} onPress={fetchOthers}>
        <TurningIcon loading={loading} />
        <Text style={styles.swapText}>换一换</Text>
      </Touchable>
    </HubBlock>
  );
}

const styles = StyleSheet.create({
  article: { height: 40 },
  swap: { justifyContent: 'center', gap: 6, height: 42 },
  swapText: { fontSize: 13, color: colors.accent },
});
