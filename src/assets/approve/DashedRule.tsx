import Svg, { Line } from 'react-native-svg';

/** A faint line of short dashes across its parent. */
export const DashedRule = () => (
  <Svg width="100%" height={1}>
    <Line x1={0} y1={0.5} x2="100%" y2={0.5} stroke="rgba(0,0,0,0.14)" strokeDasharray="4 5" />
  </Svg>
);
