/*
 * Places a user's header on the left and the caller's controls on the right. The author block
 * takes the width that is left and clips what overflows, so a long name cannot push the controls
 * out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/app/records/user';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';

interface Props {
  /**
   * Without it the author block stays empty but keeps its width, which holds the children at the
   * right end.
   */
  userInfo?: UserInfo;
  /** Drawn at the right end. */
  children?: ReactNode;
}

export function StaffAuthorRow({ userInfo, children }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <View style={styles.author}>
        {userInfo && (
          <FeedAuthorHeader
            canPress
            userInfo={userInfo}
            avatarWidth={44}
            nameMaxWidth={80}
            subNameMaxWidth={150}
          />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6, paddingTop: 14, paddingRight: pageMargin2 },
  author: { flex: 1, overflow: 'hidden' },
});
