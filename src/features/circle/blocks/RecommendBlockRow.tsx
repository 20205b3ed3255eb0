import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/app/store/useAppState';
import { colors } from '@/components/styles';
import type { BlockRow } from '../feeds/rows';
import { CommonTopicsBlock } from './CommonTopicsBlock';
import { InterLocutionRecommendBlock } from './InterLocutionRecommendBlock';
import { PictureSetRecommendBlock } from './PictureSetRecommendBlock';

/** Draws a block from the host's state. Two kinds take a row but show nothing. */
export const RecommendBlockRow = memo(function RecommendBlockRow({ type }: BlockRow) {
  const { commonTopics, pictureSetRecommendList, feedRecommendInterLocution } = useAppState();
  const block = {
    commonTopics: <CommonTopicsBlock circles={commonTopics?.recommendList ?? []} />,
    pictureSetRecommendList: <PictureSetRecommendBlock sets={pictureSetRecommendList?.recommendList ?? []} />,
    feedRecommendInterLocution: <InterLocutionRecommendBlock question={feedRecommendInterLocution ?? {}} />,
    feedRecommendList: null,
    recommendTopic: null,
  }[type];
  return block && <View style={styles.row}>{block}</View>;
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 10, borderBottomColor: colors.band },
});
