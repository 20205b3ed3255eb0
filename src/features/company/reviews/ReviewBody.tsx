import { StyleSheet, View } from 'react-native';
import type { CompanyAssessment } from '@/app/api/companyAssessments';
import { openProfile } from '@/app/navigation/openProfile';
import type { UserInfo } from '@/app/records/user';
import { useOwnerInfo } from '@/app/store/useAppState';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { MarkFace } from '@/assets/company/MarkFace';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Avatar, Body, NameLines, Text, Touchable } from '@/components/uiKit';
import { PictureTiles } from '../components/PictureTiles';
import { reviewedBadge } from '../team/memberBadges';
import { ReviewerLine, Stars } from './reviewParts';
import { ASPECTS, getStarDict } from './reviewScale';

function MarkTag({ label, mark }: { label: string; mark?: number }) {
  const scale = getStarDict(mark);
  return (
    <View style={[commonStyles.row, styles.tag, { backgroundColor: scale?.tint }]}>
      {scale && <MarkFace mood={scale.mood} size={16} />}
      <Text style={styles.tagText}>{`${label}${scale?.word ?? ''}`}</Text>
    </View>
  );
}

function TattooistCard({ tattooist }: { tattooist: UserInfo }) {
  const badge = reviewedBadge(tattooist, useOwnerInfo());
  return (
    <Touchable style={[commonStyles.row, styles.tattooist]} onPress={() => openProfile(tattooist.userId)}>
      <Avatar source={tattooist.avatar} diameter={50} />
      <NameLines name={tattooist.nickname} note={tattooist.company?.name}>
        {badge && <BadgeLabel kind={badge} style={styles.badge} />}
      </NameLines>
      <Arrow />
    </Touchable>
  );
}

/** A review in full. */
export function ReviewBody({ review }: { review: CompanyAssessment }) {
  const tattooist = review.atUserList?.[0];
  return (
    <Body contentContainerStyle={styles.body}>
      <ReviewerLine review={review} />
      <View style={[commonStyles.row, styles.line]}>
        <Text style={styles.note}>综合评分</Text>
        <Stars mark={review.totalAssessment} />
      </View>
      <View style={[commonStyles.row, styles.line]}>
        {ASPECTS.map(({ label, field }) => (
          <MarkTag key={field} label={label} mark={review[field]} />
        ))}
      </View>
      <Text style={styles.content}>{review.content}</Text>
      <PictureTiles urls={review.image_urls ?? []} side={(windowWidth - 36) / 3} />
      {tattooist && <TattooistCard tattooist={tattooist} />}
      <View style={[commonStyles.row, styles.counts]}>
        <Text style={styles.note}>{`浏览 ${review.visitCount ?? 0}`}</Text>
        <Text style={styles.note}>{`点赞 ${review.like_count ?? 0}`}</Text>
      </View>
    </Body>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, padding: pageMargin2 },
  line: { gap: 8 },
  note: { fontSize: 12, color: colors.muted },
  tag: { height: 26, gap: 4, paddingLeft: 6, paddingRight: 10, borderRadius: 13 },
  tagText: { fontSize: 12 },
  content: { fontSize: 15, lineHeight: 24 },
  tattooist: {
    gap: 12,
    marginVertical: 4,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0,0,0,0.07)',
  },
  badge: { marginLeft: 6 },
  counts: { gap: 16 },
});
