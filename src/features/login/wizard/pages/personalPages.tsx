/*
 * Draws the pages for the introduction, the tattoo question and the interest circles. Each page
 * reads its field from the form and reports a patch with that field alone, so nothing is stored
 * here and the other answers stay untouched.
 */
import { StyleSheet, View } from 'react-native';
import type { TopicClassify } from '@/app/records/topic';
import { ArmPicture } from '@/assets/guide/ArmPicture';
import { colors } from '@/components/styles';
import { Input, Text } from '@/components/uiKit';
import { PAIR_PICTURE_SIZE, PicturePair } from '../../profile/choices';
import { LONGEST_FAITH } from '../rules';
import { Chips, Counter, type PageProps } from './parts';

/**
 * This is the upper bound only. The lower one, three, is `FEWEST_CIRCLES` in the rules.
 */
const CIRCLE_LIMIT = { most: 5, text: '最多可以选5个兴趣圈' };

/**
 * Text beyond the limit still enters the form: at 201 characters the counter turns red and
 * `faultOf` refuses the page.
 */
export function FaithPage({ form, onChange }: PageProps) {
  return (
    <View style={styles.faithBox}>
      <Input
        multiline
        placeholder="请简单介绍下自己"
        value={form.faith}
        style={styles.faith}
        onChangeText={(faith) => onChange({ faith })}
      />
      <Counter text={form.faith} most={LONGEST_FAITH} />
    </View>
  );
}

/**
 * 0 is a real answer here, distinct from `UNCHOSEN`.
 */
export function HaveTattooPage({ form, onChange }: PageProps) {
  return (
    <PicturePair
      labels={['有纹身', '没纹身']}
      values={[1, 0]}
      value={form.haveTattoo}
      draw={(value, selected) => (
        <ArmPicture tattooed={value === 1} selected={selected} size={PAIR_PICTURE_SIZE} />
      )}
      onChange={(haveTattoo) => onChange({ haveTattoo })}
    />
  );
}

/**
 * All groups share one `selectCircle`, so the limit counts across them: two circles in one group
 * and three in another already make five. A group without `topicList` shows its name and no chips.
 */
export function CirclesPage({ circleData, form, onChange }: PageProps & { circleData: TopicClassify[] }) {
  return circleData.map(({ name, topicList }, place) => (
    <View key={place} style={styles.circleClass}>
      <Text style={styles.className}>{name}</Text>
      <Chips
        chips={(topicList ?? []).map(({ topicId, title }) => ({ id: topicId, title }))}
        chosen={form.selectCircle}
        limit={CIRCLE_LIMIT}
        chosenLook="accent"
        onChange={(selectCircle) => onChange({ selectCircle })}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  faithBox: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: colors.ground },
  faith: { height: 160, padding: 0, fontSize: 15, lineHeight: 23 },
  circleClass: { marginBottom: 24 },
  className: { marginBottom: 12, fontSize: 15, fontWeight: '600', color: colors.ink },
});
