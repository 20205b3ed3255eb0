/*
 * Renders a badge as short text on a coloured ground, with an icon before it for medals. `LOOKS`
 * holds the usual size and colours of each kind, and small builders fill in the entries that share
 * a style. `BadgeLabel` reads one look and scales its box, corners and text by the wanted height.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, metals, type Metal } from '../colors';
import { Badge, type BadgeKind } from './Badge';

type Props = {
  kind: BadgeLabelKind;
  /** Scales the whole label. Each kind has its usual size without it. */
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type Look = {
  text: string;
  /**
   * The size without a `height` prop. The width is only a minimum, so a longer text can widen the
   * label, while the height is fixed.
   */
  box: [width: number, height: number];
  /**
   * Belongs to the usual height and is scaled along with the box.
   */
  fontSize: number;
  ground: string;
  /**
   * White when left out.
   */
  ink?: string;
  icon?: BadgeKind;
};

const pill = (text: string, ground: string): Look => ({ text, box: [40, 14], fontSize: 8, ground });

/**
 * The metal's name doubles as the icon, so each `Metal` has to be a `BadgeKind` too, which the
 * compiler checks here.
 */
const medal = (text: string, metal: Metal): Look => ({
  text,
  box: [70, 15],
  fontSize: 10,
  ground: metals[metal].light,
  ink: metals[metal].deep,
  icon: metal,
});

/**
 * The width is passed in because the texts differ in length: 40 for the plain signed shop, 57 when
 * a term stands before it.
 */
const signed = (text: string, width: number): Look => ({
  text,
  box: [width, 14],
  fontSize: 9,
  ground: colors.slate,
  ink: colors.cream,
});

const approved = (text: string, width: number): Look => ({
  text,
  box: [width, 14],
  fontSize: 9,
  ground: colors.blue,
});

/**
 * `satisfies` checks the entries against `Look` but keeps their exact keys, from which
 * `BadgeLabelKind` is made. Annotating the table as a `Record<string, Look>` would accept any
 * string as a kind.
 */
const LOOKS = {
  official: { text: '官方', box: [36, 18], fontSize: 11, ground: colors.red },
  officialAccount: { text: '官方账号', box: [45, 15], fontSize: 9, ground: colors.red },
  guarantee: { text: '签约保障', box: [48, 20], fontSize: 10, ground: colors.slate, ink: colors.cream },
  uncertified: { text: '未认证', box: [37, 17], fontSize: 9, ground: colors.line, ink: colors.secondary },
  hygiene: { text: '卫生考核', box: [48, 16], fontSize: 9, ground: colors.green },
  topped: { text: '置顶', box: [28, 15], fontSize: 9, ground: colors.accent },
  gold: medal('金牌手艺', 'gold'),
  silver: medal('银牌手艺', 'silver'),
  bronze: medal('铜牌手艺', 'bronze'),
  officialPill: pill('官方认证', '#fb520e'),
  guaranteePill: pill('签约保障', '#ff751f'),
  realNamePill: pill('实名认证', colors.blue),
  businessPill: pill('营业认证', colors.blue),
  craftPill: pill('手艺认证', '#bd8500'),
  uncertifiedPill: pill('未认证', '#8f8f8f'),
  guarantee3: signed('3年签约', 48),
  guarantee5: signed('5年签约', 48),
  signedShop: signed('签约店', 40),
  signedShop3: signed('3年签约店', 57),
  signedShop5: signed('5年签约店', 57),
  shopApproval: approved('认证店', 40),
  shopApproval3: approved('3年认证店', 57),
  shopApproval5: approved('5年认证店', 57),
} satisfies Record<string, Look>;

export type BadgeLabelKind = keyof typeof LOOKS;

/** A badge in words. */
export function BadgeLabel({ kind, height: wantedHeight, style }: Props) {
  // The `Look` annotation is needed: some entries have no `ink` or `icon`, and without it reading
  // those keys would not compile.
  const { text, box, fontSize, ground, ink = colors.white, icon }: Look = LOOKS[kind];
  const height = wantedHeight ?? box[1];
  // A height of 30 for `gold`, usually 15, gives a scale of 2: a minimum width of 140, text of
  // size 20 and an icon 28 high.
  const scale = height / box[1];
  // The system's font scaling is switched off for the text, as a larger font could outgrow the
  // fixed height.
  return (
    <View
      style={[
        styles.label,
        { minWidth: box[0] * scale, height, borderRadius: 11 * scale, backgroundColor: ground },
        style,
      ]}
    >
      {icon && (
        <View aria-hidden style={styles.icon}>
          <Badge kind={icon} size={height - 2} />
        </View>
      )}
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.text, { color: ink, fontSize: fontSize * scale }]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginRight: 3 },
  text: { fontWeight: '600', includeFontPadding: false },
});
