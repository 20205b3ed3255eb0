/*
 * Draws the two sorts of notice row inside a shared frame that holds the time, the title and the
 * latest remark. Two different types meet here: the one in the data is the kind of notice, renamed
 * to kind, and the one in the props is the plan. The plan is what openRemarks needs, while the
 * kind steers colours and where a post leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { activityTime } from '../activity';
import { ActivityLine } from '../components/ActivityLine';
import { StaffAuthorRow } from '../components/StaffAuthorRow';
import { openRemarks, RemarkActions, RemarkLine } from '../remarks/remarkParts';
import type { PlanType, ThousandNotice } from '../types';
import { noticeColor } from './noticeKinds';
import { StaffFeedItem } from './StaffFeedCard';

interface Props {
  data: ThousandNotice;
  type: PlanType;
}

/**
 * If the post is missing but the user is known, the row still offers the remark controls beside an
 * empty author block. With neither, just the frame is left.
 */
export function NoticeNewFeedItem(props: Props) {
  const { other, type: kind, userInfo } = props.data;
  const actions = <NoticeActions {...props} />;
  return (
    <NoticeFrame {...props}>
      {other ? (
        <StaffFeedItem data={other} type={kind} aside={actions} />
      ) : (
        userInfo && (
          <View style={styles.bare}>
            <StaffAuthorRow>{actions}</StaffAuthorRow>
          </View>
        )
      )}
    </NoticeFrame>
  );
}

/**
 * The login time drops out when it is empty or the string 0, and the title then stands alone
 * without a divider. Kind 4 colours the title red, kind 6 blue and others orange.
 */
export function NoticeNoLoginItem(props: Props) {
  const { title, type: kind, userInfo } = props.data;
  return (
    <NoticeFrame {...props}>
      {userInfo && (
        <>
          <StaffAuthorRow userInfo={userInfo}>
            <NoticeActions {...props} />
          </StaffAuthorRow>
          <ActivityLine
            height={40}
            parts={[
              { text: activityTime(userInfo.latestLoginTime) },
              { text: title, color: noticeColor(kind) },
            ]}
          />
        </>
      )}
    </NoticeFrame>
  );
}

/**
 * Gives nothing without a user, since there would be nobody to open remarks for.
 */
function NoticeActions({ data: { userInfo }, type }: Props) {
  return (
    userInfo && (
      <RemarkActions maintainer={userInfo.maintainerName} onPress={() => openRemarks(userInfo, type)} />
    )
  );
}

function NoticeFrame({
  data: { created, title, userInfo },
  type,
  children,
}: Props & { children: ReactNode }) {
  // Remarks can be found just when there is a user, so the press handler below may pass userInfo
  // on.
  const remarks = userInfo?.remarks;
  return (
    <View>
      <View style={[commonStyles.center, styles.band]}>
        <Text style={styles.created}>{created}</Text>
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Divider inset={pageMargin2} />
      {children}
      {remarks && (
        <RemarkLine
          text={`${remarks.remarksTimeUser ?? ''}更新了备注`}
          time={remarks.remarksTime}
          onPress={() => openRemarks(userInfo, type)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 56, backgroundColor: colors.band },
  created: { fontSize: 12, color: colors.muted },
  title: {
    paddingHorizontal: pageMargin2,
    fontSize: 15,
    lineHeight: 52,
    fontWeight: '600',
    color: colors.ink,
  },
  bare: { paddingBottom: 14 },
});
