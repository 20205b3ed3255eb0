import { ScrollView, StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import { gold, phaseColors, stageColor } from '@/assets/workVote/contestColors';
import { RibbonGround } from '@/assets/workVote/marks';
import { Stage } from '@/assets/workVote/Stage';
import { windowWidth } from '@/components/metrics';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, BlackCommonNavBar, Text, Touchable } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE } from '../components/ContestService';
import type { Arbitrator } from '../types';
import { getWorkVoteTeamDetailAPI } from '../workVoteApi';

const PORTRAIT = 110;

function Ribbon({ text, width, color }: { text?: string; width: number; color: string }) {
  const size = { width, height: 32 };
  return (
    <View style={[commonStyles.center, size]}>
      <RibbonGround {...size} color={color} />
      <Text numberOfLines={1} style={styles.ribbonText}>
        {text}
      </Text>
    </View>
  );
}

function Section({ title, text }: { title: string; text?: string }) {
  if (!text) return null;
  return (
    <View style={styles.section}>
      <Ribbon text={title} width={130} color={gold.deep} />
      <Text style={styles.box}>{text}</Text>
    </View>
  );
}

export class WorkVoteNounDetailScreen extends RecordScreen<'WorkVoteNounDetail', Arbitrator> {
  override getDataByApi() {
    return getWorkVoteTeamDetailAPI(this.navigationParams.userId);
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={this.state.data?.name} />;
  }

  override renderRecord({ name, images, desc, experience, userInfo }: Arbitrator) {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Stage width={windowWidth} height={(windowWidth * 2) / 3} focus={1} />
        <Text style={styles.contest}>全国纹身艺术大赛</Text>
        <Avatar source={images?.[0]} diameter={PORTRAIT} style={styles.portrait} />
        <Text style={styles.name}>{name}</Text>
        <Ribbon text={userInfo?.company?.name} width={230} color={phaseColors.voting} />
        <Section title="个人简介" text={desc} />
        <Section title="职业经历" text={experience} />
        <Avatar source={userInfo?.avatar} diameter={60} style={styles.account} />
        <Text style={styles.accountName}>{name}</Text>
        <Touchable onPress={() => openProfile(this.navigationParams.userId)}>
          <Ribbon text="个人主页" width={160} color={phaseColors.voting} />
        </Touchable>
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return <ContestService />;
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: stageColor },
  content: { alignItems: 'center', paddingBottom: SERVICE_CLEARANCE },
  contest: {
    position: 'absolute',
    top: 56,
    fontSize: 22,
    fontWeight: '700',
    letterSpacing: 4,
    color: gold.light,
  },
  portrait: { marginTop: -PORTRAIT / 2, borderWidth: 2, borderColor: gold.main },
  name: { marginVertical: 12, fontSize: 26, fontWeight: '700', color: colors.yellow },
  ribbonText: { marginHorizontal: 20, fontSize: 14, fontWeight: '600', color: colors.white },
  section: { alignSelf: 'stretch', alignItems: 'center', gap: 12, marginTop: 30, marginHorizontal: 20 },
  box: {
    alignSelf: 'stretch',
    padding: 16,
    borderWidth: 1,
    borderColor: colors.slate,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 24,
    color: colors.mist,
    backgroundColor: colors.black,
  },
  account: { marginTop: 36 },
  accountName: { marginVertical: 10, fontSize: 14, color: colors.white },
});
