/*
 * Shows the perks of the common membership and leads to opening it, unless the user has or can
 * have the super one. In that case the open buttons raise a dialog pointing to the super
 * membership. The same helper decides whether the dialog is needed and supplies its words, so the
 * two can't disagree.
 */
import { navigation } from '@/app/navigation/navigation';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { Membership } from '@/features/market/types';
import { getCommonEquitiesAPI } from './api';
import { PerksScreen } from './PerksScreen';
import type { MembershipEquities } from './types';

/** What to tell a user who has, or can have, the super membership. Nothing for anybody else. */
function noNeedTexts({ membership, openSuper }: MembershipEquities) {
  // Tested before `openSuper`, so a user who already is a super member isn't told to open that
  // membership.
  if (membership === Membership.super)
    return { title: '你已是超级会员\n无需开通普通会员', confirmText: '查看超级会员' };
  if (openSuper === 1)
    return { title: '你已符合开通超级会员的条件\n无需开通普通会员', confirmText: '开通超级会员' };
  return undefined;
}

export class CommonMemberScreen extends PerksScreen<'CommonMember'> {
  protected override readonly tier = 'common';

  override getDataByApi() {
    return getCommonEquitiesAPI();
  }

  override goOpen() {
    // Before the reply `equities` is empty, so a press then goes straight to the opening page.
    if (noNeedTexts(this.state.equities)) this.setState({ dialog: 'noNeed' });
    else navigation.push('OpenCommonMember');
  }

  override renderFloatViews() {
    // Spreading undefined adds no props, so the dialog can stay mounted, hidden and without texts.
    return (
      <>
        {super.renderFloatViews()}
        <ConfirmDialog
          {...noNeedTexts(this.state.equities)}
          visible={this.state.dialog === 'noNeed'}
          onCancel={this.hideDialog}
          onConfirm={this._goSuper}
        />
      </>
    );
  }

  private readonly _goSuper = () => {
    this.hideDialog();
    // The push is handed to `close` as a callback instead of being called right after it.
    this.close(true, () => navigation.push('SuperMember'));
  };
}
