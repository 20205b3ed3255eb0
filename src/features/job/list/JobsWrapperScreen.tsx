import { StyleSheet, View } from 'react-native';
import { getEmploymentCountAPI, type EmploymentStatistics } from '@/app/api/employment';
import { isOne } from '@/app/records/common';
import { FeedType } from '@/app/records/feed';
import { Overlay } from '@/components/dialogs/Overlay';
import { layers } from '@/components/styles';
import { CitiesTabView } from '../filters/CitiesTabView';
import { JobsTabView } from '../filters/JobsTabView';
import { placeCode, placeName, type CityEntry } from '../places';
import { ALL_POSITIONS } from '../positions';
import { BaseEmploymentListScreen } from './BaseEmploymentListScreen';
import { JOBS_HEADER_HEIGHT, JobsHeader } from './JobsHeader';

const Range = { country: 0, sameCity: 1, chosen: 2 };
const Panel = { none: 0, city: 1, position: 2 };
/** The counts wait this long, so that they do not hold up the first page. */
const OPENING_MS = 200;

interface Choice {
  /** 0 recruitment, 1 job wishes. */
  tabIndex: number;
  /** One of `Range`. */
  cityIndex: number;
  selectedCity?: CityEntry;
  /** Empty for every position. */
  selectedJob: string;
}

interface State extends Choice {
  /** One of `Panel`. */
  showFiltrateViewIndex: number;
  counts?: EmploymentStatistics;
}

/** The jobs board: both kinds of post, by place and position. */
export class JobsWrapperScreen extends BaseEmploymentListScreen<'JobsWrapper', State> {
  override getInitState(): State {
    return {
      tabIndex: Number(isOne(this.navigationParams.index)),
      cityIndex: Range.country,
      selectedJob: '',
      showFiltrateViewIndex: Panel.none,
    };
  }

  override onMount() {
    this.listen('addJob', this.reloadFromTop);
    this.listen('addRecruit', this.reloadFromTop);
    this.after(OPENING_MS, async () => {
      const res = await getEmploymentCountAPI(this.ownerInfo.city);
      if (res.isOk) this.setState({ counts: res.data.data });
    });
  }

  override _getType() {
    return this.state.tabIndex === 0 ? FeedType.recruitment : FeedType.jobWish;
  }

  override getFilter() {
    const employment = this.state.selectedJob;
    if (this.state.cityIndex === Range.sameCity) return { city: this.ownerInfo.city, employment };
    return { city: this.chosenPlace ? placeCode(this.chosenPlace) : '', employment };
  }

  override renderHeader() {
    const { tabIndex, cityIndex, selectedJob } = this.state;
    return (
      <JobsHeader
        tabIndex={tabIndex}
        cityIndex={cityIndex}
        city={this.chosenPlace && placeName(this.chosenPlace)}
        position={selectedJob}
        onTab={(index) => index !== tabIndex && this.choose({ tabIndex: index })}
        onRange={(index) => index !== cityIndex && this.choose({ cityIndex: index })}
        onCityPress={() => this.setState({ showFiltrateViewIndex: Panel.city })}
        onPositionPress={() => this.setState({ showFiltrateViewIndex: Panel.position })}
      />
    );
  }

  override renderFloatViews() {
    const { showFiltrateViewIndex: panel, selectedJob, counts = {} } = this.state;
    const type = this._getType();
    const isWish = type === FeedType.jobWish;
    return (
      <>
        {super.renderFloatViews()}
        <Overlay visible={panel !== Panel.none} dim={0} onBackdropPress={this._closePanel} />
        <View style={styles.panels}>
          <CitiesTabView
            visible={panel === Panel.city}
            type={type}
            sameCityCount={isWish ? counts.jobsSameCityCount : counts.recruitsSameCityCount}
            allCityCount={isWish ? counts.jobsCount : counts.recruitsCount}
            selectedCity={(selectedCity) => this.choose({ cityIndex: Range.chosen, selectedCity })}
            closeCitiesTabView={this._closePanel}
          />
          <JobsTabView
            visible={panel === Panel.position}
            selected={selectedJob}
            selectedJob={(label) => this.choose({ selectedJob: label === ALL_POSITIONS ? '' : label })}
          />
        </View>
      </>
    );
  }

  private get chosenPlace() {
    return this.state.cityIndex === Range.chosen ? this.state.selectedCity : undefined;
  }

  private choose(choice: Partial<Choice>) {
    void this.setAsyncState({ ...choice, showFiltrateViewIndex: Panel.none });
    this.requery();
  }

  private readonly _closePanel = () => this.setState({ showFiltrateViewIndex: Panel.none });
}

const styles = StyleSheet.create({
  panels: {
    position: 'absolute',
    top: JOBS_HEADER_HEIGHT,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: layers.overlay,
    pointerEvents: 'box-none',
  },
});
