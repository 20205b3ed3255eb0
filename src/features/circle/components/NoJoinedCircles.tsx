/*
 * Centres a labelled picture in a box of fixed height, for a user with no joined circles.
 */
import { View } from 'react-native';
import { CirclesPicture } from '@/assets/circle/CirclesPicture';
import { commonStyles } from '@/components/styles';

export function NoJoinedCircles({ height = 130 }: { height?: number }) {
  return (
    <View style={[commonStyles.center, { height }]}>
      <CirclesPicture size={96} label="还没有加入圈子" />
    </View>
  );
}
