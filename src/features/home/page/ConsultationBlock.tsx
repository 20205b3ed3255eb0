import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { ConsultationPicture } from '@/assets/home/ConsultationPicture';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text, TextButton, Touchable } from '@/components/uiKit';
import { Arrow } from '@/features/circle/components/marks';
import { counted } from './counted';
import { BLOCK_MARGIN } from './layout';

interface Props {
  /** How many people have asked so far. */
  count?: number;
}

const onPressZx = (route: 'PublishQuestion' | 'QuestionRecommend') =>
  counted('home_consult_tourist', () => passesLogin() && navigation.push(route));

export function ConsultationBlock({ count }: Props) {
  return (
    <LinearGradient colors={[palette.brandPale, palette.white]} style={styles.card}>
      <Text style={styles.title}>
        已有<Text style={styles.count}>{count ?? 0}</Text>人免费咨询
      </Text>
      <ConsultationPicture style={styles.picture} />
      <TextButton text="我要咨询" style={styles.button} onPress={onPressZx('PublishQuestion')} />
      <Touchable style={[commonStyles.row, styles.link]} onPress={onPressZx('QuestionRecommend')}>
        <Text style={styles.linkText}>看看大家发布的咨询</Text>
        <Arrow color={colors.muted} />
      </Touchable>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: 12, marginHorizontal: BLOCK_MARGIN, borderRadius: 10 },
  title: { marginTop: 18, fontSize: 17, lineHeight: 28, fontWeight: '600', color: colors.ink },
  count: { fontSize: 21, color: colors.accent },
  picture: { marginVertical: 14 },
  button: {
    width: 240,
    height: 42,
    borderRadius: 21,
    fontSize: 15,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: colors.accent,
  },
  link: { height: 46 },
  linkText: { fontSize: 13, color: palette.inkMuted },
});
