import { useEffect, useRef } from 'react';
import type { VideoLoopProps } from './VideoLoop';

export function VideoLoop({ uri, paused, controls }: VideoLoopProps) {
  const view = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) view.current?.pause();
    // A browser rejects a start that is cut short, and a file that it cannot play. The picture then stays still.
    else view.current?.play().catch(() => {});
  }, [uri, paused]);

  return <video ref={view} src={uri || undefined} loop muted playsInline controls={controls} style={FIT} />;
}

const FIT = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const;
