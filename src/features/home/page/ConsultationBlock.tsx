/*
 * Invites a visitor to ask for a free consultation, with the number of people who already have.
 * The button leads to the form for a new question and the link to the published ones; both go
 * through the same login gate and the same usage event.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { ConsultationPicture } from '@/assets/home/ConsultationPicture';
import { colors } from '@/components/styles';
import { ArrowLink, PillButton, Text } from '@/components/uiKit';
import { counted } from '@/app/counted';
import { BLOCK_MARGIN } from './layout';

interface Props {
  /** How many people have asked so far. */
  count?: number;
}

/**
 * Builds a press handler for one route. `passesLogin` is called at the press, not while rendering,
 * and a falsy answer stops the navigation.
 */
const onPressZx = (route: 'PublishQuestion' | 'QuestionRecommend') =>
  counted('home_consult_tourist', () => passesLogin() && navigation.push(route));

/**
 * The home page mounts this block even when the server's record carries no number; the title then
 * reads 0.
 */
export function ConsultationBlock({ count }: Props) {
  return (
    <LinearGradient colors={[colors.accentPale, colors.white]} style={styles.card}>
      <Text style={styles.title}>
        已有<Text style={styles.count}>{count ?? 0}</Text>人免费咨询
      </Text>
      <ConsultationPicture style={styles.picture} />
      <PillButton text="我要咨询" height={42} style={styles.button} onPress={onPressZx('PublishQuestion')} />
      <ArrowLink
        text="看看大家发布的咨询"
        color={colors.secondary}
        fontSize={13}
        hitSlop={0}
        style={styles.link}
        onPress={onPressZx('QuestionRecommend')}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: 12, marginHorizontal: BLOCK_MARGIN, borderRadius: 10 },
  title: { marginTop: 18, fontSize: 17, lineHeight: 28, fontWeight: '600', color: colors.ink },
  count: { fontSize: 21, color: colors.accent },
  picture: { marginVertical: 14 },
  button: { width: 240 },
  link: { height: 46 },
});
