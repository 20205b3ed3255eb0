/*
 * Plays a looping video that both the user and the host's media module can pause. The inner player
 * follows the orders kept in the host core under its view's name and mixes them with taps in one
 * local `paused` state, so the latest of the two wins. The two exported views wrap it: one shows
 * the bare video, the other adds a caption. They pass different names, so an order for one leaves
 * the other alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { VideoPlayerName } from '@/app/host/modules/media';
import type { VideoDetailViewProps, VideoPlayerViewProps } from '@/app/host/views';
import { PlayMark } from '@/assets/feed/PlayMark';
import { EmojiText } from '@/components/emoji/EmojiText';
import { VideoLoop } from '@/platform/VideoLoop';
import { useHost } from '../HostContext';
import { useHostPages } from './home/homeRecord';

/** Starts by itself, which a browser allows only without sound, and follows its module's orders and the user's taps. */
function Player({ name, path }: { name: VideoPlayerName; path: string }) {
  const orders = useHost().core.playerOrders[name];
  const [paused, setPaused] = useState(false);
  // Counts the resets and serves as the key of `VideoLoop`: a new number makes React drop the old
  // player and mount a fresh one.
  const [resets, setResets] = useState(0);
  // What `watch` returns goes back to React as the cleanup, so a player that has left the screen
  // no longer hears orders.
  useEffect(
    () =>
      orders.watch(() => {
        // A reset leaves `paused` as it is, so a paused video stays paused after it. An order that
        // is neither `reset` nor `pause` lets the video run.
        if (orders.get() === 'reset') setResets((count) => count + 1);
        else setPaused(orders.get() === 'pause');
      }),
    [orders],
  );

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={paused ? '播放' : '暂停'}
      style={styles.player}
      onPress={() => setPaused(!paused)}
    >
      <VideoLoop key={resets} uri={path} paused={paused} />
      {paused && <PlayMark size={64} />}
    </Pressable>
  );
}

export function PlainPlayer({ style, data }: VideoPlayerViewProps) {
  return (
    <View style={style}>
      <Player name="AdVideoPlayerView" path={data.path} />
    </View>
  );
}

/** The video, with its author and its text over the foot. */
export function DetailPlayer({ style, data: { path, feed, userId } }: VideoDetailViewProps) {
  const { show } = useHostPages();
  // A feed may come without its author; the empty object then leaves both fields undefined, and
  // the caption is drawn without them.
  const { avatar, nickname } = feed.userInfo ?? {};
  // The caption is a sibling laid over the player, not its child, so a tap on the author opens the
  // user's page without pausing the video. Without a `userId` the author row is left out and the
  // text remains.
  return (
    <View style={style}>
      <Player name="AdVideoPlayerDetail" path={path} />
      <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.75)']} style={styles.caption}>
        {userId ? (
          <Pressable
            accessibilityRole="button"
            style={styles.author}
            onPress={() => show('User', { userId })}
          >
            {avatar ? <Image source={{ uri: avatar }} style={styles.avatar} /> : null}
            <Text style={styles.nickname}>{nickname}</Text>
          </Pressable>
        ) : null}
        <EmojiText textContent={feed.content} textStyles={styles.text} />
      </LinearGradient>
    </View>
  );
}

/**
 * The player takes its size from the outer view by `flex: 1`, so that view's `style` must give it
 * a height. The caption's top padding leaves the gradient room to darken before the text begins.
 */
const styles = StyleSheet.create({
  player: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 8,
    paddingTop: 30,
    paddingHorizontal: 15,
  },
  author: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  avatar: { width: 34, height: 34, borderRadius: 17 },
  nickname: { fontSize: 15, fontWeight: '600', color: '#fff' },
  text: { fontSize: 14, lineHeight: 22, color: '#fff' },
});
