/*
 * Lets the user pick a circle, either from the chips of joined circles or from a two-column list
 * of classes and their circles. One request fills both lists, and leftCurrent decides which class
 * the right column shows. Both places report a press to `_onSelect`, which closes the screen
 * before it passes the topic on. The two subclasses reuse the whole layout: one replaces the
 * request, the other replaces what happens after a choice.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getOtherTopicClassifyList, getTopicClassifyList, type TopicCatalogue } from '@/app/api/topics';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { Topic, TopicClassify } from '@/app/records/topic';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Divider, InitScreen, Text } from '@/components/uiKit';
import { ClassColumn } from '../components/ClassColumn';
import { JoinedChips, PickerRow } from './pickerParts';

type PickerRoute = 'SelectTopic' | 'ReplaceSelectTopic' | 'SelectTopicGuide';

/**
 * leftCurrent is a position in data, not an id, so it only has meaning together with the current
 * order of the classes.
 */
type State = { data: TopicClassify[]; followList: Topic[]; leftCurrent: number };

/** Chooses the circle that a post goes into. */
export class SelectTopicScreen<Route extends PickerRoute = 'SelectTopic'> extends InitScreen<Route, State> {
  override getInitState(): State {
    return { data: [], followList: [], leftCurrent: 0 };
  }

  override getDataByApi() {
    return getTopicClassifyList();
  }

  override onRefreshSuccess({ data }: Envelope<TopicCatalogue>) {
    // A response without data, or without one of its lists, gives empty arrays, because renderBody
    // and JoinedChips use them without a null check.
    return { data: data?.topic ?? [], followList: data?.followList ?? [] };
  }

  _onSelect(topic: Topic) {
    // The event is fired from the close callback, so whoever hears it finds the picker already
    // gone from the stack.
    this.close(true, () => EventBus.fire('topicSelected', topic));
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="添加圈子" />;
  }

  override renderBody() {
    const { data, followList, leftCurrent } = this.state;
    // Calling through `this` lets a subclass override take effect, and the arrow keeps `this`
    // bound when the chips and rows call it.
    const select = (topic: Topic) => this._onSelect(topic);
    // The right column is keyed by leftCurrent, so switching class mounts a new ScrollView that
    // starts at the top instead of keeping the old scroll offset. Before the data arrives, data[0]
    // is undefined and the optional chaining draws no rows.
    return (
      <>
        <Text style={styles.label}>加入的圈子</Text>
        <JoinedChips circles={followList} onSelect={select} />
        <Text style={styles.label}>全部圈子</Text>
        <Divider />
        <View style={styles.columns}>
          <ClassColumn
            classes={data}
            current={leftCurrent}
            width={85}
            onSelect={(index) => this.setState({ leftCurrent: index })}
          />
          <ScrollView key={leftCurrent} style={commonStyles.fill} contentContainerStyle={styles.circles}>
            {data[leftCurrent]?.topicList?.map((topic, index) => (
              <PickerRow key={index} topic={topic} onSelect={select} />
            ))}
          </ScrollView>
        </View>
      </>
    );
  }
}

/** For staff who post on a user's behalf: it lists that user's circles. */
export class ReplaceSelectTopicScreen extends SelectTopicScreen<'ReplaceSelectTopic'> {
  override getDataByApi() {
    return getOtherTopicClassifyList(this.navigationParams.userId);
  }
}

/** Comes before the publish form instead of on top of it. */
export class SelectTopicGuideScreen extends SelectTopicScreen<'SelectTopicGuide'> {
  override _onSelect(topic: Topic) {
    // No topicSelected event is fired here. The chosen topic travels as JSON text in the
    // parameters of the form, which is pushed once the screens have closed.
    this.closeScreens(-1, false, () => navigation.push('CreateSquare', { topic: JSON.stringify(topic) }));
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  label: {
    marginHorizontal: 15,
    marginTop: 16,
    marginBottom: 12,
    fontSize: 15,
    fontWeight: '600',
    color: colors.ink,
  },
  columns: { flex: 1, flexDirection: 'row' },
  circles: { paddingTop: 5, paddingBottom: 40 },
});
