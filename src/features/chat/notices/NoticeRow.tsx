/*
 * Draws one notice of a list. `noticeLook` turns the record into the names, the text and the flags
 * that shape the row, while the time, the picture and the read mark come straight from the record.
 * The row keeps no state: a tap hands the notice back through `onPress`, and the row loses its
 * unread look once the list passes a record with `read` set.
 */
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { EmojiText } from '@/components/emoji/EmojiText';
import { feedMessageCreateTime } from '@/components/format';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NameLines, NetImage, Text, Touchable } from '@/components/uiKit';
import type { FeedNotice } from '../types';
import { noticeLook } from './noticeLook';

interface Props {
  data: FeedNotice;
  onPress: (notice: FeedNotice) => unknown;
}

export function NoticeRow({ data, onPress }: Props) {
  // With `hasProfile` false the avatar's own handler opens nothing, as for notices that the
  // platform sends.
  const { name, note, text, isCompact, hasProfile } = noticeLook(data);
  // Only the first picture is shown; a missing `extra` or an empty list gives undefined, and then
  // no image is rendered at all.
  const picture = data.extra?.image_urls?.[0];
  // Built once because both layouts use it: beside the text in a compact row, below it otherwise.
  const time = <Text style={styles.time}>{feedMessageCreateTime(data.created)}</Text>;
  const side = isCompact ? 48 : 52;

  return (
    <Touchable
      holdsButtons
      testID={data.read ? 'read-notice' : 'unread-notice'}
      style={[styles.row, !data.read && styles.unread]}
      onPress={() => onPress(data)}
    >
      <Touchable
        holdsButtons={!hasProfile}
        accessibilityLabel={`${name ?? ''}的头像`}
        onPress={() => hasProfile && openProfile(data.userInfo?.userId)}
      >
        <Avatar diameter={39} source={data.userInfo?.avatar} />
      </Touchable>
      <View style={styles.texts}>
        <View style={commonStyles.row}>
          <NameLines name={name} note={note} />
        </View>
        {isCompact ? (
          <View style={[commonStyles.row, styles.compact]}>
            <Text style={styles.text}>{text}</Text>
            {time}
          </View>
        ) : (
          <>
            <EmojiText textContent={text} textStyles={styles.text} />
            {time}
          </>
        )}
      </View>
      {!!picture && <NetImage source={picture} style={[styles.picture, { width: side, height: side }]} />}
    </Touchable>
  );
}

/**
 * `unread` comes after `row` in the style array, so its background replaces the white one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    padding: pageMargin2,
    backgroundColor: colors.white,
  },
  unread: { backgroundColor: '#fffdf6' },
  texts: { flex: 1, gap: 6 },
  compact: { flexWrap: 'wrap', columnGap: 10 },
  text: { fontSize: 14, lineHeight: 22, color: colors.text },
  time: { fontSize: 11, color: colors.placeholder },
  picture: { borderRadius: 4, backgroundColor: colors.ground },
});
