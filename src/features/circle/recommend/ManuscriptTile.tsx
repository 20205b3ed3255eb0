/*
 * Draws one recommended manuscript as a half-width tile with picture, author, date and tags, and
 * opens its detail page on a press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecommendHistoryItem } from '@/app/api/gallery';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { TagChips } from '@/components/tags/TagChips';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { ManuscriptPicture } from '@/features/manuscript/components/ManuscriptPicture';

/**
 * Two tiles leave 40 of the window free. At a window width of 390 each is 175 wide, and the list's
 * side padding of 15 leaves 10 between them.
 */
const WIDTH = (windowWidth - 40) / 2;
const MOST_TAGS = 3;

/** 20200314 reads "03-14". */
const monthAndDay = (dateCode?: number) => String(dateCode ?? '').replace(/^\d{4}(\d\d)(\d\d)$/, '$1-$2');

export const ManuscriptTile = memo(function ManuscriptTile({
  item: { feed, dateCode },
}: {
  item: RecommendHistoryItem;
}) {
  // An item may come without its post, and then nothing is drawn for it.
  if (!feed) return null;
  // Splitting with a limit drops the surplus tags: 'a#b#c#d' becomes 'a#b#c'. A missing date gives
  // an empty text, and a number without exactly eight digits is shown unchanged.
  return (
    <Touchable
      activeOpacity={0.9}
      style={styles.tile}
      onPress={() => navigation.push('MSDetail', { _id: feed._id })}
    >
      <ManuscriptPicture manuscript={feed} width={WIDTH} height={WIDTH * 1.29} style={styles.picture} />
      <View style={[commonStyles.row, styles.byline]}>
        <Avatar source={feed.userInfo?.avatar} diameter={20} />
        <Text numberOfLines={1} style={styles.nickname}>
          {feed.userInfo?.nickname}
        </Text>
        <Text style={styles.date}>{monthAndDay(dateCode)}</Text>
      </View>
      <TagChips tag={feed.tag?.split('#', MOST_TAGS).join('#')} height={18} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tile: { width: WIDTH, gap: 8 },
  picture: { borderRadius: 8 },
  byline: { gap: 6 },
  nickname: { flex: 1, fontSize: 12 },
  date: { fontSize: 11, color: colors.muted },
});
