import Plus from 'lucide-react-native/icons/plus';
import Video from 'lucide-react-native/icons/video';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import { Grid } from '../layout/Grid';
import { windowWidth } from '../metrics';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { TagChip } from '../tags/TagChips';
import { Arrow } from '../widgets/Arrow';
import { Input } from '../widgets/Input';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

export const PICTURE_CELL = Math.trunc(windowWidth - 45) / 4;

interface SectionProps {
  title: string;
  /** Follows the title, in grey. */
  aside?: string;
  hint: string;
  children: ReactNode;
}

export function Section({ title, aside, hint, children }: SectionProps) {
  return (
    <View style={[styles.row, styles.section]}>
      <View style={[commonStyles.row, styles.gap]}>
        <Text style={styles.heading}>{title}</Text>
        {!!aside && <Text style={styles.hint}>{aside}</Text>}
      </View>
      <Text style={[styles.hint, styles.sectionHint]}>{hint}</Text>
      {children}
    </View>
  );
}

export function AddPictureTile({ held, max }: { held: number; max: number }) {
  return (
    <View style={[commonStyles.center, styles.tile]}>
      <Plus size={26} color={colors.placeholder} strokeWidth={1.5} />
      <Text style={styles.hint}>{` ${held + 1}/${max}`}</Text>
    </View>
  );
}

export function CameraTile({ params }: { params?: RouteParams['CameraVideo'] }) {
  return (
    <Touchable
      accessibilityLabel="拍摄视频"
      style={[commonStyles.center, styles.tile]}
      onPress={() => navigation.push('CameraVideo', params)}
    >
      <Video size={28} color={colors.placeholder} strokeWidth={1.5} />
    </Touchable>
  );
}

interface FieldProps {
  value: string;
  onChangeText: (text: string) => unknown;
}

export function TextField({ height, ...input }: FieldProps & { placeholder: string; height: number }) {
  return (
    <View style={styles.row}>
      <Input {...input} multiline style={[styles.text, { height }]} />
    </View>
  );
}

export function NumberRow({
  label,
  unit,
  hint,
  ...input
}: FieldProps & { label: string; unit: string; hint?: string }) {
  return (
    <View style={[commonStyles.row, styles.row, styles.line]}>
      <Text style={styles.label}>{label}</Text>
      <Input {...input} accessibilityLabel={label} keyboardType="numeric" style={styles.number} />
      <Text>{unit}</Text>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
}

export function TagsRow({ tags }: { tags: string[] }) {
  return (
    <Touchable
      style={[commonStyles.row, styles.row, styles.line]}
      onPress={() => navigation.push('MSChoiceTags', { tempArray: JSON.stringify(tags) })}
    >
      <Text style={styles.label}>添加标签</Text>
      <Grid style={styles.tags}>
        {tags.map((tag, index) => (
          <TagChip key={index} text={tag} height={20} />
        ))}
      </Grid>
      <Arrow />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: pageMargin2,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  section: { paddingVertical: pageMargin2 },
  gap: { gap: 5 },
  heading: { fontSize: 15, fontWeight: '600', color: colors.ink },
  hint: { fontSize: 12, color: colors.muted },
  sectionHint: { marginTop: 6, marginBottom: 12 },
  tile: {
    width: PICTURE_CELL,
    height: PICTURE_CELL,
    borderWidth: 1,
    borderRadius: 3,
    borderStyle: 'dashed',
    borderColor: colors.mist,
    backgroundColor: colors.ground,
  },
  text: { paddingHorizontal: 0, paddingVertical: pageMargin2, fontSize: 15, lineHeight: 21 },
  line: { minHeight: 54, gap: 10 },
  label: { fontSize: 15, color: colors.ink },
  number: { width: 84, height: 32, borderRadius: 6, textAlign: 'center', backgroundColor: colors.ground },
  tags: { flex: 1, justifyContent: 'flex-end', gap: 5, paddingVertical: 10 },
});
