/*
 * Shows two cards, one for recruiting and one for seeking work, and decides on each press where
 * the user may go. Recruiting needs the service to be open first, which is read from the record
 * loaded by the base class. Both cards then share openForm, which either pushes the form or sets
 * the title that makes the real-name dialog appear.
 */
import { navigation } from '@/app/navigation/navigation';
import type { Flag } from '@/app/records/common';
import { isNameApprove } from '@/app/roles';
import { JobPicture } from '@/assets/job/JobPicture';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { KindCard } from '@/components/cards/KindCard';
import { CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { RecruitServiceScreen } from './RecruitServiceScreen';

interface State {
  /** The real-name dialog shows while it has a title. */
  approveTitle?: string;
}

/** The choice between the two forms, each behind its gates. */
export class SelectPublishJobScreen extends RecruitServiceScreen<'SelectPublishJob', State> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择需求" />;
  }

  override renderSuccessBody() {
    return (
      <>
        <KindCard
          hasArrow
          picture={<JobPicture subject="recruiting" />}
          title="我要招聘"
          line="发布纹身师、助理等招聘信息"
          onPress={this._recruit}
        />
        <KindCard
          hasArrow
          picture={<JobPicture subject="seeking" />}
          title="我要求职"
          line="发布求职意向信息"
          onPress={this._seek}
        />
      </>
    );
  }

  override renderFloatViews() {
    const { approveTitle } = this.state;
    // Clearing the title is what closes the dialog, so confirming and cancelling can share this.
    const hide = () => this.setState({ approveTitle: undefined });
    return (
      <NameApproveDialog visible={!!approveTitle} title={approveTitle} onCancel={hide} onConfirm={hide} />
    );
  }

  /**
   * Either an exemption flag or an approved name is enough. With isExempt 1 and an unapproved name
   * the form still opens; with neither, only the dialog's title is set.
   */
  private openForm(route: 'PublishRecruit' | 'PublishJob', kind: string, isExempt?: Flag) {
    if (isExempt || isNameApprove(this.ownerInfo)) navigation.push(route);
    else this.setState({ approveTitle: `为保证交易安全\n通过实名认证才可发布${kind}` });
  }

  /**
   * The service comes before the exemption: canPublicRecruit does not help while recruitService is
   * not 1. A backTime of 1 makes the service page close just itself before an approval screen
   * opens, leaving this choice beneath.
   */
  private readonly _recruit = () => {
    if (this.service.recruitService !== 1) navigation.push('OpenRecruit', { backTime: 1 });
    else this.openForm('PublishRecruit', '招聘', this.ownerInfo.canPublicRecruit);
  };

  private readonly _seek = () => this.openForm('PublishJob', '求职', this.ownerInfo.canPublicJob);
}
