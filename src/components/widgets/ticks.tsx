import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import { colors } from '../styles';

interface Props {
  ticked: boolean;
  size?: number;
}

/** The box beside an agreement or an option. The control around it carries the role. */
export function SquareTick({ ticked, size = 18, color = colors.blue }: Props & { color?: string }) {
  const Box = ticked ? SquareCheck : Square;
  return <Box size={size} color={ticked ? color : colors.faint} />;
}

/** The mark of a row that can be chosen. */
export function RoundTick({ ticked, size = 24 }: Props) {
  return ticked ? (
    <CircleCheck size={size} color={colors.white} fill={colors.accent} />
  ) : (
    <Circle size={size} color={colors.faint} strokeWidth={1.25} />
  );
}
