import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, type Row } from '@/components/uiKit';
import { RuleBlock } from '../components/RuleBlock';
import type { WorkVoteGrade } from '../types';
import { getWorkVoteGradeListAPI } from '../workVoteApi';
import { JudgeListScreen } from './JudgeListScreen';
import { WorkVoteGradeCard } from './WorkVoteGradeCard';

const RULES = [
  '1、所有评委打分结束后，才会公开此组参评评委；',
  '2、评分将去掉一个最高分和一个最低分，取平均分；',
  '3、公布结果时只展示参评评委，不展示各自具体评分；',
  '4、比赛为百分制，为避免打分错误，不支持输入10分以下分值。',
];

export class WorkVoteMarkScreen extends JudgeListScreen<'WorkVoteMark', WorkVoteGrade> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="评分系统" />;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getWorkVoteGradeListAPI(offset);
  }

  override flatListStyle() {
    return styles.white;
  }

  override _getHeaderComponent() {
    return (
      <View style={styles.rules}>
        <RuleBlock heading="评分规则" lines={RULES} />
      </View>
    );
  }

  override renderItem = ({ item }: Row<WorkVoteGrade>) => <WorkVoteGradeCard group={item} />;
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  rules: { paddingBottom: 18 },
});
