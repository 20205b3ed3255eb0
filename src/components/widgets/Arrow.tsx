import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { colors } from '../styles';

/** Ends a row or a link that leads somewhere. */
export function Arrow({ size = 16, color = colors.faint }: { size?: number; color?: string }) {
  return <ChevronRight size={size} color={color} />;
}
