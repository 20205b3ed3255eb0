import { ScrollView, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin } from '@/components/styles';
import { ArrowLink, CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { columnStyles, VotingScreen } from '../voting/VotingScreen';
import { getVoteHome } from '../workVoteNewApi';

const renderTrophyLink = () => (
  <ArrowLink
    text="往届奖杯"
    fontSize={13}
    color={colors.text}
    style={{ marginRight: pageMargin }}
    onPress={() => navigation.push('PreviousTrophy')}
  />
);

export class PastGameScreen extends VotingScreen<'PastGame'> {
  override getDataByApi() {
    return getVoteHome(this.navigationParams.year);
  }

  protected override getJudgesNum() {
    return Number(this.navigationParams.judgesNum);
  }

  protected override getEntryQuery() {
    return { year: this.navigationParams.year };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="往年比赛" renderRightView={renderTrophyLink} />;
  }

  override renderBody() {
    return (
      <View style={[commonStyles.fill, columnStyles.columns]}>
        <ScrollView style={columnStyles.groups}>{this.renderGroups()}</ScrollView>
        <ScrollView style={commonStyles.fill} contentContainerStyle={columnStyles.entries}>
          {this.renderEntries()}
        </ScrollView>
      </View>
    );
  }
}
