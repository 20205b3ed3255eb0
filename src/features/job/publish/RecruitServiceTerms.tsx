/*
 * Draws the page shown while the recruitment service is not open: a status band with the open
 * button, the conditions, an introduction and the agreement. It keeps no state of its own. The
 * service record passed in decides the colour of the button and the wording of each condition, and
 * presses go back to the owner through the three callbacks. Only the agreement link navigates from
 * here.
 */
import ListChecks from 'lucide-react-native/icons/list-checks';
import Sparkles from 'lucide-react-native/icons/sparkles';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RecruitServiceInfo } from '@/app/api/employment';
import { RECRUIT_PROTOCOL } from '@/app/links';
import { navigation } from '@/app/navigation/navigation';
import { useAppState } from '@/app/store/useAppState';
import { JobPicture } from '@/assets/job/JobPicture';
import { colors, commonStyles, pageMargin, pageMargin2 } from '@/components/styles';
import { NavBar, PillButton, Text, TextButton } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

interface Props {
  /**
   * The flags v and company_v are read from this record: 1 is met, -1 is under examination, and
   * anything else, a missing flag included, counts as not certified.
   */
  service: RecruitServiceInfo;
  onOpen: () => unknown;
  onRealName: () => unknown;
  onShop: () => unknown;
}

/**
 * Serves both as the link text, inside 《》, and as the title of the page it opens, so the two
 * agree.
 */
const AGREEMENT = 'Quorlin招聘服务协议';
const INTRODUCTION =
  '开通招聘服务后，您的店铺即可使用Quorlin专为纹身行业提供的招聘功能。目前可招聘的职位有驻店纹身师、店经理、客服和市场推广。平台上汇聚了超过30万纹身从业者，帮您更快找到合适的伙伴。';

/**
 * Both flags must be exactly 1. With v 1 and company_v -1 the result is false, because a shop
 * still under examination does not count, and neither does a missing flag.
 */
export const canOpenService = ({ v, company_v }: RecruitServiceInfo) => v === 1 && company_v === 1;

function Section({ icon: Glyph, title, children }: { icon: Icon; title: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <View style={[commonStyles.row, styles.heading]}>
        <Glyph size={17} color={colors.accent} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * Without onPress the line has no button, which is how the third condition, a mere promise, is
 * shown. A met condition keeps its button in the quiet style, and it can still be pressed.
 */
function Condition({ text, state, onPress }: { text: string; state?: number; onPress?: () => unknown }) {
  // This wording is used only when state is not 1: -1 gives 审核中, while 0 or undefined gives 未认证.
  const unmet = state === -1 ? '审核中' : '未认证';
  return (
    <View style={[commonStyles.row, styles.condition]}>
      <Text style={[commonStyles.fill, styles.text]}>{text}</Text>
      {onPress && <PillButton text={state === 1 ? '已认证' : unmet} quiet={state === 1} onPress={onPress} />}
    </View>
  );
}

/** What the recruitment service is, and how far the user is from being able to open it. */
export function RecruitServiceTerms({ service, onOpen, onRealName, onShop }: Props) {
  // The setting may be absent, hence the optional chain here and the empty fallback below, which
  // keeps the word "undefined" out of the contact line.
  const kefuWX = useAppState((app) => app.setting?.kefuWX);
  // The open button is only tinted faint while a condition is unmet, not disabled. onOpen
  // therefore runs on every press, and its owner has to check the conditions again before opening
  // anything.
  return (
    <ScrollView contentContainerStyle={commonStyles.grow}>
      <View style={[commonStyles.row, styles.block]}>
        <JobPicture subject="service" size={60} />
        <View style={styles.status}>
          <Text style={styles.title}>招聘服务</Text>
          <Text style={styles.small}>未开通</Text>
        </View>
        <PillButton
          text="开通"
          height={34}
          color={canOpenService(service) ? colors.accent : colors.faint}
          style={styles.open}
          onPress={onOpen}
        />
      </View>
      <Section icon={ListChecks} title="开通条件">
        <Condition text="1. 纹身师实名认证" state={service.v} onPress={onRealName} />
        <Condition text="2. 所在店铺营业认证" state={service.company_v} onPress={onShop} />
        <Condition text="3. 承诺所发布的招聘信息真实有效" />
      </Section>
      <Section icon={Sparkles} title="功能介绍">
        <Text style={[styles.text, styles.paragraph]}>{INTRODUCTION}</Text>
      </Section>
      <View style={styles.foot}>
        <View style={[commonStyles.row, styles.agreement]}>
          <Text style={styles.small}>开通招聘服务即表示你同意</Text>
          <TextButton
            text={`《${AGREEMENT}》`}
            style={styles.link}
            onPress={() => navigation.push('WebView', { uri: RECRUIT_PROTOCOL, title: AGREEMENT })}
          />
        </View>
        <Text selectable style={styles.small}>{`客服微信：${kefuWX ?? ''}`}</Text>
      </View>
    </ScrollView>
  );
}

/**
 * The foot grows into the height left over and aligns its lines to the end, so on a tall screen
 * they sit at the bottom, and with long content they simply follow it.
 */
const styles = StyleSheet.create({
  block: { marginTop: pageMargin, padding: pageMargin2, backgroundColor: colors.white },
  status: { flex: 1, gap: 6, marginLeft: 12 },
  open: { width: 76 },
  heading: { gap: 6, marginBottom: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  condition: { height: 44 },
  text: { fontSize: 14 },
  paragraph: { lineHeight: 24, color: colors.secondary },
  foot: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingTop: 24,
    paddingBottom: 20 + NavBar.IphoneXTH,
  },
  agreement: { flexWrap: 'wrap', justifyContent: 'center' },
  small: { fontSize: 12, color: colors.muted },
  link: { fontSize: 12, color: colors.accent, textDecorationLine: 'underline' },
});
