/*
 * Runs the sign-up guide as one row of pages that slides to the current `index`. The chosen
 * identity decides which pages the row holds, and confirming it creates the account. From then on
 * an answer goes into `guideStore` and leads to the next page that is not passed over. A fan's
 * questionnaire ends under a cover, whose button saves it before the profile pages follow. After
 * the last page the profile is saved and a closing screen is pushed.
 */
import { Keyboard } from 'react-native';
import { oneAtATime } from '@/app/oneAtATime';
import { Sector } from '@/app/roles';
import { toastError } from '@/app/toast';
import { Pager } from '@/components/tabs/Pager';
import { AccountScreen } from '../components/AccountScreen';
import { newcomerOf } from '../profile/submitRegister';
import { createAccount, saveGuideProfile, saveQuestionnaire } from './guideAccount';
import {
  IDENTITY_PAGE,
  indexOfPage,
  isCanSkip,
  isQuestionnaire,
  neighbourIndex,
  pageAt,
  pagesOf,
  passedPages,
  type PageType,
} from './guidePages';
import { GuideProgress } from './GuideProgress';
import { GuideReady } from './GuideReady';
import { guideStore } from './guideStore';
import { AnswerPage } from './pages/AnswerPage';
import { GuideIdentity } from './pages/GuideIdentity';
import type { Answer, AnswerType } from './pages/GuidePage';

interface State {
  sector: number;
  /**
   * Counted from 1. Together with `sector` it determines the current page, so the two must fit
   * each other.
   */
  index: number;
  /** A reopened guide starts on its page without sliding there. */
  hasMoved: boolean;
  /** The steps of the progress bar, which only the questionnaire shows. */
  total: number;
  showReadyFinish: boolean;
}

const STEPS = 8;
/**
 * Used until an identity is picked on this screen or Back returns to `huode`. That page has index
 * 8, so the bar shows 7/7 with this total and 7/8 with the other.
 */
const STEPS_WHEN_REOPENED = 7;
/** The `id` of "我是新手". */
const NOVICE = 1;

export class GuideDetailScreen extends AccountScreen<'GuideDetail', State> {
  /** Settled at opening, so that the user's own answers never hide a page. */
  private passed: PageType[] = [];

  override getInitState(): State {
    const { index, data } = guideStore;
    return {
      sector: data.sector,
      index,
      hasMoved: false,
      total: STEPS_WHEN_REOPENED,
      showReadyFinish: false,
    };
  }

  override onMount() {
    const { isThird, info } = this.navigationParams;
    // A resumed guide is opened without params, and then the newcomer already in the store has to
    // stay.
    if (info) guideStore.newcomer = newcomerOf(this.navigationParams);
    if (isThird) {
      void guideStore.setValue('isThird', 1);
      void guideStore.setValue('nicheng', info?.nickname || '');
      void guideStore.setValue('touxiang', info?.avatar ? { uri: info.avatar } : '');
    }
    // Reads the three values written above, so it has to follow them.
    this.passed = passedPages(guideStore.data);
  }

  override getHeaderProps() {
    const skip = isCanSkip(this.state.sector, this.page) && {
      rightTitle: '跳过',
      rightEvent: this.skipAction,
    };
    return { back: true, onClickLeft: this.backAction, ...skip };
  }

  override renderBody() {
    const { sector, index, total, hasMoved } = this.state;
    // The pager counts from 0. An answer page has the sector in its key, so a change of identity
    // remounts a page that both rows contain, such as `xingbie`, while the identity page stays
    // mounted.
    return (
      <>
        {isQuestionnaire(this.page) && <GuideProgress total={total} index={index - IDENTITY_PAGE} />}
        <Pager index={index - 1} animated={hasMoved}>
          {pagesOf(sector).map((type) =>
            type === 'shenfen' ? (
              <GuideIdentity
                key={type}
                sector={sector}
                sectorSelect={this.sectorSelect}
                nextAction={this._register}
              />
            ) : (
              <AnswerPage key={`${sector}${type}`} type={type} nextAction={this.nextAction} />
            ),
          )}
        </Pager>
      </>
    );
  }

  override renderFloatViews() {
    const { showReadyFinish } = this.state;
    return (
      <>
        <GuideReady visible={showReadyFinish} infoReady={this.infoReady} />
        {this.renderProgress()}
      </>
    );
  }

  private get page() {
    return pageAt(this.state.sector, this.state.index);
  }

  private moveTo(index: number) {
    Keyboard.dismiss();
    this.setState({ index, hasMoved: true });
  }

  /** Counts from the page that was answered, so that a second tap during the slide skips nothing. */
  private leave(page: PageType) {
    // The index stays on `huode` under the cover until `infoReady` has saved the answers.
    if (page === 'huode') return this.setState({ showReadyFinish: true });
    const { sector } = this.state;
    // With `nicheng` and `touxiang` passed, a fan goes from `xingbie` (9) straight to `chengshi`
    // (12). From 12 there is no neighbour, so the profile is saved.
    const next = neighbourIndex(sector, indexOfPage(sector, page), 1, this.passed);
    if (next) this.moveTo(next);
    else void this._save();
  }

  private readonly sectorSelect = (sector: number) => {
    if (this.state.index === IDENTITY_PAGE) this.setState({ sector, total: STEPS });
  };

  private readonly _register = this.nav.sendAndLeave(async () => {
    if (this.state.index !== IDENTITY_PAGE) return;
    // An account that exists already answers with its own sector, which may differ from the chosen
    // one. The state takes it over before moving, so that page 2 comes from the right row.
    const sector = await createAccount(this.nav, this.navigationParams, this.state.sector);
    if (sector === undefined) return;
    this.setState({ sector });
    this.moveTo(IDENTITY_PAGE + 1);
  });

  private readonly nextAction = ({ type, data }: Answer<AnswerType>) => {
    void guideStore.setValue(type, data);
    this.leave(type);
  };

  private readonly skipAction = () => this.leave(this.page);

  private readonly backAction = () => {
    const { sector, index } = this.state;
    // Nothing lies before page 1, so Back closes the guide there. From page 2 it is refused,
    // because the account has its sector by then. From `xingbie` (9) a fan gets the cover again,
    // with `huode` beneath it.
    const previous = neighbourIndex(sector, index, -1, this.passed);
    if (!previous) return this.close();
    if (previous === IDENTITY_PAGE) return toastError('选定身份后不能进行更改');
    if (pageAt(sector, previous) === 'huode') this.setState({ showReadyFinish: true, total: STEPS });
    this.moveTo(previous);
  };

  private readonly infoReady = oneAtATime(async () => {
    // After a failure the cover stays, and its button can be pressed again.
    if (!(await saveQuestionnaire(this.showProgress))) return;
    this.setState({ showReadyFinish: false });
    this.moveTo(indexOfPage(Sector.fan, 'xingbie'));
  });

  private readonly _save = oneAtATime(async () => {
    Keyboard.dismiss();
    if (!(await saveGuideProfile(this.showProgress))) return;
    const { sector, duo1 } = guideStore.data;
    this.nav.push(sector === Sector.fan && duo1.id === NOVICE ? 'GuideCounselling' : 'GuidePhoto');
  });
}
