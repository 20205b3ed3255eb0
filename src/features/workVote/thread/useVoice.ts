/*
 * Gives a component one voice player with a ready flag, a playing flag and a toggle. The player is
 * created shortly after mounting and released on unmounting. Instances know nothing of each other:
 * starting one fires a stop event that each mounted instance hears, and the playing one reacts.
 */
import { useEffect, useState } from 'react';
import { EventBus } from '@/app/eventBus';
import { Lifetime } from '@/app/Lifetime';
import { log } from '@/app/log';
import { useBusEvent, useLifetime } from '@/components/hooks';
import { createSound, type Sound } from '@/platform/sound';

/** Every order reaches the player this much later, in the order given. */
const ORDER_DELAY = 100;
const LOAD_TIME = 800;

/** Plays the voice message that the component mounted with. Starting one stops every other. */
export function useVoice(url: string) {
  const lifetime = useLifetime();
  const [firstUrl] = useState(url);
  const [sound, setSound] = useState<Sound>();
  const [isPlaying, setPlaying] = useState(false);

  useEffect(() => {
    const held = new Lifetime();
    // A component that unmounts within this delay never creates a player. Otherwise the sound
    // counts as ready 900 ms after mounting, 100 for the delay and 800 for loading.
    held.after(ORDER_DELAY, () => {
      const created = createSound(firstUrl, (error) => log('failed to load the sound', error));
      held.add(() => created.release());
      held.after(LOAD_TIME, () => setSound(created));
    });
    return () => held.end();
  }, [firstUrl]);

  useBusEvent('stopVoice', () => {
    if (!isPlaying) return;
    setPlaying(false);
    lifetime.after(ORDER_DELAY, () => sound?.stop());
  });

  function toggle() {
    // This reaches the hook's own listener too, which is how pressing a playing voice stops it.
    // The isPlaying tested next is still the value from the render, so that press ends there
    // instead of starting the voice again.
    EventBus.fire('stopVoice');
    if (isPlaying || !sound) return;
    setPlaying(true);
    lifetime.after(ORDER_DELAY, () => sound.play(() => setPlaying(false)));
  }

  return { isReady: !!sound, isPlaying, toggle };
}
