/*
 * Draws the pages of a tattooist's trade: starting year, styles, elements and price. Styles and
 * elements are chosen through `Labels`, which numbers the labels by position; the form therefore
 * holds positions, and `allFields` turns them back into names when saving. Only an element still
 * being typed is local state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dropPinyinGaps } from '@/app/http/encoding';
import { toastError } from '@/app/toast';
import { colors, commonStyles } from '@/components/styles';
import { Text, TextButton } from '@/components/uiKit';
import { ChoiceBox, LineInput } from '../../profile/fields';
import { STYLES } from '../catalogues';
import { Chips, Counter, Notes, type PageProps } from './parts';

/**
 * The number also stands in the text and in the tips of both pages, so a change has to reach them
 * all.
 */
export const LABEL_LIMIT = { most: 3, text: '最多可选3个标签' };
const LONGEST_ELEMENT = 5;

type LabelsProps = { labels: string[]; chosen: number[]; onChange: (chosen: number[]) => unknown };

/**
 * A label's position is its id. With the labels 锦鲤 and 龙, a choice of [1] means 龙, so reordering
 * or shortening the list would change what is chosen.
 */
function Labels({ labels, ...choice }: LabelsProps) {
  return (
    <Chips
      {...choice}
      chips={labels.map((title, id) => ({ id, title }))}
      limit={LABEL_LIMIT}
      chosenLook="dark"
    />
  );
}

/**
 * The year is only displayed here; the caller's `onPress` has to do the choosing. Without a year
 * the box gets an empty text.
 */
export function YearPage({ year, onPress }: { year: number | null; onPress: () => unknown }) {
  return (
    <>
      <ChoiceBox label="选择年份" text={year ? `${year}年` : ''} onPress={onPress} />
      <Notes
        lines={['* 学徒时间不能包含在内', '* 入行时间一经填写，不可修改', '* 若信息作假，将永久取消推荐机会']}
      />
    </>
  );
}

export function StylesPage({ form, onChange }: PageProps) {
  return (
    <>
      <Text style={styles.tip}>最多可选3个风格</Text>
      <Labels
        labels={STYLES}
        chosen={form.styleSelect}
        onChange={(styleSelect) => onChange({ styleSelect })}
      />
    </>
  );
}

export function ElementsPage({ form, onChange }: PageProps) {
  const [elementAppend, setElementAppend] = useState('');

  function add() {
    const element = dropPinyinGaps(elementAppend);
    // A refused text stays in the input, where the user can correct it.
    if (!element || element.length > LONGEST_ELEMENT) return toastError('元素字符数量有误');
    // Appending at the end keeps the positions in `elementSelect` valid. The new element is not
    // chosen yet; that takes a tap on its chip.
    onChange({ elementList: [...form.elementList, element] });
    setElementAppend('');
  }

  return (
    <>
      <Text style={styles.tip}>最多可选3个元素</Text>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.elements}>
        <Labels
          labels={form.elementList}
          chosen={form.elementSelect}
          onChange={(elementSelect) => onChange({ elementSelect })}
        />
      </ScrollView>
      <View style={[commonStyles.row, styles.field, styles.adder]}>
        <LineInput
          placeholder="在此手动添加"
          value={elementAppend}
          style={commonStyles.fill}
          onChangeText={setElementAppend}
        />
        <Counter text={elementAppend} most={LONGEST_ELEMENT} />
        <TextButton text="添加" style={styles.add} onPress={add} />
      </View>
    </>
  );
}

/**
 * The price stays text as typed. An empty text means unanswered, while "0" counts as an answer.
 */
export function PricePage({ form, onChange }: PageProps) {
  return (
    <>
      <View style={[commonStyles.row, styles.field]}>
        <LineInput
          placeholder="不小于0"
          keyboardType="numeric"
          value={form.servicePrice}
          style={commonStyles.fill}
          onChangeText={(servicePrice) => onChange({ servicePrice })}
        />
        <Text style={styles.unit}>元/小时</Text>
      </View>
      <Notes lines={['* 可通过现有收费标准核算为按小时收费', '* 收费标准一经填写，半年内不可修改']} />
    </>
  );
}

const styles = StyleSheet.create({
  tip: { marginTop: -22, marginBottom: 22, fontSize: 13, color: colors.red, textAlign: 'center' },
  elements: { maxHeight: 246 },
  field: { gap: 10, paddingRight: 10, borderRadius: 16, backgroundColor: colors.ground },
  adder: { marginTop: 22 },
  add: {
    width: 60,
    height: 36,
    borderRadius: 12,
    fontSize: 14,
    color: colors.white,
    backgroundColor: colors.ink,
  },
  unit: { marginRight: 8, fontSize: 15 },
});
