import type { ComponentType } from 'react';
import {
  AppRegistry,
  DeviceEventEmitter,
  NativeEventEmitter,
  NativeModules,
  requireNativeComponent,
  ToastAndroid,
} from 'react-native';
import { isIOS } from './os';

export function getNativeModule(name: string): object | undefined {
  return NativeModules[name] ?? undefined;
}

const views = new Map<string, unknown>();

export function getNativeView<Props extends object>(name: string): ComponentType<Props> {
  // React Native refuses to register one view name twice.
  if (!views.has(name)) views.set(name, requireNativeComponent(name));
  return views.get(name) as ComponentType<Props>;
}

export function addNativeListener(emitter: string, event: string, listener: (payload: unknown) => void) {
  // An iOS module only emits while it knows of a listener; Android emits to the device emitter.
  const source = isIOS ? new NativeEventEmitter(NativeModules[emitter]) : DeviceEventEmitter;
  const subscription = source.addListener(event, listener);
  return () => subscription.remove();
}

export function showSystemToast(text: string) {
  ToastAndroid.show(text, ToastAndroid.SHORT);
}

export function registerRoot(name: string, getRoot: () => ComponentType<{ params?: unknown }>) {
  AppRegistry.registerComponent(name, getRoot);
}

export function settingOverrides(): Record<string, string> {
  return {};
}
