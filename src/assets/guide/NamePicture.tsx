/*
 * Draws the owl beside either a tilted name card or a pair of chat bubbles borrowed from the
 * empty-state subjects. The owl is painted last, so its raised wing overlaps the card's left edge
 * and seems to hold it.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { SUBJECTS } from '../empty/subjects';
import { Flash } from './Flash';
import { Inked, Owl, Sparkles } from './parts';

const { accent, accentPale, accentSoft } = colors;

/** The owl holds up a name card, or starts a chat. */
export function NamePicture({ kind, size = 260, style }: PictureProps & { kind: 'card' | 'chat' }) {
  // The height factor of 0.7 is 182 / 260, the box's own ratio, so change both together. The owl's
  // feet end at 52 + 118 = 170, just on the shadow centred at 172.
  return (
    <Artwork width={size} height={size * 0.7} viewBox="0 0 260 182" style={style}>
      <Circle cx={130} cy={92} r={82} fill={accentPale} />
      <Ellipse cx={92} cy={172} rx={52} ry={6} fill={accentSoft} fillOpacity={0.5} />
      <Sparkles
        at={[
          [38, 36, 9],
          [60, 16, 5],
          [222, 134, 8],
        ]}
      />
      {kind === 'chat' ? (
        <Inked transform="translate(142 14) scale(1.25)">{SUBJECTS.messages.draw()}</Inked>
      ) : (
        <Inked transform="translate(124 36) rotate(-8)">
          <Rect width={118} height={72} rx={10} />
          <Flash motif="lotus" transform="translate(8 12) scale(0.48)" />
          <G strokeWidth={5}>
            <Path d="M66 27h38" stroke={accent} />
            <Path d="M66 45h24" stroke={accentSoft} />
          </G>
        </Inked>
      )}
      <Owl waving transform="translate(42 52)" />
    </Artwork>
  );
}
