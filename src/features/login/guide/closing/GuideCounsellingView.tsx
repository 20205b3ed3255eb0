/*
 * Lays out the consultation page: two buttons in the footer and a strip of sample cards that
 * drifts past without end. The strip holds the samples twice and moves by the width of one set per
 * lap.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { useEndlessDrift } from '@/platform/useEndlessDrift';
import { WideButton } from '../../components/buttons';
import { FormPage, PAGE_MARGIN } from '../../components/FormPage';
import { Heading } from '../../components/texts';
import { SAMPLE_PITCH, SampleCard, SAMPLES } from './SampleCard';

interface Props {
  consultAction: () => unknown;
  nextAction: () => unknown;
}

/**
 * Eight samples at a pitch of 163 make 1304. The lap's distance and the strip's width both derive
 * from this, so a change to the samples keeps them in step.
 */
const SET_WIDTH = SAMPLES.length * SAMPLE_PITCH;
/**
 * 1304 points in 30 seconds is about 43 points a second. More cards in the same time would drift
 * faster.
 */
const LAP_MS = 30_000;

export function GuideCounsellingView({ consultAction, nextAction }: Props) {
  // The second set repeats the first, which hides the jump back.
  const drift = useEndlessDrift('X', -SET_WIDTH, LAP_MS);
  const buttons = (
    <>
      <WideButton text="发布咨询" onPress={consultAction} />
      <WideButton text="跳过，进入Quorlin" color={colors.text} onPress={nextAction} />
    </>
  );
  return (
    <FormPage footer={buttons}>
      <Heading title="发布纹身咨询" hint="会有专业的纹身师为你答疑解惑，避免毁皮" color={colors.white} />
      <View aria-hidden style={styles.window}>
        <Animated.View style={[styles.strip, drift]}>
          {[...SAMPLES, ...SAMPLES].map((sample, place) => (
            <SampleCard key={place} sample={sample} />
          ))}
        </Animated.View>
      </View>
      <Text style={styles.note}>以上咨询均由真实用户发布</Text>
    </FormPage>
  );
}

/**
 * The negative margin cancels the page's own, so the cards run to the screen's edges, where
 * `overflow` cuts them off.
 */
const styles = StyleSheet.create({
  window: { marginHorizontal: -PAGE_MARGIN, overflow: 'hidden' },
  strip: { flexDirection: 'row', width: 2 * SET_WIDTH },
  note: { marginTop: 20, fontSize: 12, color: colors.muted, textAlign: 'center' },
});
