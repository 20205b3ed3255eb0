/*
 * Provides the headings, boxed sections and record link that activity pages are put together from.
 * Everything here is stateless and draws what it is given; Section supplies the outer margins, so
 * its content needs none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, pageMargin2 } from '@/components/styles';
import { ArrowLink, Text } from '@/components/uiKit';
import { couponWording } from '../couponWording';
import { RecordTab, type CouponOffer } from '../types';
import { NumberedLines } from './NumberedLines';

/**
 * The aside is nested in the heading's Text, so it continues the same line and overrides only
 * size, weight and colour.
 */
export function Heading({ title, aside }: { title: string; aside?: string }) {
  return (
    <Text style={styles.heading}>
      {title}
      {!!aside && <Text style={styles.aside}>{aside}</Text>}
    </Text>
  );
}

export const LetterHeading = () => <Heading title="报名承诺函" aside="（必看）" />;

/**
 * The aside follows the offer through couponWording, and disappears if that wording is empty.
 */
export const QuantityHeading = ({ offer }: { offer: CouponOffer }) => (
  <Heading title="设置优惠数量" aside={couponWording(offer).bracketed} />
);

/** A heading over a white box, on the page's grey. */
export function Section({ heading, children }: { heading: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.section}>
      {heading}
      <View style={styles.box}>{children}</View>
    </View>
  );
}

/**
 * While the lines are missing, NumberedLines draws nothing, but the heading and the white box
 * remain.
 */
export const CommitmentLetter = ({ lines }: { lines?: string[] }) => (
  <Section heading={<LetterHeading />}>
    <NumberedLines lines={lines} />
  </Section>
);

/**
 * Opens the record page on its claims tab; regId is handed on as it is, even when undefined.
 */
export function ClaimRecordsLink({ regId, style }: { regId?: string; style?: StyleProp<ViewStyle> }) {
  return (
    <ArrowLink
      underlined
      text="查看领取记录"
      color={colors.secondary}
      fontSize={13}
      style={[styles.link, style]}
      onPress={() => navigation.push('VerificationRecord', { regId, page: RecordTab.claims })}
    />
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  aside: { fontSize: 13, fontWeight: 'normal', color: colors.red },
  section: { gap: 10, marginTop: 22, marginHorizontal: pageMargin2 },
  box: { padding: 14, borderRadius: 10, backgroundColor: colors.white },
  link: { alignSelf: 'flex-start', marginTop: 14, marginHorizontal: pageMargin2 },
});
