import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text, type Row } from '@/components/uiKit';
import { ContestListScreen } from '../components/ContestListScreen';
import type { Arbitrator } from '../types';
import { getWorkVoteArbitratorListAPI } from '../workVoteApi';
import { ArbitratorItem } from './ArbitratorItem';

export class WorkVoteNounScreen extends ContestListScreen<'WorkVoteNoun', Arbitrator> {
  override getHeaderProps() {
    return { title: '大赛评委', back: true };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getWorkVoteArbitratorListAPI(offset);
  }

  override _getHeaderComponent() {
    return <Text style={styles.note}>排名不分先后，点击头像查看评委简介</Text>;
  }

  override renderItem = ({ item }: Row<Arbitrator>) => <ArbitratorItem judge={item} />;
}

const styles = StyleSheet.create({
  note: {
    paddingVertical: 12,
    fontSize: 12,
    fontWeight: '700',
    fontStyle: 'italic',
    color: colors.muted,
    textAlign: 'center',
  },
});
