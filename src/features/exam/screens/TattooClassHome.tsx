import { createRef, type ReactNode } from 'react';
import { offersAdFreeApproval, offersAdFreeCard } from '@/app/ads/adFree';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { isTattoo, isTourist } from '@/app/roles';
import { FIRST_ALERT_DISLODGE_AD_IN_TATTOO_CLASS_HOME_KEY, userKey } from '@/app/storage/keys';
import { isFirstSight } from '@/app/storage/seenMarks';
import { TabView, type TabBarProps } from '@/components/tabs/TabView';
import { InitScreen } from '@/components/uiKit';
import { DismissAdCardTipDialog } from '@/features/manuscript/components/DismissAdCardTipDialog';
import { NameApproveGuideDialog } from '@/features/manuscript/components/NameApproveGuideDialog';
import type { AdFreeDialogHandle } from '@/features/manuscript/components/useAdFreeDialog';
import { getHomeInfoAPI } from '../classroomApi';
import { CatalogueButton } from '../components/classroomButtons';
import type { TattooClassHomeInfo } from '../types';
import { ClassCateTabList } from './classLists';
import { ClassRecommendList } from './ClassRecommendList';

type State = { home?: TattooClassHomeInfo };

const OFFER_TITLE = '“去除广告”与“超前点播”';
const TATTOOIST_OFFER = '实名认证纹身师 可免广告查看所有课程\n并特拥有最新课程的超前点播特权';
const FAN_OFFER = '使用广告卡去除所有功能广告，并获得纹身\n课堂超前点播权限';

/** The classroom's pages. A subclass gives it a header and a tab bar. */
export abstract class TattooClassHome<Route extends RouteName> extends InitScreen<Route, State> {
  private readonly nameApproveDialog = createRef<AdFreeDialogHandle>();
  private readonly adCardDialog = createRef<AdFreeDialogHandle>();

  abstract renderTabBar(bar: TabBarProps): ReactNode;

  /** How far from the top the catalogue button floats. */
  abstract catalogueTop(): number;

  override onMount() {
    void this.offerOnFirstVisit();
  }

  override getDataByApi() {
    return getHomeInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<TattooClassHomeInfo>) {
    return { home: data };
  }

  override renderSuccessBody() {
    const { category = [], banner = [], teacherList = [], recommendList = [] } = this.state.home ?? {};
    const tabs = [
      {
        title: '全部',
        scene: <ClassRecommendList banner={banner} teacherList={teacherList} recommendList={recommendList} />,
      },
      ...category.map(({ _id, name = '' }) => ({
        title: name,
        scene: <ClassCateTabList categoryId={_id} />,
      })),
    ];
    return <TabView lazy tabs={tabs} renderTabBar={(bar) => this.renderTabBar(bar)} />;
  }

  override renderFloatViews() {
    return (
      <>
        <CatalogueButton top={this.catalogueTop()} />
        <NameApproveGuideDialog ref={this.nameApproveDialog} title={OFFER_TITLE} content={TATTOOIST_OFFER} />
        <DismissAdCardTipDialog ref={this.adCardDialog} title={OFFER_TITLE} content={FAN_OFFER} />
      </>
    );
  }

  /** The way to get rid of ads that is open to this user, if there is one. */
  private offer() {
    const { app, ownerInfo } = this;
    if (isTattoo(ownerInfo)) return offersAdFreeApproval(app) ? this.nameApproveDialog : undefined;
    return !isTourist(ownerInfo) && offersAdFreeCard(app) ? this.adCardDialog : undefined;
  }

  private async offerOnFirstVisit() {
    const dialog = this.offer();
    if (dialog && (await isFirstSight(userKey(FIRST_ALERT_DISLODGE_AD_IN_TATTOO_CLASS_HOME_KEY)))) {
      dialog.current?.show();
    }
  }
}
