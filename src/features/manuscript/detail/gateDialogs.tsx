import { StyleSheet } from 'react-native';
import { AdNavigator } from '@/app/host/AdNavigator';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { AdFreeCard, OneDownloadCard } from '@/assets/manuscript/AdFreeCard';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { scaled, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  visible: boolean;
  content: string;
  /** These three go to the host's ad module unread. */
  id: string;
  adType: number;
  adTypeFrom: number;
  onClose: () => unknown;
}

const CARD_WIDTH = windowWidth - 84;
const TILE = { width: CARD_WIDTH - 22, height: Math.trunc((150 * (CARD_WIDTH - 22)) / 538) };
const WATCH_WIDTH = Math.trunc(scaled(75));
const WATCH_HEIGHT = Math.trunc((30 * WATCH_WIDTH) / 75);

function watchVideo({ id, adType, adTypeFrom, onClose }: Props) {
  onClose();
  AdNavigator.playRewardVideoAd(id, adType, adTypeFrom);
}

export function RewardVideoDialog(props: Props) {
  return (
    <DialogFrame visible={props.visible} dim={0.7} style={styles.questionCard} onBackKey={props.onClose}>
      <Text style={styles.question}>{props.content}</Text>
      <DialogButtons
        height={50}
        cancelText="关闭"
        confirmText="查看"
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
        onCancel={props.onClose}
        onConfirm={() => watchVideo(props)}
      />
    </DialogFrame>
  );
}

/** Offers one video, or the card that does away with them. */
export function FanAdGuideDialog(props: Props & { title: string }) {
  const { visible, title, content, onClose } = props;

  function openCards() {
    if (!passesLogin()) return;
    onClose();
    navigation.push('DismissAdCard');
  }

  return (
    <DialogFrame visible={visible} dim={0.7} style={styles.guideCard} onClose={onClose}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
      <Touchable onPress={() => watchVideo(props)}>
        <OneDownloadCard style={TILE} />
        <Text style={styles.watch}>看广告</Text>
      </Touchable>
      <Touchable onPress={openCards}>
        <AdFreeCard hours={24} style={TILE} />
      </Touchable>
      <Text style={styles.footer}>用广告卡，免广告无限下载超清原图</Text>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  questionCard: { width: 294 },
  question: { margin: 30, fontSize: 16, lineHeight: 27, color: colors.ink, textAlign: 'center' },
  cancel: { fontSize: 15, color: colors.muted },
  confirm: { fontSize: 15, fontWeight: '600', color: colors.accent },
  guideCard: { width: CARD_WIDTH, alignItems: 'center', gap: 10, paddingTop: 26, paddingBottom: 18 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  content: { marginHorizontal: 16, marginBottom: 4, fontSize: 12, lineHeight: 20, color: colors.muted },
  watch: {
    position: 'absolute',
    top: Math.trunc((TILE.height - WATCH_HEIGHT) / 2),
    right: 10,
    width: WATCH_WIDTH,
    borderRadius: WATCH_HEIGHT / 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: WATCH_HEIGHT,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.blue,
    backgroundColor: colors.white,
  },
  footer: { fontSize: 11, color: colors.accentDeep },
});
