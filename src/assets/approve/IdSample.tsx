/*
 * Draws samples of an identity photo: either side of a card, or a person holding one. The pieces
 * are built once when the module loads: `portraitSide` extends `card`, and `SAMPLES` reuses both
 * under different transforms.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Inked } from '../guide/parts';

const { blue, cream, mist, red, slate, yellow } = colors;

/**
 * Centred on the origin so that a parent's transform can place and shrink it. At (75, 50) its 110
 * units leave 20 free on each side of the 150 wide box.
 */
const card = <Rect x={-55} y={-34} width={110} height={68} rx={6} />;

const portraitSide = (
  <>
    {card}
    <Path d="M-44-19h24M-44-7h40M-44 5h32M-44 23h84" stroke={mist} strokeWidth={4} />
    <G fill={blue} stroke="none">
      <Circle cx={28} cy={-13} r={9} />
      <Path d="M12 13c1-20 31-20 32 0z" />
    </G>
  </>
);

/**
 * Elements rather than functions, as nothing in them depends on props.
 */
const SAMPLES = {
  front: <Inked transform="translate(75 50)">{portraitSide}</Inked>,
  back: (
    <Inked transform="translate(75 50)">
      {card}
      <Circle cx={-33} cy={-13} r={12} fill={red} stroke="none" />
      <Circle cx={-33} cy={-13} r={6} fill="none" stroke={yellow} />
      <Path d="M-8-20h48M-12-7h56M-24 13h52M-24 23h62" stroke={mist} strokeWidth={4} />
    </Inked>
  ),
  held: (
    <>
      <Inked transform="translate(62 0)">
        <Path d="M-36 99c0-46 72-46 72 0z" fill={blue} />
        <Circle cy={38} r={20} fill={cream} />
        <Path d="M-20 36c-3-29 43-29 40 0-9-2-16-6-20-11-4 5-11 9-20 11z" fill={slate} />
        <Path d="M-7 40v1M7 40v1M-4 49q4 3 8 0" fill="none" />
      </Inked>
      <Inked transform="translate(108 68) scale(0.48)">
        {portraitSide}
        <Circle cx={-4} cy={42} r={15} fill={cream} />
      </Inked>
    </>
  ),
};

export type IdSampleKind = keyof typeof SAMPLES;

/** How an identity photo should look, 3 to 2. */
export function IdSample({ kind, width }: { kind: IdSampleKind; width: number }) {
  // A width of 150 gives a height of 100, the proportions of the box, so the pale ground reaches
  // all four edges.
  return (
    <Artwork width={width} height={(width * 2) / 3} viewBox="0 0 150 100" label="拍摄示例">
      <Rect width={150} height={100} rx={6} fill={colors.accentPale} />
      {SAMPLES[kind]}
    </Artwork>
  );
}
