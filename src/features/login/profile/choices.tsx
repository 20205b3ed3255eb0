/*
 * Builds the cards on which a user picks one of two pictured answers. `IdentityPair` and
 * `GenderPair` each fix two values and a way to draw them, and `PicturePair` lays these out as
 * cards with a label and a check mark. No choice is kept here: the parent passes `value` in and
 * gets the pressed one through `onChange`.
 */
import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gender } from '@/app/records/user';
import { Sector } from '@/app/roles';
import { GenderPicture } from '@/assets/guide/GenderPicture';
import { IdentityPicture } from '@/assets/guide/IdentityPicture';
import { scaled } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

/**
 * The tick is drawn in both states, pale on an empty circle or white on the accent colour, so the
 * layout does not shift when a choice is made.
 */
export function CheckMark({ checked, style }: { checked: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[commonStyles.center, styles.mark, checked && styles.checkedMark, style]}>
      <Check size={13} strokeWidth={3.5} color={checked ? colors.white : colors.mist} />
    </View>
  );
}

type CardProps = {
  selected: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
  children: ReactNode;
};

/**
 * `onPress` and `children` reach the touchable through `rest`. The spread comes first, so the
 * props written after it cannot be overridden by it.
 */
export function ChoiceCard({ selected, style, ...rest }: CardProps) {
  return (
    <Touchable
      {...rest}
      aria-selected={selected}
      activeOpacity={0.8}
      style={[styles.card, selected && styles.selectedCard, style]}
    />
  );
}

export interface PairProps {
  /**
   * In the order of the values: the first label belongs to the left card.
   */
  labels: [string, string];
  /**
   * A number equal to neither choice leaves both cards unselected, which is how an open question
   * looks.
   */
  value: number;
  onChange: (value: number) => unknown;
}

interface PicturePairProps extends PairProps {
  /**
   * The two must differ, since each is also the key of its card.
   */
  values: [number, number];
  draw: (value: number, selected: boolean) => ReactNode;
}

/**
 * Worked out once, when the module loads.
 */
export const PAIR_PICTURE_SIZE = scaled(130);

/** Two pictured choices side by side. */
export function PicturePair({ labels, values, value, draw, onChange }: PicturePairProps) {
  return (
    <View style={styles.pair}>
      {values.map((choice, place) => {
        const selected = choice === value;
        return (
          <ChoiceCard key={choice} selected={selected} style={styles.half} onPress={() => onChange(choice)}>
            {draw(choice, selected)}
            <Text style={[styles.label, selected && styles.selectedLabel]}>{labels[place]}</Text>
            <CheckMark checked={selected} />
          </ChoiceCard>
        );
      })}
    </View>
  );
}

/** The tattooist comes first. */
export function IdentityPair(props: PairProps) {
  // `IdentityPicture` is told of the selection and shows it itself, unlike the gender picture
  // below.
  const draw = (sector: number, selected: boolean) => (
    <IdentityPicture
      identity={sector === Sector.fan ? 'fan' : 'tattooist'}
      selected={selected}
      size={PAIR_PICTURE_SIZE}
    />
  );
  // `values` and `draw` follow the spread, so the order of the cards is fixed here and the
  // caller's labels must keep to it.
  return <PicturePair {...props} values={[Sector.tattooist, Sector.fan]} draw={draw} />;
}

/** The man comes first. */
export function GenderPair(props: PairProps) {
  // The picture of the gender not chosen fades to an opacity of 0.3. Before any choice, both are
  // faded.
  const draw = (gender: number, selected: boolean) => (
    <GenderPicture
      gender={gender === Gender.male ? 'male' : 'female'}
      size={scaled(120)}
      style={!selected && styles.faded}
    />
  );
  return <PicturePair {...props} values={[Gender.male, Gender.female]} draw={draw} />;
}

const styles = StyleSheet.create({
  mark: { width: 22, height: 22, borderRadius: 11, borderWidth: 1.5, borderColor: colors.mist },
  checkedMark: { borderColor: colors.accent, backgroundColor: colors.accent },
  card: { borderRadius: 18, borderWidth: 1.5, borderColor: colors.line, backgroundColor: colors.white },
  selectedCard: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  pair: { flexDirection: 'row', gap: 14, marginTop: 12 },
  half: { flex: 1, alignItems: 'center', gap: 14, paddingVertical: 20 },
  label: { fontSize: 16, fontWeight: '600', color: colors.muted },
  selectedLabel: { color: colors.ink },
  faded: { opacity: 0.3 },
});
