import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { CompanyAssessment } from '@/app/api/companyAssessments';
import { openProfile } from '@/app/navigation/openProfile';
import { ReviewSeal } from '@/assets/company/ReviewSeal';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, NameLines, Touchable } from '@/components/uiKit';
import { MARKS } from './reviewScale';

/** From the avatar's left edge to the nickname's. */
export const NAME_INDENT = 50;

export function ReviewerLine({ review: { userInfo, created } }: { review: CompanyAssessment }) {
  return (
    <View style={[commonStyles.row, styles.reviewer]}>
      <Touchable
        accessibilityLabel={`${userInfo?.nickname ?? '用户'}的主页`}
        onPress={() => openProfile(userInfo?.userId)}
      >
        <Avatar source={userInfo?.avatar} diameter={40} />
      </Touchable>
      <NameLines name={userInfo?.nickname} note={feedShowCreateTime(created)} />
      <ReviewSeal />
    </View>
  );
}

/** One star for each point, and no empty ones. */
export function Stars({ mark = 0 }: { mark?: number }) {
  const points = MARKS.filter((point) => point <= mark);
  if (points.length === 0) return null;
  return (
    <View role="img" aria-label={`${points.length}星`} style={[commonStyles.row, styles.stars]}>
      {points.map((point) => (
        <Star key={point} size={13} color={colors.accent} fill={colors.accent} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  reviewer: { gap: 10 },
  stars: { gap: 2 },
});
