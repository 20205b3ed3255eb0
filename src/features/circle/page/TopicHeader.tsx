import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import type { Topic } from '@/app/records/topic';
import { isIphoneX, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, NetImage, PillButton, RedTag, Text, Touchable } from '@/components/uiKit';
import { CircleIcon } from '../components/CircleIcon';
import { FactPair } from '../components/FactPair';
import { LIP_HEIGHT, SUMMARY_HEIGHT, TOP_BAR_HEIGHT } from './pageLayout';
import { RelatedQuestions } from './RelatedQuestions';

type Props = { topic: Topic; onJoinPress: () => unknown };

const SOFT_WHITE = 'rgba(255,255,255,0.8)';

function Notice({ topic: { announcementContent, announcementFeedId: _id } }: Pick<Props, 'topic'>) {
  if (!announcementContent) return null;
  return (
    <Touchable
      style={[commonStyles.row, styles.notice]}
      onPress={() => _id && navigation.push('CycleDetail', { _id }, true)}
    >
      <RedTag>公告</RedTag>
      <Text numberOfLines={1} style={styles.noticeText}>
        {announcementContent}
      </Text>
      <Arrow color={SOFT_WHITE} />
    </Touchable>
  );
}

/** What a circle is about, over its blurred cover. Without pictures it only keeps the tabs clear of the top bar. */
export function TopicHeader({ topic, onJoinPress }: Props) {
  const { imgUrlList, title, desc, follower_count = 0, feedNum = 0, interLocutionList } = topic;
  if (!imgUrlList) return <View style={{ height: TOP_BAR_HEIGHT }} />;
  const joined = isOne(topic.favorite);
  return (
    <View style={styles.header}>
      <NetImage source={imgUrlList[0] && `${imgUrlList[0]}?imageMogr2/blur/100x20`} style={styles.backdrop} />
      <LinearGradient colors={['rgba(0,0,0,0.4)', 'rgba(0,0,0,0.7)']} style={styles.backdrop} />
      <View style={styles.summary}>
        <View style={[commonStyles.row, styles.nameRow]}>
          <CircleIcon pictures={imgUrlList} size={59} radius={10} />
          <View style={commonStyles.fill}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <FactPair first={`${follower_count}人参与`} second={`${feedNum}动态`} color={SOFT_WHITE} />
          </View>
          <PillButton text={joined ? '已加入' : '+ 加入 '} quiet={joined} height={30} onPress={onJoinPress} />
        </View>
        <Text numberOfLines={2} style={styles.desc}>
          {desc}
        </Text>
        <Notice topic={topic} />
      </View>
      <View style={styles.lip} />
      {interLocutionList && <RelatedQuestions questions={interLocutionList} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: TOP_BAR_HEIGHT, overflow: 'hidden', backgroundColor: colors.slate },
  backdrop: { position: 'absolute', top: 0, width: windowWidth, height: isIphoneX() ? 312 : 280 },
  summary: {
    height: SUMMARY_HEIGHT,
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 15,
    paddingBottom: 14,
  },
  nameRow: { gap: 12 },
  title: { marginBottom: 6, fontSize: 20, fontWeight: '700', color: colors.white },
  desc: { fontSize: 13, lineHeight: 20, color: SOFT_WHITE },
  notice: {
    height: 34,
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.14)',
  },
  noticeText: { flex: 1, fontSize: 12, color: colors.white },
  lip: {
    height: LIP_HEIGHT,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
  },
});
