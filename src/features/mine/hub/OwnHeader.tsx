/*
 * Fills MineHeader for a signed-in user, with counters, name and a note taken from the user passed
 * in. The home button and the user row go through runEntry, which counts the usage before it opens
 * the page, while the scan button navigates directly.
 */
import { navigation } from '@/app/navigation/navigation';
import { CompanyRole } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { shopLine } from '@/components/widgets/shopLine';
import { runEntry } from '../entry';
import { countersOf } from './counters';
import { MineHeader } from './MineHeader';
import { UserRow } from './UserRow';

interface Props {
  user: UserInfo;
  overlap: number;
}

/**
 * RNMineScreen gives writeOffScans the same route name, so the two should change together.
 */
const scan = () => navigation.push('CodeScanning', { from: 'RNMine' });

const editProfile = () =>
  runEntry({ usage: ['mine_complete_data'], open: () => navigation.push('UserSettingRN') });

/** The header of a signed-in user. */
export function OwnHeader({ user, overlap }: Props) {
  // The role comes from the store and not from the user prop, so the scan button follows the
  // stored owner info.
  const isOwner = useOwnerInfo().companyRole === CompanyRole.owner;
  const openProfile = () => navigation.push('User', { userId: String(user.userId ?? ''), isMine: '1' });
  return (
    <MineHeader
      counters={countersOf(user)}
      overlap={overlap}
      onHomePress={() => runEntry({ usage: ['mine_user'], open: openProfile })}
      onScanPress={isOwner ? scan : undefined}
    >
      <UserRow
        user={user}
        name={user.nickname}
        note={isTattoo(user) ? shopLine(user) : '爱好者'}
        onPress={editProfile}
      />
    </MineHeader>
  );
}
