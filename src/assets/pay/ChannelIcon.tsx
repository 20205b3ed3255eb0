/*
 * Shows the mark of a payment channel, either by handing over to the social icon or by drawing a
 * blue disc with white strokes here.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { SocialIcon } from '../social/SocialIcon';

type Props = PictureProps & { channel: 'wx' | 'alipay' };

/** The round mark of a way to pay. */
export function ChannelIcon({ channel, size = 28, style }: Props) {
  // The default size has been applied by now, so both channels come out 28 wide when the caller
  // gives no size.
  if (channel === 'wx') return <SocialIcon kind="wechat" size={size} style={style} />;
  return (
    <Artwork width={size} viewBox="0 0 48 48" label="支付宝图标" style={style}>
      <Circle cx={24} cy={24} r={24} fill="#2b8cf2" />
      <Path
        d="M13 17h22M24 11v12M16 23h15c-2 7-8 12-17 14M19 27c4 5 9 8 16 10"
        fill="none"
        stroke={colors.white}
        strokeWidth={2.8}
      />
    </Artwork>
  );
}
