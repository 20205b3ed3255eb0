import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Divider, Input, Text, Touchable } from '@/components/uiKit';
import { RoundTick } from '@/components/widgets/ticks';
import { SetCover } from '../components/SetCover';
import { Privacy } from '../setRules';

type Props = {
  title?: string;
  placeholder: string;
  /** One of `Privacy`. */
  isPublic?: number;
  canBePublic: boolean;
  /** Further rows under the name. */
  children?: ReactNode;
  onTitleChange: (title: string) => void;
  onPrivacyChange: (isPublic: number) => void;
};

const MAX_TITLE_LENGTH = 20;

const CHOICES = [
  { value: Privacy.public, name: '公开', hint: '任何人都可以找到图集、查看发布人信息等' },
  { value: Privacy.private, name: '私密', hint: '仅自己可见，他人无法访问' },
];

export function SetForm(props: Props) {
  const { title = '', placeholder, isPublic, canBePublic, children, onTitleChange, onPrivacyChange } = props;
  const choices = CHOICES.filter(({ value }) => canBePublic || value === Privacy.private);
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={[styles.card, styles.firstCard]}>
        <View style={[commonStyles.row, styles.row]}>
          <Text style={styles.name}>名称</Text>
          <Input
            multiline
            accessibilityLabel="图集名称"
            maxLength={MAX_TITLE_LENGTH}
            placeholder={placeholder}
            value={title}
            style={[styles.input, title !== '' && styles.oneLine]}
            onChangeText={onTitleChange}
          />
        </View>
        {children}
      </View>
      <Text style={styles.section}>隐私设置</Text>
      <View style={styles.card}>
        {choices.map(({ value, name, hint }, index) => (
          <View key={value}>
            {index > 0 && <Divider />}
            <Touchable
              accessibilityRole="radio"
              aria-checked={value === isPublic}
              style={[commonStyles.row, styles.row]}
              onPress={() => onPrivacyChange(value)}
            >
              <View style={commonStyles.fill}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.hint}>{hint}</Text>
              </View>
              <RoundTick ticked={value === isPublic} />
            </Touchable>
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

export function CoverRow({ cover, onPress }: { cover?: string; onPress: () => unknown }) {
  return (
    <>
      <Divider />
      <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
        <Text style={[commonStyles.fill, styles.name]}>封面</Text>
        <SetCover cover={cover} size={40} radius={4} />
        <Arrow />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, backgroundColor: colors.white },
  firstCard: { marginTop: 10 },
  row: { minHeight: 68, gap: 6 },
  name: { fontSize: 15, color: colors.ink },
  input: { flex: 1, height: 42, padding: 0, marginLeft: 20, lineHeight: 20, textAlign: 'right' },
  // The placeholder takes two lines; a name takes one, level with its label.
  oneLine: { paddingTop: 11 },
  section: { margin: 15, marginBottom: 8, fontSize: 13, color: colors.muted },
  hint: { marginTop: 5, fontSize: 12, color: colors.muted },
});
