/*
 * Tells the user that the sign-up worked, shows the contest number and says how it must be used.
 * The record comes through EnrollScreen, as on the page of the user's own sign-up, and only its
 * identifier is used here. From here the user can open the rules or close the page.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { settings } from '@/app/settings/settings';
import { colors, commonStyles } from '@/components/styles';
import { EventBus, PillButton, Text } from '@/components/uiKit';
import { SERVICE_CLEARANCE } from '../components/ContestService';
import { Highlight } from '../components/emphasis';
import type { ConfirmedEnroll } from '../types';
import { EnrollScreen } from './EnrollScreen';

export class WorkVoteSignUpSuccessScreen extends EnrollScreen {
  protected readonly title = '报名成功';

  /**
   * Replaces the inherited root style, so the page is white behind the grey box of notes.
   */
  override rootStyle() {
    return styles.white;
  }

  /**
   * Both buttons share one set of props and, through the fill style, the row's width. The rules
   * are pushed on top, so coming back leads here again. While the app's setting is missing, the
   * line with the WeChat number shows a gap instead of failing.
   */
  override renderRecord({ identifier }: ConfirmedEnroll) {
    const button = { height: 44, color: colors.ink, style: commonStyles.fill };
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <CircleCheck size={72} color={colors.green} strokeWidth={1.4} />
        <Text style={styles.heading}>恭喜您已报名成功！</Text>
        <Text style={styles.line}>
          您的参赛编号为：<Text style={styles.number}>{identifier}</Text>
        </Text>
        <View style={styles.notes}>
          <Text style={styles.line}>请添加客服微信:{this.app.setting?.workVoteWxNum}领取电子版参赛编号</Text>
          <Text style={styles.line}>
            打印<Highlight>电子版参赛编号</Highlight>后再开始创作
          </Text>
          <Text style={styles.line}>
            所有照片和视频中必须包含打印出的<Highlight>电子版参赛编号</Highlight>
          </Text>
          <Text style={styles.line}>否则将取消评选资格</Text>
        </View>
        <View style={[commonStyles.row, styles.buttons]}>
          <PillButton
            {...button}
            outlined
            text="查看大赛规则"
            onPress={() => navigation.push('WebView', { uri: settings.contestRulesUrl })}
          />
          <PillButton {...button} text="确定" onPress={this._done} />
        </View>
      </ScrollView>
    );
  }

  /**
   * The event is fired from the close callback rather than before the close, so what it brings up
   * does not belong to the page that is leaving.
   */
  private readonly _done = () => this.close(true, () => EventBus.fire('showUpdateAlert'));
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  content: { alignItems: 'center', gap: 14, padding: 15, paddingTop: 44, paddingBottom: SERVICE_CLEARANCE },
  heading: { fontSize: 20, fontWeight: '700', color: colors.ink },
  line: { fontSize: 13, lineHeight: 24, textAlign: 'center' },
  number: { fontSize: 20, fontWeight: '700', color: colors.accent },
  notes: { alignSelf: 'stretch', gap: 4, padding: 12, borderRadius: 10, backgroundColor: colors.ground },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 16 },
});
