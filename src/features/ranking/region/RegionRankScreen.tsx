import type { ReactElement, ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import type { LocatedCity } from '@/app/regions';
import { regionLabel, type RegionChoice } from '@/components/dropDowns/regionChoice';
import { RegionDropDown } from '@/components/dropDowns/RegionDropDown';
import { linelessBarMetrics, navBarMetrics, windowHeight } from '@/components/metrics';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import { ListScreen, type ScrollEvent } from '@/components/uiKit';
import { BAR_HEIGHT, BAR_OVERLAP, Pinned } from './bars';

export interface RegionState {
  selectedCity: RegionChoice;
  /** Where the city dialog hangs from, while it is open. */
  cityDialogTop?: number;
}

/** Room for two rows of the dialog above its buttons. */
const LEAST_DIALOG_HEIGHT = 180;

/** A ranking of one region under a banner. It starts in the located city, and its bar stays in reach while it scrolls. */
export abstract class RegionRankScreen<
  Route extends RouteName,
  Item,
  State extends RegionState,
> extends ListScreen<Route, Item, State> {
  protected readonly offset = new ScrollOffset();
  private hasChosenCity = false;

  abstract getBannerHeight(): number;

  abstract locate(): Promise<LocatedCity | undefined>;

  abstract renderPinnedBar(): ReactNode;

  /** Shown for a list that has loaded without rows. */
  abstract renderNotice(): ReactElement;

  getPinnedBarBottom() {
    return navBarMetrics.totalHeightNew + BAR_HEIGHT;
  }

  /** Runs before the list reloads for a city from the dialog. */
  onCityChosen(_choice: RegionChoice) {}

  // The banner and the city dialog are there whatever becomes of a load.
  override needInit() {
    return false;
  }

  override componentDidMount() {
    super.componentDidMount();
    void this.initData();
  }

  override _onScroll(event: ScrollEvent) {
    this.offset.onScroll(event);
  }

  override scrollToTop() {
    super.scrollToTop();
    this.offset.set(0);
  }

  override rowHeight() {
    return 150;
  }

  override renderEmpty() {
    return this.isInitiated() ? this.renderNotice() : null;
  }

  override renderFloatViews(): ReactNode {
    return (
      <>
        {this.renderPinned()}
        {this.renderCityDialog()}
      </>
    );
  }

  protected get cityLabel() {
    return regionLabel(this.state.selectedCity);
  }

  protected get isCityDialogOpen() {
    return this.state.cityDialogTop !== undefined;
  }

  /** The scroll offset at which the bar under the banner reaches the top of the list. */
  protected get barOffset() {
    return this.getBannerHeight() - BAR_OVERLAP;
  }

  protected renderPinned(from = this.barOffset, top = linelessBarMetrics.totalHeight) {
    return (
      <Pinned offset={this.offset} from={from} top={top}>
        {this.renderPinnedBar()}
      </Pinned>
    );
  }

  protected renderCityDialog() {
    return (
      <RegionDropDown
        visible={this.isCityDialogOpen}
        top={this.state.cityDialogTop}
        selectedCity={this._chooseCity}
        closeAlert={this.closeCityDialog}
      />
    );
  }

  protected readonly openUnderBanner = () =>
    this.openCityDialog(navBarMetrics.totalHeightNew + this.barOffset);

  protected readonly openUnderPinnedBar = () => this.openCityDialog(this.getPinnedBarBottom());

  protected readonly openFromTop = () => {
    this.scrollToTop();
    this.openUnderBanner();
  };

  protected readonly closeCityDialog = () => this.patchRegion({ cityDialogTop: undefined });

  private async initData() {
    const located = await this.locate();
    if (this.hasChosenCity || this.lifetime.isOver) return;
    if (located) this.patchRegion({ selectedCity: located });
    this.beginQuery();
    this.reInit();
  }

  private openCityDialog(top: number) {
    this.patchRegion({ cityDialogTop: Math.min(top, windowHeight - LEAST_DIALOG_HEIGHT) });
  }

  private readonly _chooseCity = (selectedCity: RegionChoice) => {
    this.hasChosenCity = true;
    this.patchRegion({ selectedCity, cityDialogTop: undefined });
    this.onCityChosen(selectedCity);
    this.requery();
  };

  private patchRegion(patch: Partial<RegionState>) {
    void this.setAsyncState(patch as Partial<State>);
  }
}
