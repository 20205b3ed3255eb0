/*
 * Builds the page from the `GROUPS` table: a heading for each group and a fold for each section,
 * worded for the reader's role. A section names its links, and a press looks the name up in
 * `actions` and runs it with the owner's record. Apart from that, the screen keeps a fresher copy
 * of the user, filled by a request on mount and by edit events, which only the style wizard uses.
 */
import { createRef, Fragment } from 'react';
import { getUserInfo } from '@/app/api/profile';
import { openPopularity } from '@/app/host/hostPages';
import { navigation } from '@/app/navigation/navigation';
import { toShopCreation } from '@/app/navigation/toShopCreation';
import type { UserInfo } from '@/app/records/user';
import { isTattoo, isTourist } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { ContactDialog } from '@/components/contact/ContactDialog';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { SigningPlaces } from '../SigningPlaces';
import { editStyles } from '../style/editStyles';
import {
  applyRealName,
  applyShopCertification,
  applySignatureTattoo,
  onceApproved,
  openContest,
} from './applications';
import { CustomerService } from './CustomerService';
import { ExplainLink, ExplainPage, Fold, Heading, Paragraph } from './explainParts';
import { forReader, GROUPS, type ExplainSection, type LinkName } from './sections';

/** How the rankings are made. Tattooists read more, with links to each application. */
export class RankExplainScreen extends WhiteScreen<'RankExplainNew'> {
  private readonly contactDialog = createRef<ContactDialog>();

  /** The user's record as the server has it now, once that has come. */
  private user?: UserInfo;

  /**
   * The Record type makes the compiler ask for an action whenever `LinkName` grows.
   */
  private readonly actions: Record<LinkName, (user: UserInfo) => unknown> = {
    applySigning: () => this.showContact(),
    applyShopCertification,
    createStore: (user) => onceApproved(user, () => void toShopCreation(this.nav)),
    applySignatureTattoo: (user) => applySignatureTattoo(this.nav, user),
    applyRealName: (user) => applyRealName(this.nav, user),
    popularity: openPopularity,
    craftCertification: (user) => onceApproved(user, () => navigation.push('SkillApprove')),
    contest: openContest,
    // The wizard saves what it is given, so it must never start from an empty record.
    styleSetting: (user) => onceApproved(user, () => editStyles(this.user ?? user)),
  };

  /**
   * The listeners are set before the first request goes out, so a change announced while it runs
   * is not missed.
   */
  override onMount() {
    // Tourists neither listen nor load, so opening the page as one sends no request.
    if (isTourist(this.ownerInfo)) return;
    this.listen('userInfoChange', () => this.fetchUserInfo());
    // An edit may bring only some fields, so it is laid over the copy held so far, or over the
    // owner's record if the request has not succeeded. With 几何 added to 水墨#新传统 the next wizard
    // starts from all three styles.
    this.listen('ownInfoEdited', ({ userInfo }) => {
      this.user = { ...(this.user ?? this.ownerInfo), ...userInfo };
    });
    void this.fetchUserInfo();
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="排行说明" />;
  }

  override renderBody() {
    return (
      <ExplainPage banner="explain">
        {GROUPS.map(({ title, sections }) => (
          <Fragment key={title}>
            <Heading>{title}</Heading>
            {sections.map((section) => this.renderSection(section))}
          </Fragment>
        ))}
      </ExplainPage>
    );
  }

  override renderFloatViews() {
    return (
      <>
        <ContactDialog ref={this.contactDialog} />
        {isTattoo(this.ownerInfo) && <CustomerService />}
      </>
    );
  }

  /**
   * `links` defaults to an empty list because some sections have none. The tattooists' title is
   * the fold's key, whoever reads, so it must be unique within its group; 其他说明 may occur in two
   * groups.
   */
  private renderSection({ title, lines, links = [], showsPlaces }: ExplainSection) {
    const user = this.ownerInfo;
    const isTattooist = isTattoo(user);
    return (
      <Fold key={title[0]} title={forReader(title, isTattooist)}>
        <Paragraph>{forReader(lines, isTattooist).join('\n')}</Paragraph>
        {isTattooist && showsPlaces && <SigningPlaces count={user.signTattooRemain} tail="个签约名额" />}
        {isTattooist &&
          links.map((name) => (
            <ExplainLink key={name} name={name} onPress={() => this.actions[name](user)} />
          ))}
      </Fold>
    );
  }

  /**
   * A failure leaves the earlier copy in place and only shows a toast. The wizard then still has
   * the owner's record to fall back on.
   */
  private async fetchUserInfo() {
    const res = await getUserInfo();
    if (res.isOk) this.user = res.data.data?.userInfo;
    else toastFailure(res);
  }

  /**
   * The contacts are set before the dialog is toggled, so it opens with them. Without settings
   * both are passed as undefined.
   */
  private showContact() {
    const { signTattooistKefuWx, signTattooistKefuPhone } = this.app.setting ?? {};
    this.contactDialog.current?.setData(signTattooistKefuWx, signTattooistKefuPhone);
    this.contactDialog.current?.toggle();
  }
}
