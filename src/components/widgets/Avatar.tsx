import { memo, type ComponentType } from 'react';
import type { PictureProps } from '@/assets/Artwork';
import { AddAvatarPicture } from '@/assets/placeholders/AddAvatarPicture';
import { DefaultAvatar } from '@/assets/placeholders/DefaultAvatar';
import { addressOf, NetImage, type NetImageProps } from './NetImage';

interface Props extends NetImageProps {
  diameter?: number;
  /** The drawing shown while there is no address. */
  defSource?: ComponentType<PictureProps>;
}

export const Avatar = memo(function Avatar({
  diameter = 60,
  defSource: Fallback = DefaultAvatar,
  ...image
}: Props) {
  const style = [
    { width: diameter, height: diameter, borderRadius: diameter / 2, overflow: 'hidden' as const },
    image.style,
  ];
  return addressOf(image.source) ? (
    <NetImage {...image} style={style} />
  ) : (
    <Fallback size={diameter} style={style} />
  );
});

/** A slot for a person. It invites while empty; `{ uri: undefined }` is somebody who has no picture. */
export const AddAvatar = memo(function AddAvatar(props: Omit<Props, 'defSource'>) {
  const { source } = props;
  const isFilled =
    typeof source === 'number' || (source && typeof source === 'object' && source.uri === undefined);
  return <Avatar {...props} defSource={isFilled ? DefaultAvatar : AddAvatarPicture} />;
});
