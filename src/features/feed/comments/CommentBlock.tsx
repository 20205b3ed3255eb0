import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { EmojiText } from '@/components/emoji/EmojiText';
import { feedArticleShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Text, TickedAvatar, Touchable } from '@/components/uiKit';
import { shopLine } from '@/components/widgets/shopLine';
import { CommentHeart } from './CommentHeart';
import { CommentImageGrid } from './CommentImageGrid';
import type { CommentRecord } from './commentList';

interface Props {
  data: CommentRecord;
  /** Drawn after the names. */
  badges?: ReactNode;
  /** Puts the real-name tick on an approved author's avatar. */
  showTick?: boolean;
  /** Where the answered user is named. */
  answeredIn?: 'names' | 'text';
  showPictures?: boolean;
  showReply?: boolean;
  /** Drawn at the right end of the time line. */
  control?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onLike: () => unknown;
  onPress?: () => unknown;
  onLongPress?: () => unknown;
}

const AVATAR = 34;
/** How far the text stands in from the avatar's left edge. */
export const COMMENT_INDENT = AVATAR + 10;
export const LINK_BLUE = '#3f74c4';

/** One comment or reply, without the replies under it: what all comment rows are made of. */
export function CommentBlock(props: Props) {
  const { data, answeredIn = 'names', showPictures = true, showReply = true } = props;
  const { userInfo: author = {}, replyUserInfo: answered, content } = data;
  const drawAnswered = () => (
    <>
      回复<Text style={styles.link}>{answered?.nickname}</Text>：
    </>
  );

  return (
    <Touchable
      holdsButtons
      activeOpacity={1}
      style={props.style}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
    >
      <View style={commonStyles.row}>
        <Touchable
          accessibilityLabel={`${author.nickname ?? '用户'}的头像`}
          onPress={() => openProfile(author.userId)}
        >
          <TickedAvatar source={author.avatar} diameter={AVATAR} ticked={!!(props.showTick && author.v)} />
        </Touchable>
        <View style={styles.who}>
          <View style={commonStyles.row}>
            <Text numberOfLines={1} style={styles.name} onPress={() => openProfile(author.userId)}>
              {author.nickname}
            </Text>
            {answered && answeredIn === 'names' ? (
              <>
                <Text style={styles.joint}> 回复 </Text>
                <Text numberOfLines={1} style={styles.name} onPress={() => openProfile(answered.userId)}>
                  {answered.nickname}
                </Text>
              </>
            ) : null}
            {props.badges}
          </View>
          <Text numberOfLines={1} style={styles.shop}>
            {shopLine(author)}
          </Text>
        </View>
        <CommentHeart data={data} onPress={props.onLike} />
      </View>

      <View style={styles.body}>
        {content ? (
          <EmojiText
            textContent={content}
            textStyles={styles.text}
            drawExtraView={answered && answeredIn === 'text' ? drawAnswered : undefined}
          />
        ) : null}
        {showPictures && (
          <CommentImageGrid
            images={data.image_urls}
            imageContainer={styles.picture}
            containerStyle={styles.pictures}
          />
        )}
        <View style={[commonStyles.row, styles.foot]}>
          <Text style={styles.time}>{feedArticleShowCreateTime(data.created)}</Text>
          {showReply && <Text style={styles.reply}>回复</Text>}
          <View style={commonStyles.fill} />
          {props.control}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  who: { flex: 1, marginLeft: COMMENT_INDENT - AVATAR },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  joint: { flexShrink: 0, fontSize: 13, color: colors.muted },
  shop: { marginTop: 2, fontSize: 11, color: colors.muted },
  body: { marginLeft: COMMENT_INDENT, paddingTop: 6 },
  text: { fontSize: 14, lineHeight: 23, color: colors.text },
  link: { color: LINK_BLUE },
  // Three pictures fit in a row only with the row's right margin.
  pictures: { marginRight: -pageMargin2 },
  picture: { width: 100, height: 100 },
  foot: { marginTop: 8 },
  time: { fontSize: 11, color: colors.muted },
  reply: {
    marginLeft: 10,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.secondary,
    backgroundColor: pageBgColor,
  },
});
