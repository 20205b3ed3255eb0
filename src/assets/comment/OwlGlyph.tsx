import { Artwork } from '../Artwork';
import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';

type Props = { size?: number; color?: string };

/** The owl as a one-colour icon: it stands for the stickers. */
export function OwlGlyph({ size = 23, color = colors.ink }: Props) {
  return (
    <Artwork width={size} viewBox="0 0 64 64">
      <OwlFace feathers={color} eyes={colors.white} beak={colors.white} />
    </Artwork>
  );
}
