/*
 * Holds the small blocks that cards put together around a post: place and time, circle, mentioned
 * artist, question and manuscript. Each takes the data it shows and an optional `style`, and most
 * carry the common `block` margins. `CircleChip`, `MentionBlock` and `QuestionBand` return null
 * when they have nothing to show, so a card can place them without checking first.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Orbit from 'lucide-react-native/icons/orbit';
import { useReducer } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { sameId } from '@/app/records/common';
import { CompanyRole } from '@/app/records/company';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';
import { regionName } from '@/app/regions';
import { feedShowCreateTimeWithoutHour } from '@/components/format';
import { useForeground } from '@/components/hooks';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Avatar, Text, Touchable } from '@/components/uiKit';
import { openCircle, openManuscript, openQuestion } from '../actions/open';
import { LinkBand } from './LinkBand';

interface Block {
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the question and manuscript bands, whose pictures of 33 and 51 must both fit into it.
 */
const BAND_HEIGHT = 57;

/**
 * Puts the province before the city. Where both have the same code the name appears once, and an
 * empty city name adds no trailing space.
 */
export function placeOf(author?: UserInfo) {
  const city = sameId(author?.city, author?.province) ? '' : regionName(author?.city);
  return regionName(author?.province) + (city && ` ${city}`);
}

export function PlaceAndTime({ feed, style }: Block & { feed: Feed }) {
  // What was new when the user left is no longer.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The counter's value is never read. Raising it only makes React render again, which works out
  // the age of the post anew.
  useForeground(redraw);
  return (
    <View style={[commonStyles.row, styles.block, style]}>
      <MapPin size={12} color={colors.muted} />
      <Text numberOfLines={1} style={styles.place}>
        {`${placeOf(feed.userInfo)}  |  ${feedShowCreateTimeWithoutHour(feed.created)}`}
      </Text>
    </View>
  );
}

/**
 * Either an id or a title is enough to show the chip. With an id alone, the text ends after its
 * fixed beginning.
 */
export function CircleChip({ topic, style }: Block & Pick<Feed, 'topic'>) {
  if (!topic?.topicId && !topic?.title) return null;
  return (
    <View style={[commonStyles.row, styles.block, style]}>
      <Touchable style={[commonStyles.row, styles.chip]} onPress={() => openCircle(topic.topicId)}>
        <Orbit size={14} color={colors.blue} />
        <Text numberOfLines={1} style={styles.chipText}>{`来自圈子：${topic.title ?? ''}`}</Text>
        <Arrow size={12} color={colors.blue} />
      </Touchable>
    </View>
  );
}

/**
 * Pressing anywhere in the block opens the mentioned user's profile. Every role other than owner,
 * a missing one included, is labelled 纹身师.
 */
export function MentionBlock({
  user,
  avatarSize = 26,
  style,
}: Block & { user?: UserInfo; avatarSize?: number }) {
  if (!user) return null;
  return (
    <Touchable style={[styles.block, style]} onPress={() => openProfile(user.userId)}>
      <Text numberOfLines={1} style={styles.mention}>{`提到纹身师：${user.nickname ?? ''}`}</Text>
      <View style={[commonStyles.row, styles.mentionBand]}>
        <Avatar source={user.avatar} diameter={avatarSize} />
        <Text numberOfLines={1} style={styles.mentionName}>
          {user.nickname}
        </Text>
        <Text style={styles.mentionRole}>{user.companyRole === CompanyRole.owner ? '主理人' : '纹身师'}</Text>
      </View>
    </Touchable>
  );
}

interface QuestionProps extends Block {
  question: Feed['interLocution'];
  /** Stands before the title. */
  label?: string;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * The default label stands in only for `undefined`, so an empty string shows the title alone.
 * `styling` carries just `style` and `titleStyle`, both handed to the band.
 */
export function QuestionBand({ question, label = '【话题】', ...styling }: QuestionProps) {
  if (!question?.interLocutionId && !question?.title) return null;
  return (
    <LinkBand
      {...styling}
      height={BAND_HEIGHT}
      picture={question.imgUrlList?.[0]}
      pictureSize={33}
      title={`${label}${question.title ?? ''}`}
      onPress={() => openQuestion(question.interLocutionId)}
    />
  );
}

/**
 * An `onPress` from the caller replaces opening the manuscript. `style` goes to the wrapper and so
 * moves the line and the band together, while the band keeps its own margins.
 */
export function ManuscriptNote({ feed, onPress, style }: Block & { feed: Feed; onPress?: () => unknown }) {
  return (
    <View style={style}>
      <Text style={[styles.block, styles.note]}>发布了新手稿，赶快围观！</Text>
      <LinkBand
        height={BAND_HEIGHT}
        picture={feed.image_urls?.[0]}
        pictureSize={51}
        title={feed.title}
        onPress={onPress ?? (() => openManuscript(feed._id))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 12, marginLeft: pageMargin2, marginRight: pageMargin2 },
  place: { flexShrink: 1, marginLeft: 4, fontSize: 12, color: colors.muted },
  chip: { flexShrink: 1, height: 26, paddingHorizontal: 8, borderRadius: 13, backgroundColor: '#edf3ff' },
  chipText: { flexShrink: 1, marginLeft: 5, marginRight: 2, fontSize: 12, color: colors.blue },
  mention: { fontSize: 13, color: colors.secondary },
  mentionBand: {
    height: 40,
    marginTop: 8,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  mentionName: { flex: 1, marginHorizontal: 8, fontSize: 13, fontWeight: '500', color: colors.text },
  mentionRole: { fontSize: 12, color: colors.muted },
  note: { fontSize: 16, color: colors.ink },
});
