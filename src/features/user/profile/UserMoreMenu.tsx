import { useImperativeHandle, useState, type Ref } from 'react';
import { reportUser } from '@/app/navigation/reportUser';
import type { UserInfo } from '@/app/records/user';
import { sendBlack } from '@/app/relations';
import { isGM, isTattoo, isTourist } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toastOutcome } from '@/app/toast';
import { useOneAtATime } from '@/components/hooks';
import { DropDownMenu } from '@/components/menus/DropDownMenu';
import type { MenuEntry } from '@/components/menus/menuEntry';
import { NavBar } from '@/components/uiKit';
import { sharePortfolio } from './actions';

/** What a reference to the menu holds. */
export interface UserMoreMenu {
  toggle(): void;
  dismiss(): void;
}

interface Props {
  userInfo: UserInfo;
  isMine: boolean;
  ref?: Ref<UserMoreMenu>;
}

export function UserMoreMenu({ userInfo, isMine, ref }: Props) {
  const viewer = useOwnerInfo();
  const [visible, setVisible] = useState(false);
  const dismiss = () => setVisible(false);
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown), dismiss }));

  const { userId, inBlack, inTProgram, TProgramMaintainer } = userInfo;

  function share() {
    sharePortfolio(userInfo);
    dismiss();
  }

  function report() {
    reportUser(userInfo);
    dismiss();
  }

  const toggleBlack = useOneAtATime(async () => {
    const res = await sendBlack(userId, !inBlack);
    dismiss();
    toastOutcome(res.isOk);
  });

  const entries: MenuEntry[] = [];
  if (isTourist(viewer) || (!isMine && isTattoo(userInfo))) entries.push({ title: '分享', onPress: share });
  if (!isTourist(viewer) && !isMine) {
    entries.push(
      { title: '举报', onPress: report },
      { title: inBlack ? '移出黑名单' : '加入黑名单', onPress: toggleBlack },
    );
  }
  if (!isTourist(viewer) && isGM(viewer) && inTProgram !== 0) {
    entries.push({
      title: TProgramMaintainer ? `维护人${TProgramMaintainer}` : '维护人待定',
      onPress: () => undefined,
    });
  }

  if (!visible || entries.length === 0) return null;
  return (
    <DropDownMenu entries={entries} style={{ top: NavBar.totalHeight, right: 10 }} onDismiss={dismiss} />
  );
}
