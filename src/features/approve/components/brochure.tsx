/*
 * Draws the pieces from which an explanation of a certification is put together: a dark banner,
 * titled sections, benefit cards, numbered steps and the holder's standing. The cards and the
 * steps both sit inside the same titled section, which sets the heading and the gap between its
 * children. Everything is drawn from props and fixed tables; no state is kept and no action is
 * started. Texts double as React keys in the lists, so they have to differ within one list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Emblem, type CertificationKind } from '@/assets/approve/Emblem';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

/**
 * The title is also the key of the card in Points, so two points of one list must not share it.
 * The icon is a component rather than an element, which lets Points choose its size and colour.
 */
export interface Point {
  icon: Icon;
  title: string;
  text: string;
}

interface BannerProps {
  title: string;
  line: string;
  /**
   * Comes last in the style array, so it can override the banner's own values; Showcases uses it
   * to fix the height.
   */
  style?: StyleProp<ViewStyle>;
  /** The picture at the right. */
  children: ReactNode;
}

/** The dark head of an explanation. */
export function Banner({ title, line, style, children }: BannerProps) {
  // The words take flex 1, so the picture keeps its own width and the text wraps in what remains.
  return (
    <View style={[commonStyles.row, styles.banner, style]}>
      <View style={styles.words}>
        <Text style={styles.bannerTitle}>{title}</Text>
        <Text style={styles.bannerLine}>{line}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * An absent or empty line draws no subheading; the double negation keeps a bare string from being
 * rendered outside a Text, which React Native does not allow. The content view is there even
 * without children, so its top margin remains.
 */
export function Section({ title, line, children }: { title: string; line?: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.heading}>{title}</Text>
      {!!line && <Text style={styles.subheading}>{line}</Text>}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/** What a certification brings, a card for each point. */
export function Points({ title, points }: { title: string; points: Point[] }) {
  // The icon is renamed to Glyph because JSX takes a tag in lower case for a built-in element, and
  // the point's title to name because title is already the section's.
  return (
    <Section title={title}>
      {points.map(({ icon: Glyph, title: name, text }) => (
        <View key={name} style={[commonStyles.row, styles.point]}>
          <View style={[commonStyles.center, styles.disc]}>
            <Glyph size={22} color={colors.accent} />
          </View>
          <View style={styles.words}>
            <Text style={styles.pointTitle}>{name}</Text>
            <Text style={styles.pointText}>{text}</Text>
          </View>
        </View>
      ))}
    </Section>
  );
}

/** The road to a certification, in numbered steps. */
export function Steps({ steps }: { steps: string[] }) {
  // The track runs from the centre of the first disc to the centre of the last. The steps share
  // the width equally, so half a share is cut off at either end: four steps give 50 / 4 = 12.5%,
  // two give 25%. The list must not be empty, as the division would yield Infinity. The track is
  // drawn before the discs so that they cover it.
  return (
    <Section title="申请流程">
      <View style={styles.steps}>
        <View style={[styles.track, { marginHorizontal: `${50 / steps.length}%` }]} />
        {steps.map((step, index) => (
          <View key={step} style={styles.step}>
            <View style={[commonStyles.center, styles.numberDisc]}>
              <Text style={styles.number}>{index + 1}</Text>
            </View>
            <Text style={styles.pointText}>{step}</Text>
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * Each pair holds the words for a running certification first and those for an ended one second;
 * Standing takes them apart in that order.
 */
const STANDINGS = {
  realName: ['你已通过实名认证', '你的实名认证已经到期'],
  skill: ['你已通过手艺认证', '你的手艺认证已经到期'],
  shop: ['店铺已通过营业认证', '店铺的营业认证已经到期'],
  sign: ['店铺已加入服务保障计划', '店铺的签约已经到期'],
  training: ['你的培训机构正在招生', '培训机构的入驻已经到期'],
} as const;

/** Tells the holder of a certification whether it still counts. */
export function Standing({ kind, expired }: { kind: CertificationKind; expired: boolean }) {
  const [valid, ended] = STANDINGS[kind];
  // One flag picks the seal, the title and the line, so the three cannot disagree. Whatever is not
  // expired reads as valid here, even a certification that is about to run out.
  return (
    <View style={styles.standing}>
      <Emblem kind={kind} size={148} seal={expired ? 'expired' : 'valid'} />
      <Text style={styles.standingTitle}>{expired ? ended : valid}</Text>
      <Text style={styles.subheading}>
        {expired ? '专属权益已暂停，续期后即可恢复' : '专属标识与权益正在生效'}
      </Text>
    </View>
  );
}

/**
 * The measures of the steps depend on each other: a disc is 28 high, so its middle lies at 14, and
 * the track, 2 high, starts at 13 to run through it.
 */
const styles = StyleSheet.create({
  banner: { gap: 12, padding: 22, backgroundColor: colors.slate },
  words: { flex: 1, gap: 4 },
  bannerTitle: { fontSize: 21, lineHeight: 30, fontWeight: 'bold', color: colors.white },
  bannerLine: { fontSize: 13, lineHeight: 20, color: colors.cream },
  section: { marginTop: 28 },
  heading: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  subheading: { marginTop: 6, fontSize: 13, color: colors.muted, textAlign: 'center' },
  content: { gap: 10, marginTop: 16 },
  point: { gap: 14, marginHorizontal: 20, padding: 14, borderRadius: 12, backgroundColor: colors.ground },
  disc: { width: 46, height: 46, borderRadius: 23, backgroundColor: colors.white },
  pointTitle: { fontSize: 15, fontWeight: '600', color: colors.ink },
  pointText: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  steps: { flexDirection: 'row', marginHorizontal: 10 },
  track: { position: 'absolute', top: 13, left: 0, right: 0, height: 2, backgroundColor: colors.accentSoft },
  step: { flex: 1, alignItems: 'center', gap: 8 },
  numberDisc: { width: 28, height: 28, borderRadius: 14, backgroundColor: colors.accent },
  number: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  standing: { alignItems: 'center', paddingTop: 20 },
  standingTitle: { marginTop: 18, fontSize: 20, fontWeight: 'bold', color: colors.ink },
});
