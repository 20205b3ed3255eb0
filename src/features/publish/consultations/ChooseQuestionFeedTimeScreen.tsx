import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Divider,
  EventBus,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';

/** The text itself is what is stored and sent. */
const TIMES = [
  '现在就想纹，希望一周内纹好',
  '随时可以，找到合适的图就纹',
  '还没想好啥时纹，想先了解下',
  '想在1-2个月内纹好',
  '想在本年内纹好',
];

export class ChooseQuestionFeedTimeScreen extends WhiteScreen<'ChooseQuestionFeedTime'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="意向时间" />;
  }

  override renderBody() {
    return TIMES.map((time) => (
      <Fragment key={time}>
        <Touchable style={styles.row} onPress={() => this.choose(time)}>
          <Text style={styles.time}>{time}</Text>
        </Touchable>
        <Divider inset={pageMargin2} />
      </Fragment>
    ));
  }

  private choose(time: string) {
    EventBus.fire('intentionalTime', time);
    this.close();
  }
}

const styles = StyleSheet.create({
  row: { height: 54, justifyContent: 'center', paddingHorizontal: pageMargin2 },
  time: { fontSize: 15 },
});
