import Images from 'lucide-react-native/icons/images';
import MapPin from 'lucide-react-native/icons/map-pin';
import MessageCirclePlus from 'lucide-react-native/icons/message-circle-plus';
import Tag from 'lucide-react-native/icons/tag';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Id } from '@/app/records/common';
import { toastError } from '@/app/toast';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  title: string;
  sender: { userId?: Id; shopId: string };
  onWeChat: () => unknown;
  onLongPress: () => void;
}

/** A tattooist's greeting, with shortcuts to what customers ask first. */
export function QuestionCard({ title, sender: { userId, shopId }, onWeChat, onLongPress }: Props) {
  function openShop() {
    if (shopId) navigation.push('RNShop', { companyId: shopId });
    else toastError('该纹身师还没有创建店铺');
  }

  function openRates() {
    if (userId !== undefined) navigation.push('RatesDetail', { userId: String(userId) });
  }

  const shortcuts = [
    { text: '查看我的作品', Glyph: Images, onPress: () => openProfile(userId) },
    { text: '查看店铺地址', Glyph: MapPin, onPress: openShop },
    { text: '添加我的微信', Glyph: MessageCirclePlus, onPress: onWeChat, glyphLast: true },
    { text: '查看报价', Glyph: Tag, onPress: openRates, glyphLast: true },
  ];

  return (
    <Touchable holdsButtons style={styles.card} onLongPress={onLongPress}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      <Text style={styles.lead}>您可能想问我以下问题：</Text>
      {shortcuts.map(({ text, Glyph, onPress, glyphLast }) => (
        <Touchable
          key={text}
          style={[commonStyles.row, styles.shortcut]}
          onPress={onPress}
          onLongPress={onLongPress}
        >
          {!glyphLast && <Glyph size={16} color={colors.blue} />}
          <Text style={styles.shortcutText}>{text}</Text>
          {glyphLast && <Glyph size={16} color={colors.blue} />}
        </Touchable>
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    minWidth: 200,
    maxWidth: windowWidth * 0.7,
    gap: 8,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  title: { fontSize: 15, lineHeight: 22, color: colors.ink },
  lead: { fontSize: 12, color: colors.muted },
  shortcut: { height: 36, justifyContent: 'center', gap: 6, borderRadius: 8, backgroundColor: colors.ground },
  shortcutText: { fontSize: 14, color: colors.blue },
});
