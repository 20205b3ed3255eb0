/*
 * Shows one class as a section list: a picture header, two sticky tabs, and below them either the
 * introduction or the lessons. The loaded detail lives in the state, and choosing a tab only
 * rebuilds the list from it. A tap on the start button or on a lesson first asks lessonRules for a
 * gate, which leads to the login, to a dialog, or straight on. Opening a lesson marks the page,
 * and the next refreshClassDescriptionScreen event from the host then reloads it once.
 */
import { StyleSheet, View } from 'react-native';
import { NativeUtils } from '@/app/host/NativeUtils';
import type { Envelope } from '@/app/http/response';
import { toLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import { FIRST_ALERT_TATTOO_CLASS_NAME_APPROVE_KEY, userKey } from '@/app/storage/keys';
import { hasSeen, markSeen } from '@/app/storage/seenMarks';
import { BackButton } from '@/components/bars/BarButton';
import { StatusBarHold } from '@/components/bars/ScreenStatusBar';
import { colors } from '@/components/styles';
import {
  NavBarWithoutBottomLine,
  PillButton,
  SectionListScreen,
  Text,
  type Row,
  type ScrollEvent,
} from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { getClassDescAPI } from '../classroomApi';
import { CLASSROOM_MARGIN, ClassroomTitle } from '../components/ClassroomTitle';
import { TeacherBlock } from '../components/TeacherBlock';
import type { Course, TattooClassDetail } from '../types';
import { ClassDescriptionHeader, HEADER_HEIGHT } from './ClassDescriptionHeader';
import { ClassTab, ClassTabs } from './ClassTabs';
import { CourseItem } from './CourseItem';
import { lessonGate, startGate } from './lessonRules';
import { LookAheadDialog } from './LookAheadDialog';
import { NameApproveTipDialog } from './NameApproveTipDialog';

/**
 * The strings are the headings of the introduction tab, and each stands for a whole block.
 * renderItem tells them from lessons by their type.
 */
type Item = Course | '课程概述' | '老师介绍';
type Section = { data: Item[] };

interface State {
  detail: TattooClassDetail;
  tabIndex: number;
  /** The list is scrolled past the picture header. */
  notSeeHeader: boolean;
  dialog?: 'lookAhead' | 'tip';
}

const BACK_TOP = 55;
const BAND_HEIGHT = 73;

/**
 * Worked out at each call and not once at import, so the key isn't frozen at what userKey returned
 * then.
 */
const tipKey = () => userKey(FIRST_ALERT_TATTOO_CLASS_NAME_APPROVE_KEY);

/**
 * A missing flag counts as a first study. That also holds for the empty detail before the load, so
 * a caller must check separately that the page has loaded.
 */
const isFirstStudy = (detail: TattooClassDetail) => isOne(detail.isFirstStudy ?? 1);

/**
 * Returns the tab and its list together, so that one setState changes both and the tabs never
 * disagree with the rows below them.
 */
function showingTab(tabIndex: number, { courseList = [] }: TattooClassDetail) {
  const data: Item[] = tabIndex === ClassTab.lessons ? courseList : ['课程概述', '老师介绍'];
  return { tabIndex, list: [{ data }] };
}

/** One class. Its lessons play in the host's player. */
export class ClassDescriptionScreen extends SectionListScreen<'ClassDescription', Section, State> {
  private readonly statusBar = new StatusBarHold(this.lifetime, this.nav, true);
  private readonly wxNum = this.app.setting?.ketangKefuWX ?? '';
  /** A lesson has been opened from here since the last load. */
  private needRefreshData = false;
  /**
   * Stays false until the stored mark has been looked up, and turns true only if this tip was not
   * confirmed before.
   */
  private isTipDue = false;
  /**
   * The lesson whose tap was stopped last. Only _confirmTip reads it, to go on where the tip
   * interrupted.
   */
  private lessonBehindTip?: Course;

  override getInitState(): State {
    return { detail: {}, tabIndex: ClassTab.introduction, notSeeHeader: false };
  }

  override onMount() {
    void hasSeen(tipKey()).then((seen) => (this.isTipDue = !seen));
    this.listenToHost('refreshClassDescriptionScreen', this._reloadIfMarked);
  }

  override getDataByApi() {
    return getClassDescAPI(this.navigationParams._id);
  }

  /**
   * Each load picks the tab anew from the server's flag, whichever tab was open. With isFirstStudy
   * at 0 the page lands on the lessons; with 1, or without the flag, on the introduction.
   */
  override onRefreshSuccess({ data: detail = {} }: Envelope<TattooClassDetail>) {
    return { detail, ...showingTab(isFirstStudy(detail) ? ClassTab.introduction : ClassTab.lessons, detail) };
  }

  override needRefresh() {
    return false;
  }

  override isStickySectionHeadersEnabled() {
    return true;
  }

  /**
   * Until the class has loaded there is no picture to lie under the back button, which ends at 55
   * + 36 = 91. The padding of 110 keeps the content clear of it.
   */
  override rootStyle() {
    return [styles.page, !this.isInitiated() && styles.belowBack];
  }

  /**
   * No bar of its own, so that the picture reaches the top; renderFloatViews draws the back button
   * over it.
   */
  override renderHeader() {
    return null;
  }

  /**
   * Scroll events come in quick succession, so nothing is set unless the limit of 250 has been
   * crossed. On Android the bar's style is set first, and the host is then asked for the
   * transparent bar only when the picture is back in view.
   */
  override _onScroll({ nativeEvent }: ScrollEvent) {
    const notSeeHeader = nativeEvent.contentOffset.y > HEADER_HEIGHT;
    if (notSeeHeader === this.state.notSeeHeader) return;
    this.setState({ notSeeHeader });
    if (!isAndroid) return;
    this.statusBar.set(notSeeHeader ? 'dark-content' : 'light-content');
    if (!notSeeHeader) NativeUtils.transparencyBar();
  }

  override _getHeaderComponent() {
    return <ClassDescriptionHeader headerInfo={this.state.detail} />;
  }

  /**
   * Once the picture is gone the tabs stick to the top, and the band makes room above them for the
   * back button. On Android the lift is taken off, since the page itself has moved down: with a
   * status bar of 24 the band is 73 - 24 = 49.
   */
  override _renderSectionHeader() {
    const { tabIndex, notSeeHeader } = this.state;
    return (
      <ClassTabs
        tabIndex={tabIndex}
        band={notSeeHeader ? BAND_HEIGHT - this.lift : 0}
        onChange={this._showTab}
      />
    );
  }

  override renderItem = ({ item }: Row<Item>) => {
    const { vip, introduction, teacherInfo } = this.state.detail;
    if (typeof item !== 'string') return <CourseItem data={item} vip={vip} onPress={this._pressLesson} />;
    return (
      <>
        <ClassroomTitle>{item}</ClassroomTitle>
        {item === '课程概述' ? (
          <Text style={styles.introduction}>{introduction}</Text>
        ) : (
          <View style={styles.teacher}>
            <TeacherBlock teacher={teacherInfo} />
          </View>
        )}
      </>
    );
  };

  override renderListFooter() {
    return this.state.tabIndex === ClassTab.lessons ? super.renderListFooter() : null;
  }

  /**
   * The start button needs the isLoaded check because the empty detail passes for a first study.
   * LookAheadDialog is mounted only while it shows, which resets its step each time, whereas the
   * tip dialog stays mounted and is switched by `visible`.
   */
  override renderFloatViews() {
    const { detail, tabIndex, notSeeHeader, dialog } = this.state;
    const isLoaded = this.isInitiated();
    const hide = () => this.setState({ dialog: undefined });
    return (
      <>
        <BackButton
          color={isLoaded && !notSeeHeader ? colors.white : colors.ink}
          style={[styles.back, { top: BACK_TOP - this.lift }]}
        />
        {isLoaded && isFirstStudy(detail) && tabIndex === ClassTab.introduction && (
          <PillButton floating text="开始学习" height={46} style={styles.start} onPress={this._start} />
        )}
        {dialog === 'lookAhead' && <LookAheadDialog wxNum={this.wxNum} onClose={hide} />}
        <NameApproveTipDialog visible={dialog === 'tip'} onSubmit={this._confirmTip} onCancel={hide} />
      </>
    );
  }

  /** Android lays the page out below its status bar while that is white. */
  private get lift() {
    return isAndroid && this.state.notSeeHeader ? NavBarWithoutBottomLine.newStatusBarHeight : 0;
  }

  /**
   * The other gates carry the same names as the dialogs in the state, so a gate can be stored as
   * it is. A new gate needs a dialog of that name or a branch here.
   */
  private stopAt(gate: 'login' | 'lookAhead' | 'tip') {
    if (gate === 'login') toLogin();
    else this.setState({ dialog: gate });
  }

  /**
   * Lessons count from 1 and the player from 0, so an indexNum of 3 gives 2, and a missing one
   * gives 0. The mark is what allows the next host event to reload.
   */
  private openLesson({ _id, indexNum = 1 }: Course) {
    this.needRefreshData = true;
    navigation.push('CourseDetail', { _id, chapterIndex: indexNum - 1 });
  }

  private readonly _showTab = (tabIndex: number) => this.setState(showingTab(tabIndex, this.state.detail));

  /**
   * Starting only switches to the lessons and opens none, so it neither shows the tip nor marks
   * the page for a reload.
   */
  private readonly _start = () => {
    const gate = startGate(this.state.detail, this.ownerInfo);
    if (gate) this.stopAt(gate);
    else this._showTab(ClassTab.lessons);
  };

  private readonly _pressLesson = (lesson: Course) => {
    const gate = lessonGate(this.state.detail, this.ownerInfo, this.isTipDue);
    if (!gate) return this.openLesson(lesson);
    // Kept before the gate is shown, because the tip's confirmation has only this field to find
    // the lesson by.
    this.lessonBehindTip = lesson;
    this.stopAt(gate);
  };

  /**
   * Clearing isTipDue first makes a second tap on the button fall out at the guard, so the lesson
   * opens once. The mark is stored only here: a user who leaves by the back key gets the tip again
   * at the next lesson.
   */
  private readonly _confirmTip = () => {
    if (!this.isTipDue || !this.lessonBehindTip) return;
    this.isTipDue = false;
    markSeen(tipKey());
    this.setState({ dialog: undefined });
    this.openLesson(this.lessonBehindTip);
  };

  /**
   * The mark is cleared before the reload, so a further event does nothing until another lesson
   * has been opened.
   */
  private readonly _reloadIfMarked = () => {
    if (!this.needRefreshData) return;
    this.needRefreshData = false;
    this.reInit();
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  belowBack: { paddingTop: 110 },
  back: { position: 'absolute', left: 0, height: 36 },
  introduction: { marginHorizontal: CLASSROOM_MARGIN, fontSize: 14, lineHeight: 24, color: colors.secondary },
  // The start button floats over the room below it.
  teacher: { marginHorizontal: CLASSROOM_MARGIN, marginBottom: 100 },
  start: { position: 'absolute', left: 40, right: 40, bottom: 29 },
});
