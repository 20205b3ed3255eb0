import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { navBarMetrics } from '@/components/metrics';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, PillButton, Text } from '@/components/uiKit';
import { Chips } from '@/features/login/wizard/pages/parts';
import { LABEL_LIMIT } from '@/features/login/wizard/pages/tradePages';
import { FullPage } from '../FullPage';

interface Props {
  visible: boolean;
  onCancel: () => unknown;
  /** Gets the names in the order in which they were chosen. */
  custom: (names: string[]) => unknown;
}

// prettier-ignore
const NAMES = ['欧美写实', '老传统', '新传统', 'New School', '花体字', '水彩', 'Old School', '点刺', '图腾', '水墨', '几何', '暗黑'];

const CHIPS = NAMES.map((name) => ({ id: name, title: name }));

/** It keeps its marks while hidden, saved or not. */
export function ApplyStylePicker({ visible, onCancel, custom }: Props) {
  const [chosen, setChosen] = useState<string[]>([]);

  function save() {
    custom(chosen);
    onCancel();
  }

  return (
    <FullPage visible={visible} onBack={onCancel}>
      <CommonWithoutBottomLineNavBar back onClickLeft={onCancel} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.title}>您擅长哪些风格</Text>
        <Text style={styles.hint}>最多可选3种自己擅长的风格哦！</Text>
        <Chips
          chips={CHIPS}
          chosen={chosen}
          limit={LABEL_LIMIT}
          chosenLook="accent"
          chipStyle={styles.chip}
          onChange={setChosen}
        />
      </ScrollView>
      <PillButton text="保存" height={46} color={colors.ink} style={styles.save} onPress={save} />
    </FullPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 20, paddingHorizontal: 28 },
  title: { fontSize: 24, fontWeight: 'bold', color: colors.ink },
  hint: { marginTop: 8, marginBottom: 28, fontSize: 13, color: colors.muted },
  chip: { height: 44, paddingHorizontal: 20, borderRadius: 22 },
  save: { alignSelf: 'center', width: 319, maxWidth: '88%', marginBottom: 24 + navBarMetrics.IphoneXTH },
});
