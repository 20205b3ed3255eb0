/*
 * Builds the body of the classroom home from one request: a tab of recommendations followed by a
 * tab for each category. The first tab draws the data held in state, while a category tab gets
 * only an id and loads its own classes. Subclasses supply the tab bar and the position of the
 * floating button, which is laid over the tabs with the offer to remove ads.
 */
import type { ReactNode } from 'react';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { FIRST_ALERT_DISLODGE_AD_IN_TATTOO_CLASS_HOME_KEY } from '@/app/storage/keys';
import { AdFreeOffer } from '@/components/adFree/AdFreeOffer';
import { TabView, type TabBarProps } from '@/components/tabs/TabView';
import { InitScreen } from '@/components/uiKit';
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
  abstract renderTabBar(bar: TabBarProps): ReactNode;

  /** How far from the top the catalogue button floats. */
  abstract catalogueTop(): number;

  override getDataByApi() {
    return getHomeInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<TattooClassHomeInfo>) {
    return { home: data };
  }

  override renderSuccessBody() {
    // The defaults let an answer without data still show the first tab; a null field would slip
    // past them, as they replace only undefined.
    const { category = [], banner = [], teacherList = [], recommendList = [] } = this.state.home ?? {};
    // Two categories make three tabs, in the server's order.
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

  /**
   * The same seenKey serves every subclass, so they share one record of the offer.
   */
  override renderFloatViews() {
    return (
      <>
        <CatalogueButton top={this.catalogueTop()} />
        <AdFreeOffer
          seenKey={FIRST_ALERT_DISLODGE_AD_IN_TATTOO_CLASS_HOME_KEY}
          title={OFFER_TITLE}
          tattooistText={TATTOOIST_OFFER}
          fanText={FAN_OFFER}
        />
      </>
    );
  }
}
