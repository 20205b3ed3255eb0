/*
 * Provides the shared page for walking through a list of exam questions: the position, the
 * question with its options, and a footer to step back and forth. The state holds the list and the
 * index, and this class only reads them. Every turn goes through the subclass's showQuestion,
 * which has to change the index. The subclass also draws the mark of each option and decides, by
 * defining selectOption or not, whether options can be chosen.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, InitScreen, NetImage, Text, Touchable } from '@/components/uiKit';
import { StepFooter } from '../components/StepFooter';
import type { ExamQuestion } from '../healthExamApi';

export interface PagerState {
  list: ExamQuestion[];
  /** The position of the question shown. */
  index: number;
}

const MARGIN = 20;
/**
 * Two pictures stand side by side with a margin left, right and between them: a window of 375
 * gives (375 - 60) / 2 = 157.5.
 */
const PICTURE_SIDE = (windowWidth - 3 * MARGIN) / 2;

/** Draws one question of a list at a time. A subclass brings the list. */
export abstract class QuestionPager<Route extends RouteName, State extends PagerState> extends InitScreen<
  Route,
  State
> {
  abstract renderOptionImage(question: ExamQuestion, position: number): ReactNode;

  /** Turns to the question at this position. */
  abstract showQuestion(index: number): void;

  /** Without it the options cannot be chosen. */
  selectOption?(position: number): void;

  /** Ends the row of numbers. */
  renderExtraView(): ReactNode {
    return null;
  }

  _getRightText() {
    return '下一题';
  }

  /**
   * Does nothing on the last question, nor on an empty list, where the last position is -1. The
   * footer calls it through `this`, so a subclass can override it to end the list its own way.
   */
  next() {
    const { list, index } = this.state;
    if (index < list.length - 1) this.showQuestion(index + 1);
  }

  override rootStyle() {
    return styles.page;
  }

  /**
   * An empty list reads "0/0" and leaves the question undefined, hence the guards on the title and
   * the options.
   */
  override renderSuccessBody() {
    const { list, index } = this.state;
    const question = list[index];
    return (
      <>
        <View style={[commonStyles.row, styles.numbers]}>
          <Text style={styles.position}>
            {list.length > 0 ? index + 1 : 0}
            <Text style={styles.count}>{`/${list.length}`}</Text>
          </Text>
          {this.renderExtraView()}
        </View>
        <View style={styles.band} />
        {/* Each question starts at its top. */}
        <ScrollView key={index} contentContainerStyle={styles.content}>
          <Text style={styles.title}>{question?.title}</Text>
          {question && this.renderOptions(question)}
        </ScrollView>
      </>
    );
  }

  /**
   * On the first question the previous text is left out, because a step back from there would ask
   * for position -1.
   */
  override renderFooter() {
    const { index } = this.state;
    return (
      <StepFooter
        previousText={index > 0 ? '上一题' : undefined}
        nextText={this._getRightText()}
        onPrevious={() => this.showQuestion(index - 1)}
        onNext={() => this.next()}
      />
    );
  }

  /**
   * Any type but "img" is drawn as rows of text, a missing one included. Options are identified by
   * their position throughout, so their order must stay the one the server sent, as `select`
   * refers to it.
   */
  private renderOptions(question: ExamQuestion) {
    const { optionType, option = [] } = question;
    // An unanswered question has no `select`, which equals no position, so nothing is announced as
    // selected. Without selectOption the optional chain leaves onPress undefined. The bind keeps
    // `this` for the subclass's method and fixes the position as its first argument.
    const choice = (position: number) => ({
      'aria-selected': question.select === position,
      onPress: this.selectOption?.bind(this, position),
    });
    if (optionType === 'img') {
      return (
        <Grid style={styles.tiles}>
          {option.map(({ img }, position) => (
            <Touchable key={position} {...choice(position)} style={styles.tile}>
              <NetImage source={img} style={styles.picture} />
              {this.renderOptionImage(question, position)}
            </Touchable>
          ))}
        </Grid>
      );
    }
    // The mark comes before the text here, but below the picture in the tiles above.
    return option.map(({ desc }, position) => (
      <Touchable key={position} {...choice(position)} style={[commonStyles.row, styles.row]}>
        {this.renderOptionImage(question, position)}
        <Text style={styles.option}>{desc}</Text>
      </Touchable>
    ));
  }
}

/**
 * `flex: 1` on the option lets a long text wrap beside its mark, and the row grows from its
 * minimum of 70.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  numbers: { height: 52, justifyContent: 'space-between', paddingHorizontal: MARGIN },
  position: { fontSize: 24, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 14, fontWeight: 'normal', color: colors.muted },
  band: { height: 10, backgroundColor: colors.band },
  content: { padding: MARGIN },
  title: { marginBottom: 10, fontSize: 17, lineHeight: 27, fontWeight: '500', color: colors.ink },
  row: {
    minHeight: 70,
    gap: 14,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  option: { flex: 1, fontSize: 15, lineHeight: 22 },
  tiles: { justifyContent: 'space-between', rowGap: MARGIN, marginTop: 10 },
  tile: { alignItems: 'center', gap: 10 },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, borderRadius: 6, backgroundColor: colors.ground },
});
