import CircleX from 'lucide-react-native/icons/circle-x';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Send from 'lucide-react-native/icons/send';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import { colors, commonStyles } from '@/components/styles';
import { ArrowLink, Divider, PillButton, Text, TextButton, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import type { CultivationDetail } from '../types';
import { sendButton } from './consultRules';

type Handler = () => unknown;

const SENDING_RULES =
  '为防止对学员造成骚扰\n签约纹身店每天可发送10次招生信息\n每条咨询只允许10家签约店发送招生信息\n签约培训机构可查看咨询者微信';

export const openTrainingHome = () => navigation.push('RecommendTraining');

export function OwnerRow({ detail, onClose }: { detail: CultivationDetail; onClose: Handler }) {
  const isClosed = isOne(detail.close);
  return (
    <View style={commonStyles.row}>
      <View style={styles.half}>
        <Action
          icon={CircleX}
          text={isClosed ? '已关闭' : '关闭咨询'}
          onPress={isClosed ? undefined : onClose}
        />
      </View>
      <Divider vertical inset={10} />
      <View style={styles.half}>
        <ArrowLink text="最新招生收徒信息" fontSize={13} color={colors.accent} onPress={openTrainingHome} />
      </View>
    </View>
  );
}

interface OperationsProps {
  detail: CultivationDetail;
  onViewWeChat: Handler;
  onSend: Handler;
  onReport: Handler;
}

/** What a tattooist can do with a learner's consultation, and the rules for it. */
export function Operations({ detail, onViewWeChat, onSend, onReport }: OperationsProps) {
  const { text, enabled } = sendButton(detail);
  return (
    <>
      <Divider />
      <View style={[commonStyles.row, styles.operations]}>
        <Action icon={MessageCircle} text="查看微信" onPress={onViewWeChat} />
        <PillButton
          text={text}
          icon={Send}
          height={36}
          color={enabled ? colors.green : colors.faint}
          disabled={!enabled}
          style={styles.send}
          onPress={onSend}
        />
        <Action icon={TriangleAlert} text="举报" onPress={onReport} />
      </View>
      <View style={styles.rules}>
        <Text style={styles.tally}>
          当前已有<Text style={styles.count}>{detail.acceptReplyNum ?? 0}</Text>个纹身店发送招生信息
        </Text>
        <Text style={styles.rulesText}>{SENDING_RULES}</Text>
      </View>
    </>
  );
}

/** Grey without `onPress`. */
function Action({ icon: Glyph, text, onPress }: { icon: Icon; text: string; onPress?: Handler }) {
  const color = onPress ? colors.text : colors.faint;
  return (
    <Touchable hitSlop={8} disabled={!onPress} style={[commonStyles.row, styles.action]} onPress={onPress}>
      <Glyph size={16} color={color} />
      <Text style={[styles.actionText, { color }]}>{text}</Text>
    </Touchable>
  );
}

/** Hangs under the label, in the top card. */
export const ManageBubble = ({ onPress }: { onPress: Handler }) => (
  <View style={styles.bubblePlace}>
    <TextButton text="删除" style={styles.bubble} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center' },
  operations: { justifyContent: 'space-around' },
  action: { height: 36, gap: 4 },
  actionText: { fontSize: 13 },
  send: { paddingHorizontal: 14 },
  rules: { gap: 8, padding: 14, borderRadius: 8, backgroundColor: colors.accentPale },
  tally: { fontSize: 14, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  count: { color: colors.accent },
  rulesText: { fontSize: 12, lineHeight: 20, color: colors.secondary, textAlign: 'center' },
  bubblePlace: { position: 'absolute', top: 48, right: 12 },
  bubble: {
    width: 60,
    height: 32,
    borderRadius: 6,
    backgroundColor: colors.ink,
    fontSize: 13,
    color: colors.white,
  },
});
