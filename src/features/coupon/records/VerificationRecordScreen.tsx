/*
 * Shows the write-offs and the claims of one `regId` in two tabs. The `page` parameter picks the
 * tab shown first; a missing, zero or non-numeric one falls back to the write-offs.
 */
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { Screen } from '@/components/uiKit';
import { RecordTab } from '../types';
import { ClaimRecordList, WriteOffList } from './recordLists';

export class VerificationRecordScreen extends Screen<'VerificationRecord'> {
  override getHeaderProps() {
    return { title: '核销记录', back: true };
  }

  override renderBody() {
    const { regId, page } = this.navigationParams;
    const tabs = [
      { title: '核销列表', scene: <WriteOffList regId={regId} /> },
      { title: '领取记录', scene: <ClaimRecordList regId={regId} /> },
    ];
    return <UnderlinedTabs lazy={false} tabs={tabs} initialPage={Number(page) || RecordTab.writeOffs} />;
  }
}
