/*
 * Draws a small light grey chevron that points to the right.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { palette } from '@/assets/palette';

export const RowArrow = () => <ChevronRight size={16} color={palette.greyLight} />;
