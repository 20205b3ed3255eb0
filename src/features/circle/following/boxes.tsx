import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';
import type { PictureSet } from '@/app/records/pictureSet';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import type { UserInfo } from '@/app/records/user';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, RedTag, Text, Touchable } from '@/components/uiKit';
import { openQuestion } from '@/features/feed/actions/open';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { useNewestFeed } from '@/features/feed/components/useShownFeed';
import { CircleIcon } from '../components/CircleIcon';
import { FactPair } from '../components/FactPair';
import { INDENT, INDENTED_WIDTH } from '../components/indentedCard';
import { openPictureSet, StackedCover } from '../components/setParts';
import { SetFacts } from './headers';

const PICTURE_SIZE = 44;

type BoxProps = { picture?: ReactNode; onPress: () => unknown; holdsButtons?: boolean; children: ReactNode };

/** A pale panel under the author's name that leads to what the update is about. */
function LightBox({ picture, children, ...touch }: BoxProps) {
  return (
    <Touchable {...touch} style={[commonStyles.row, styles.box]}>
      {picture}
      <View style={styles.texts}>{children}</View>
      <Arrow />
    </Touchable>
  );
}

function Line({ children }: { children?: string }) {
  return (
    <Text numberOfLines={1} style={styles.line}>
      {children}
    </Text>
  );
}

export function UserBox({ user }: { user?: UserInfo }) {
  if (!user) return null;
  return (
    <LightBox holdsButtons onPress={() => openProfile(user.userId)}>
      <FeedAuthorHeader userInfo={user} avatarWidth={40} avatarStyle={styles.flush} />
    </LightBox>
  );
}

export function FeedBox({ feed: given }: { feed?: Feed }) {
  const feed = useNewestFeed(given);
  if (!feed) return null;
  return (
    <LightBox
      picture={<CircleIcon pictures={feed.image_urls} size={PICTURE_SIZE} radius={4} />}
      onPress={() => navigation.push('CycleDetail', feed, true)}
    >
      <EmojiText numberOfLines={1} textContent={feed.content} textStyles={styles.line} />
      <FactPair first={`${feed.visitCount ?? 0}浏览`} second={`${feed.like_count ?? 0}个赞`} />
    </LightBox>
  );
}

export function SetBox({ set }: { set?: PictureSet }) {
  if (!set) return null;
  return (
    <LightBox
      picture={<StackedCover cover={set.cover} size={PICTURE_SIZE} />}
      onPress={() => openPictureSet(set)}
    >
      <Line>{set.title}</Line>
      <SetFacts set={set} />
    </LightBox>
  );
}

export function QuestionBox({ question }: { question?: InterLocution }) {
  if (!question) return null;
  return (
    <LightBox
      picture={<CircleIcon pictures={question.imgUrlList} size={PICTURE_SIZE} radius={4} />}
      onPress={() => openQuestion(question.interLocutionId)}
    >
      <Line>{`【话题】${question.title ?? ''}`}</Line>
    </LightBox>
  );
}

export function OfferBox({ offer }: { offer?: SpecialTattoo }) {
  if (!offer) return null;
  const { _id, image_urls, specialType, title, content, price = '', cost } = offer;
  return (
    <LightBox
      picture={!!image_urls?.length && <CircleIcon pictures={image_urls} size={66} radius={4} />}
      onPress={() => navigation.push('SalesDetail', { _id })}
    >
      <View style={[commonStyles.row, styles.spaced]}>
        {specialType === SpecialType.groupBuy && <RedTag>特价团购</RedTag>}
        <Line>{title}</Line>
      </View>
      <EmojiText numberOfLines={1} textContent={content} textStyles={styles.note} />
      <View style={[commonStyles.row, styles.spaced]}>
        <Text style={styles.price}>{`￥${price}`}</Text>
        {cost ? <Text style={[styles.note, styles.struck]}>{`￥${cost}`}</Text> : null}
      </View>
    </LightBox>
  );
}

const styles = StyleSheet.create({
  box: {
    width: INDENTED_WIDTH,
    gap: 10,
    marginLeft: INDENT,
    padding: 9,
    borderRadius: 8,
    backgroundColor: colors.ground,
  },
  texts: { flex: 1, gap: 4 },
  flush: { marginLeft: 0 },
  line: { flexShrink: 1, fontSize: 14, color: colors.text },
  spaced: { gap: 5 },
  note: { fontSize: 12, color: colors.muted },
  price: { fontSize: 15, fontWeight: '600', color: colors.red },
  struck: { textDecorationLine: 'line-through' },
});
