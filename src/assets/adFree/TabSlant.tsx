import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface Props {
  /** The edge of the tab that holds it. */
  side: 'left' | 'right';
  /** The neighbour's colour, which reaches into the tab. */
  color: string;
  /** Whether that neighbour is wide at the bottom, as a chosen tab is. */
  rising: boolean;
}

const WIDTH = 14;

/** The slanted border between two tabs. */
export function TabSlant({ side, color, rising }: Props) {
  const [edge, tip] = side === 'left' ? [0, 1] : [1, 0];
  return (
    <Svg
      width={WIDTH}
      height="100%"
      viewBox="0 0 1 1"
      preserveAspectRatio="none"
      style={[styles.slant, styles[side]]}
    >
      <Path d={`M${edge} 0V1L${tip} ${Number(rising)}z`} fill={color} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  slant: { position: 'absolute', top: 0 },
  left: { left: 0 },
  right: { right: 0 },
});
