/*
 * Builds the shop header, the description and the rules of an admission post. The post's
 * `cultivationType` decides which fields are read and how they are labelled. A post of neither
 * kind gets no description and no rules, though its shop header can still stand.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { beginText } from '../texts';
import { CultivationType, type Admission } from '../types';
import { FactsBlock, type Fact } from './FactsBlock';
import { ShopLines } from './ShopLines';

type Props = { item: Admission };

/**
 * `Number` lets a type that arrives as text match its numeric code. A missing type becomes NaN and
 * so matches neither kind.
 */
export const isApprenticePost = (item: Admission) =>
  Number(item.cultivationType) === CultivationType.apprentice;

export const isClassPost = (item: Admission) => Number(item.cultivationType) === CultivationType.class;

/** The posting shop, which opens its page. Children end the row. */
export function ShopHeader({ item, children }: Props & { children?: ReactNode }) {
  const { companyId, companyInfo } = item;
  // With children but no shop the row still stands, and `flex-end` keeps them at the right. With
  // neither there is no row at all.
  if (!companyInfo && !children) return null;
  return (
    <View style={[commonStyles.row, styles.header]}>
      {companyInfo && (
        <Touchable style={styles.shop} onPress={() => navigation.push('RNShop', { companyId })}>
          <ShopLines shop={companyInfo} />
        </Touchable>
      )}
      {children}
    </View>
  );
}

/** Three lines on a card; `whole` on the detail, which also words a class's label differently. */
export function Instructions({ item, whole }: Props & { whole?: boolean }) {
  // The description is nested in the label's text, so it runs on in the same line, and the limit
  // of three lines counts both together.
  const isClass = isClassPost(item);
  if (!isClass && !isApprenticePost(item)) return null;
  const classLabel = whole ? '课程介绍：' : '培训简介：';
  return (
    <Text numberOfLines={whole ? undefined : 3} style={styles.label}>
      {isClass ? classLabel : '收徒说明：'}
      <Text style={styles.description}>{isClass ? item.classStr : item.apprenticeDes}</Text>
    </Text>
  );
}

/**
 * Undefined stands for a post of neither kind and makes `Rules` draw nothing. The empty defaults
 * keep the word "undefined" out of the facts: without `recruitNum` the line is just 招生人数：.
 */
function ruleRows(item: Admission): Fact[][] | undefined {
  const { apprentice = '', freeStr = '', chargeTypeStr = '', recruitNum = '', teacherInfo } = item;
  // Gives an array to be spread into a row, so that a post without a teacher adds no fact and
  // therefore no divider.
  const teacher = (label: string) =>
    teacherInfo ? [{ text: `${label}${teacherInfo.nickname ?? ''}`, stressed: true }] : [];
  if (isApprenticePost(item)) {
    return [
      [{ text: `收徒名额：${apprentice}个` }, ...teacher('授课老师：')],
      [{ text: `是否收费：${freeStr}` }],
    ];
  }
  if (!isClassPost(item)) return undefined;
  return [
    [{ text: `开班时间：${beginText(item.beginTime)}` }, { text: `培训费用：${chargeTypeStr}` }],
    [{ text: `招生人数：${recruitNum}` }, ...teacher('主讲老师：')],
  ];
}

export function Rules({ item }: Props) {
  const rows = ruleRows(item);
  return rows && <FactsBlock rows={rows} />;
}

const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end', gap: 8 },
  shop: { flex: 1, flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 22, color: colors.muted },
  description: { color: '#1f2a4d' },
});
