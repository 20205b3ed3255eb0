import type { ViewStyle } from 'react-native';

export const awayStyle: ViewStyle = { display: 'none' };
