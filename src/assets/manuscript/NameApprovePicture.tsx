/*
 * Layers a faint outer shield, a solid inner one, a white head and shoulders, and a green badge at
 * the lower right. The badge's white outline sets it off from the shield, and its tick is stroke
 * only.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

const { blue, green, white } = colors;

/** A person on a shield, with a tick. */
export function NameApprovePicture() {
  return (
    <Artwork width={98} height={108} viewBox="0 0 98 108">
      <Path d="M49 2 93 17v36c0 25-17 43-44 53C22 96 5 78 5 53V17z" fill={blue} fillOpacity={0.15} />
      <Path d="m49 12 35 12v29c0 20-13 34-35 43-22-9-35-23-35-43V24z" fill={blue} />
      <Circle cx={49} cy={42} r={11} fill={white} />
      <Path d="M29 72c2-21 38-21 40 0z" fill={white} />
      <Circle cx={78} cy={86} r={15} fill={green} stroke={white} strokeWidth={3} />
      <Path d="m71 86 5 5 9-10" fill="none" stroke={white} strokeWidth={3} />
    </Artwork>
  );
}
