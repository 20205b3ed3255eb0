import BatteryFull from 'lucide-react-native/icons/battery-full';
import Signal from 'lucide-react-native/icons/signal';
import Wifi from 'lucide-react-native/icons/wifi';
import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';

const SCREEN = { width: 375, height: 812 };
/** The screen with the bezel, the keys below it and the margins. */
const HEIGHT_NEEDED = 950;

interface Props {
  ref: Ref<HTMLIFrameElement>;
  platform: 'ios' | 'android';
  src: string;
}

export function PhoneFrame({ ref, platform, src }: Props) {
  // A transform leaves the frame's own window at its exact size, by which the layer knows a notched iPhone.
  const scale = Math.min(1, useWindowDimensions().height / HEIGHT_NEEDED);
  const fitted = { transform: `scale(${scale})`, marginBlock: ((scale - 1) * SCREEN.height) / 2 };

  return (
    <div className={`phone ${platform}`} style={fitted}>
      <div className="status-bar" aria-hidden>
        <b>9:41</b>
        {[Signal, Wifi, BatteryFull].map((Icon, index) => (
          <Icon key={index} size={16} color="#ffffff" strokeWidth={2.25} />
        ))}
      </div>
      <iframe ref={ref} title="Phone" src={src} {...SCREEN} />
    </div>
  );
}
