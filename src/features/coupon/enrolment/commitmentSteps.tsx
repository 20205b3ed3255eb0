/*
 * Holds the two steps of the enrolment dialog: a letter that must be read for a set time and
 * agreed to, and a form for the number of coupons. Each step keeps its input in local state and
 * reports through one callback, while the parent chooses the step and sends the form. Both put
 * their button below the scrolling sheet, so it does not scroll away with a long text.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toastError } from '@/app/toast';
import { EnrolmentPicture } from '@/assets/coupon/CouponBanner';
import { colors, commonStyles } from '@/components/styles';
import { Input, PillButton, Text, Touchable } from '@/components/uiKit';
import { useReadingCountdown } from '@/components/useReadingCountdown';
import { SquareTick } from '@/components/widgets/ticks';
import { Heading, LetterHeading, QuantityHeading } from '../components/activitySections';
import { NumberedLines } from '../components/NumberedLines';
import { couponWording } from '../couponWording';
import type { CompanyActivity } from '../types';

/**
 * Limits only the length of the typed text. The activity's own maximum is checked by the dialog
 * after submitting.
 */
const QUANTITY_DIGITS = 6;

/** A tap on it that no control takes closes the keyboard. */
function Sheet({ children }: { children: ReactNode }) {
  // A ScrollView grows by default. `flexGrow: 0` in its style keeps a short text from stretching
  // the dialog, and a long one still scrolls.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" bounces={false} style={styles.sheet}>
      <EnrolmentPicture />
      <View style={styles.content}>{children}</View>
    </ScrollView>
  );
}

/**
 * The customer's tick can be set during the countdown, but the button needs both: the countdown
 * locks it, and without the tick a press only shows a toast.
 */
export function LetterStep({ item, onAgreed }: { item: CompanyActivity; onAgreed: () => unknown }) {
  const [agreement, setAgreement] = useState(false);
  const countdown = useReadingCountdown();
  // Until the time is up, `countdown` is the button's text, such as 阅读倒计时（10）. It still locks at
  // 0, and only `undefined` unlocks.
  const isLocked = countdown !== undefined;

  return (
    <>
      <Sheet>
        <LetterHeading />
        <NumberedLines lines={item.promiseContent} />
      </Sheet>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={agreement}
        style={[commonStyles.row, styles.agreement]}
        onPress={() => setAgreement(!agreement)}
      >
        <SquareTick ticked={agreement} />
        <Text style={styles.agreementText}>我已阅读承诺函，并确认报名。</Text>
      </Touchable>
      <PillButton
        text={countdown ?? '设置优惠数量'}
        height={42}
        disabled={isLocked}
        color={isLocked ? colors.faint : colors.blue}
        style={styles.button}
        onPress={() => (agreement ? onAgreed() : toastError('请同意承诺函'))}
      />
    </>
  );
}

/**
 * Hands over the text exactly as typed, so 0100 stays 0100 and an empty field arrives as empty
 * text for the parent to refuse. After a refusal the step stays mounted, which keeps the typed
 * quantity.
 */
export function QuantityStep({
  item,
  onSubmit,
}: {
  item: CompanyActivity;
  onSubmit: (typed: string) => unknown;
}) {
  const [numContent, setNumContent] = useState('');
  return (
    <>
      <Sheet>
        <QuantityHeading offer={item} />
        <View style={styles.quantity}>
          <Text style={styles.label}>{`${couponWording(item).label}数量`}</Text>
          <Input
            value={numContent}
            keyboardType="numeric"
            maxLength={QUANTITY_DIGITS}
            placeholder={`请输入可使用的代金劵（最多${item.maximum ?? ''}个）`}
            style={styles.field}
            onChangeText={setNumContent}
          />
        </View>
        <Heading title="活动规则" />
        <NumberedLines lines={item.useContent} />
      </Sheet>
      <PillButton
        text="立即报名"
        height={42}
        color={colors.blue}
        style={styles.button}
        onPress={() => onSubmit(numContent)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0 },
  content: { gap: 12, paddingTop: 16, paddingHorizontal: 18 },
  agreement: { gap: 6, marginTop: 6, paddingTop: 10, paddingHorizontal: 18 },
  agreementText: { fontSize: 13 },
  quantity: { gap: 8 },
  label: { fontSize: 14 },
  field: { height: 40, borderRadius: 6, fontSize: 13, backgroundColor: colors.ground },
  button: { margin: 18 },
});
