import Star from 'lucide-react-native/icons/star';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { Manuscript } from '@/app/records/manuscript';
import { toast, toastFailure } from '@/app/toast';
import { useOneAtATime } from '@/components/hooks';
import { BarIconButton, BarMainButton } from '@/components/listing/barButtons';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { EventBus, FooterBar } from '@/components/uiKit';
import { kindOf } from './manuscriptKinds';

interface Props {
  _id: string;
  detail: Manuscript;
  /** One of `FeedType`. */
  type: number;
  isSoldOut: boolean;
  onCollected: (isFavorite: boolean) => unknown;
  onDownload: () => unknown;
}

/** The footer of everybody but the author. */
export function VisitorBar({ _id, detail, type, isSoldOut, onCollected, onDownload }: Props) {
  const { accuseType, collect, uncollect } = kindOf(type);
  const { image_urls, title, content } = detail;
  const isFavorite = !!detail.isFavorite;

  const report = () =>
    passesLogin() &&
    navigation.push('Accuse', { accuseType, manuscriptId: _id, image: image_urls?.[0], title, content });

  const toggleCollected = useOneAtATime(async () => {
    if (!passesLogin()) return;
    const res = await (isFavorite ? uncollect : collect)(_id);
    if (!res.isOk) return toastFailure(res);
    onCollected(!isFavorite);
    EventBus.fire('manuscriptFavorites');
    toast(isFavorite ? '已取消收藏！' : '收藏成功！');
  });

  return (
    <FooterBar>
      <BarIconButton icon={TriangleAlert} title="举报" onPress={report} />
      <View style={styles.divider} />
      <BarIconButton
        icon={Star}
        title={isFavorite ? '已收藏' : '收藏'}
        on={isFavorite}
        onPress={toggleCollected}
      />
      <BarMainButton
        title={isSoldOut ? '已售罄' : '下载高清大图'}
        color={isSoldOut ? colors.faint : colors.ink}
        confirmBtnWidth={(windowWidth - 100) / 2}
        onPress={onDownload}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  divider: { width: 1, height: 16, marginHorizontal: -8, backgroundColor: colors.line },
});
