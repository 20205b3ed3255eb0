import { NativeDialog } from '@/app/host/NativeDialog';
import { needShowNameApprove } from '@/app/roles';
import type { UserInfo } from '@/app/records/user';

/** Whether the viewer may see a poster's contact details. A tattooist who may not gets the host's real-name dialog. */
export function passesRealNameGate(viewer: UserInfo) {
  if (!needShowNameApprove(viewer)) return true;
  NativeDialog.showNameApprove();
  return false;
}
