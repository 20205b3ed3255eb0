/*
 * Provides sections of the discover page that depend on their props alone: the feature pictures,
 * the topics, the banner and the news. None of them keeps state; a press leaves through
 * `navigation.push`, or through `JSActivity.go` for the banner. Picture sizes are worked out once
 * from the window's width when the module loads, so they do not follow a later change of width.
 */
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, View } from 'react-native';
import { counted } from '@/app/counted';
import { JSActivity } from '@/app/host/JSActivity';
import { parseRecord } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import type { InterLocution } from '@/app/records/interLocution';
import { SpecialType } from '@/app/records/specialTattoo';
import { SpecialPriceTile, TrainingTile } from '@/assets/found/featureTiles';
import { EmojiText } from '@/components/emoji/EmojiText';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, NetImage, Text, Touchable } from '@/components/uiKit';
import { ArticleLine } from '../lists/ArticleRow';
import { ArticleKind, type ArticleSummary, type FindBanner } from '../types';
import { HubBlock } from './HubBlock';

/**
 * A window 375 wide gives (375 - 39) / 2 = 168 per tile. The two height ratios, 230/336 and
 * 345/504, both reduce to 115/168, so the tiles come out equally high, here 115. Changing one
 * ratio alone would make the pair uneven.
 */
const TILE_WIDTH = Math.trunc((windowWidth - 39) / 2);
/**
 * At a width of 375 the banner is 358 wide and 358 * 168 / 716 = 84 high.
 */
const BANNER_WIDTH = windowWidth - 17;

export function FeaturePictures() {
  return (
    <View style={styles.features}>
      <Touchable
        activeOpacity={0.8}
        onPress={counted('found_training_fan', () => navigation.push('JSh5SourceView'))}
      >
        <TrainingTile width={TILE_WIDTH} height={Math.trunc((TILE_WIDTH * 230) / 336)} />
      </Touchable>
      <Touchable
        activeOpacity={0.8}
        onPress={() => navigation.push('SalesTattooList', { specialType: SpecialType.groupBuy })}
      >
        <SpecialPriceTile width={TILE_WIDTH} height={Math.trunc((TILE_WIDTH * 345) / 504)} />
      </Touchable>
    </View>
  );
}

/**
 * Without a `hotReplyFeed` there is no avatar and the text gets `undefined`. The quotation marks
 * are added only around existing content, so an empty pair never shows. A missing `reply` reads as
 * 0人参与.
 */
function TopicRow({ topic }: { topic: InterLocution }) {
  const { interLocutionId, title, reply, hotReplyFeed: answer } = topic;
  return (
    <Touchable
      style={styles.topic}
      onPress={() => navigation.push('QuestionAndAnswer', { _id: interLocutionId })}
    >
      <Text numberOfLines={1} style={styles.question}>
        {title}
      </Text>
      <View style={[commonStyles.row, styles.answerLine]}>
        {answer && <Avatar source={answer.userInfo?.avatar} diameter={20} />}
        <EmojiText
          numberOfLines={1}
          textContent={answer?.content && `“${answer.content}”`}
          textStyles={styles.answer}
        />
        <Text style={styles.replies}>{`${reply ?? 0}人参与`}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Rows are keyed by their place, so after a refresh a row is reused for whichever topic now stands
 * there. That works because `TopicRow` holds no state of its own.
 */
export function TopicsBlock({ topics }: { topics: InterLocution[] }) {
  return (
    <HubBlock
      title="精选话题"
      icon={MessagesSquare}
      color={colors.accent}
      onAll={() => navigation.push('InterLocutionList')}
    >
      {topics.map((topic, index) => (
        <TopicRow key={index} topic={topic} />
      ))}
    </HubBlock>
  );
}

/**
 * `params` arrives as JSON text and is parsed only on the press; broken text becomes an empty
 * record, so the target still opens. The defaults stand in for `undefined` only, and a null `type`
 * or `url` would go to the host as it is.
 */
export function HubBanner({ banner: { img, type = '', url = '', params } }: { banner: FindBanner }) {
  return (
    <Touchable
      accessibilityLabel="活动横幅"
      activeOpacity={0.8}
      style={styles.bannerButton}
      onPress={() => JSActivity.go(type, url, parseRecord(params))}
    >
      <NetImage source={img} style={styles.banner} />
    </Touchable>
  );
}

/**
 * Uses the bare `ArticleLine`, not the card, and passes `cover` as the picture where `ArticleRow`
 * passes `img`.
 */
export function InformationBlock({ articles }: { articles: ArticleSummary[] }) {
  return (
    <HubBlock
      title="纹身资讯"
      icon={Newspaper}
      color={colors.blue}
      onAll={() => navigation.push('CommonSenseList', { type: ArticleKind.news })}
    >
      {articles.map((item, index) => (
        <ArticleLine key={index} item={item} picture={item.cover} readsWord="阅读    " />
      ))}
    </HubBlock>
  );
}

const styles = StyleSheet.create({
  features: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 6,
    paddingBottom: pageMargin2,
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.white,
  },
  topic: { marginHorizontal: pageMargin2, paddingTop: 8, paddingBottom: 12 },
  question: { fontSize: 15, fontWeight: '500', color: colors.ink },
  answerLine: { gap: 6, marginTop: 8 },
  answer: { flex: 1, fontSize: 13, color: colors.secondary },
  replies: { marginLeft: 8, fontSize: 12, color: colors.muted },
  bannerButton: { alignSelf: 'center', marginTop: 8 },
  banner: { width: BANNER_WIDTH, height: Math.trunc((BANNER_WIDTH * 168) / 716), borderRadius: 8 },
});
