/*
 * Draws one employment post as a card: poster, summary with pictures, badge and place. A tap on
 * the card or on a picture opens the details, while the contact button hands the post to the
 * parent. Without `userInfo` the header, the contact button and the place all drop out.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { colors, commonStyles, pageBgColor } from '@/components/styles';
import { Divider, PillButton, Touchable } from '@/components/uiKit';
import { JobCityLabel } from './JobCityLabel';
import { JobSummary } from './JobSummary';
import { asJobSeeker, JobUserHeader } from './JobUserHeader';

interface Props {
  data: EmploymentPost;
  /** Without it the name of somebody who seeks a job is masked. */
  notHideName?: boolean;
  showContactBtn?: boolean;
  /**
   * Receives the whole post, so a list can pass one function to all its cards. A function created
   * anew on each render would defeat the `memo` below.
   */
  onContact?: (post: EmploymentPost) => unknown;
}

/**
 * `JobSummary` declares the same margin for itself; change both, or the header and the lines no
 * longer align.
 */
const MARGIN = 12;

/** The card of a recruitment post or a job wish. */
export const JobItem = memo(function JobItem({ data, notHideName, showContactBtn = true, onContact }: Props) {
  const { _id, userInfo } = data;
  // Only a wish gets the job seeker's second line and a masked name.
  const isWish = data.type === FeedType.jobWish;

  // When the login check does not pass, nothing is pushed.
  const open = () => passesLogin() && navigation.push('JobDetail', { _id, showManagerBtn: false });

  return (
    <Touchable holdsButtons activeOpacity={1} style={styles.card} onPress={open}>
      {userInfo && (
        <View style={[commonStyles.row, styles.poster]}>
          <JobUserHeader
            userInfo={isWish ? asJobSeeker(userInfo) : userInfo}
            hideName={isWish && !notHideName}
            style={commonStyles.fill}
          />
          {showContactBtn && (
            <PillButton
              text="联系方式"
              color={colors.ink}
              style={styles.contact}
              onPress={() => onContact?.(data)}
            />
          )}
        </View>
      )}
      <Divider inset={MARGIN} />
      <JobSummary post={data} showCity onImagePress={open} />
      <View style={[commonStyles.row, styles.foot]}>
        {!!data.topped && <BadgeLabel kind="topped" />}
        {userInfo && <JobCityLabel cityCode={userInfo.city} areaCode={userInfo.area} />}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: { borderTopWidth: 8, borderTopColor: pageBgColor, backgroundColor: colors.white },
  poster: { padding: MARGIN },
  contact: { width: 76 },
  foot: { justifyContent: 'flex-end', gap: 8, padding: MARGIN },
});
