/*
 * Renders the two parts of a rules card, a heading with the app icon and a bulleted list of fixed
 * texts. They share a style sheet and hold no state, so the caller decides where each one goes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppIcon } from '../brand/AppIcon';
import { colors } from '../colors';

/**
 * Each text is also the React key of its row, so no two rules may read the same.
 */
const RULES = [
  '发布与圈子主题相关的内容',
  '尊重原创，转载请注明出处',
  '友善交流，不攻击、不引战',
  '不发广告与违法违规信息',
];

/** The top of the card that shows the rules. */
export function RulesHeading() {
  return (
    <View style={styles.heading}>
      <AppIcon size={46} />
      <View>
        <Text style={styles.title}>温馨提醒</Text>
        <Text style={styles.subtitle}>发帖前，请先读一读圈子公约</Text>
      </View>
    </View>
  );
}

export function ContentRules() {
  return (
    <View style={styles.rules}>
      {RULES.map((rule) => (
        <View key={rule} style={styles.rule}>
          <View style={styles.bullet} />
          <Text style={styles.ruleText}>{rule}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The heading's 292 less 27 of padding on each side leaves 238, the width of the list, so change
 * these together. The list's height is fixed at 135 and `space-between` shares out what the rows
 * leave free, so added rules stand closer together.
 */
const styles = StyleSheet.create({
  heading: {
    width: 292,
    height: 94,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 27,
    backgroundColor: colors.accentPale,
  },
  title: { fontSize: 19, fontWeight: '700', color: colors.ink },
  subtitle: { marginTop: 3, fontSize: 12, color: colors.accentDeep },
  rules: { width: 238, height: 135, justifyContent: 'space-between' },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bullet: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.accent },
  ruleText: { fontSize: 15, color: colors.text },
});
