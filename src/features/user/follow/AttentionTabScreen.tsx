/*
 * Shows followed users and followed shops as two tabs under one title bar.
 */
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { AttentionCompanyListScreen } from './AttentionCompanyListScreen';
import { FollowingUserListScreen } from './followingLists';

export class AttentionTabScreen extends WhiteScreen<'AttentionTab'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="我的关注" />;
  }

  /**
   * `inTab` makes the shop list drop its own title bar, which would otherwise appear a second time
   * below this one.
   */
  override renderBody() {
    return (
      <UnderlinedTabs
        lazy={false}
        tabs={[
          { title: '用户', scene: <FollowingUserListScreen isMine /> },
          { title: '店铺', scene: <AttentionCompanyListScreen inTab /> },
        ]}
      />
    );
  }
}
