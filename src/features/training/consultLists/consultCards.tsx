import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { isGM, isTattoo } from '@/app/roles';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import type { RibbonKind } from '@/assets/training/CornerRibbon';
import { feedShowCreateTime } from '@/components/format';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { CardFoot, CardFrame, CardLabel } from '../components/CardFrame';
import { LearnerFacts, LearnerHeader } from '../components/consultSections';
import { LearningBase } from '../options';
import type { Consultation } from '../types';

type Props = { item: Consultation };

const RIBBONS: Record<number, RibbonKind> = {
  [LearningBase.art]: 'artStudent',
  [LearningBase.tattooist]: 'tattooist',
};

const ribbonOf = ({ learningBased = LearningBase.none }: Consultation) =>
  RIBBONS[learningBased] ?? 'beginner';

function LearnerCard({ item, label, showAge }: Props & { label: string; showAge?: boolean }) {
  return (
    <CardFrame ribbon={ribbonOf(item)} onPress={() => navigation.push('ConsultingDetail', { _id: item._id })}>
      <LearnerHeader item={item}>
        <CardLabel text={label} color={colors.ink} />
      </LearnerHeader>
      <LearnerFacts item={item} showAge={showAge} />
      <CardFoot time={item.updated} place={item.userInfo} />
    </CardFrame>
  );
}

/** `ownerInfo` is the viewer. */
export const ConsultCard = memo(function ConsultCard({ item, ownerInfo }: Props & { ownerInfo: UserInfo }) {
  return (
    <LearnerCard item={item} label={isTattoo(ownerInfo) ? '联系Ta' : '查看详情'} showAge={isGM(ownerInfo)} />
  );
});

export const AssistantConsultCard = memo(function AssistantConsultCard({ item }: Props) {
  return <LearnerCard item={item} label="联系Ta" />;
});

/** One of the user's own consultations. `detail` is the screen that a tap opens. */
function OwnCard({ item, detail }: Props & { detail: 'ConsultingDetail' | 'TouristReleaseDetail' }) {
  return (
    <CardFrame ribbon={ribbonOf(item)} onPress={() => navigation.push(detail, { _id: item._id })}>
      <LearnerHeader item={item} />
      <LearnerFacts item={item} />
      <Text style={styles.time}>{feedShowCreateTime(item.created)}</Text>
      {!!item.close && <ReviewStamp kind="closed" style={styles.stamp} />}
    </CardFrame>
  );
}

export const ConsultListItem = memo(function ConsultListItem({ item }: Props) {
  return <OwnCard item={item} detail="ConsultingDetail" />;
});

export const MyConsultItem = memo(function MyConsultItem({ item }: Props) {
  return <OwnCard item={item} detail="TouristReleaseDetail" />;
});

const styles = StyleSheet.create({
  time: { position: 'absolute', top: 11, right: 15, fontSize: 12, color: colors.muted },
  stamp: { position: 'absolute', top: 30, right: 14 },
});
