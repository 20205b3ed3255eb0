import { useEffect, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';

/** The payload of the latest device event of this name, as a new record each time, and a way to forget it. */
export function useDeviceEvent<Payload extends object>(name: string) {
  const [payload, setPayload] = useState<Payload>();
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(name, (event: Payload) => setPayload({ ...event }));
    return () => subscription.remove();
  }, [name]);
  return [payload, () => setPayload(undefined)] as const;
}
