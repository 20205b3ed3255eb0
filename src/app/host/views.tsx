import { createElement, type ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getNativeView } from '@/platform/native';
import type { Feed } from '../records/feed';

export interface HostViewProps {
  style?: StyleProp<ViewStyle>;
}

/** Declares a native view of the host. It is looked up when drawn, as some exist on one platform only. */
export function hostView<Props extends HostViewProps>(name: string): ComponentType<Props> {
  const HostView = (props: Props) => createElement(getNativeView<Props>(name), props);
  HostView.displayName = name;
  return HostView;
}

export interface AdBannerViewProps extends HostViewProps {
  /** The ad's design size, and the host event that tells whether the view stays shown. */
  data: { width: number; height: number; eventName: string };
}

export interface ListAdViewProps extends HostViewProps {
  /** When the user closes the ad, the host emits `eventName` with `index`, the ad's row. */
  data: AdBannerViewProps['data'] & { index: number };
}

export interface ChatInputData {
  placeholder?: string;
  showKeyboard?: boolean;
  hideKeyboard?: boolean;
  /** Raised with every keyboard request, so that a repeated one still counts as a change. */
  keepChange?: number;
  /** An emoji code to insert at the cursor, the delete key's code, or empty. */
  face?: string;
}

export interface ChatInputViewProps extends HostViewProps {
  data: ChatInputData;
  contentStyle?: {
    height?: number;
    width?: number;
    backgroundColor?: string;
    placeholderTextColor?: string;
    fontSize?: number;
    fontFamily?: string;
  };
}

export interface VideoPlayerViewProps extends HostViewProps {
  data: { width: number; height: number; path: string };
}

export interface VideoDetailViewProps extends HostViewProps {
  /** `userId` is the author's. */
  data: VideoPlayerViewProps['data'] & { cover: string; feed: Feed; userId: string };
}

export const RCTAdBannerView = hostView<AdBannerViewProps>('RCTAdBannerView');
export const RCTAdExpressView = hostView<AdBannerViewProps>('RCTAdExpressView');
export const RCTGDTAdBannerView = hostView<AdBannerViewProps>('RCTGDTAdBannerView');
export const RCTGMAdBannerView = hostView<AdBannerViewProps>('RCTGMAdBannerView');

export const RCTAdUpTextDownImageView = hostView<ListAdViewProps>('RCTAdUpTextDownImageView');
export const RCTGDTAdUpTextDownImageView = hostView<ListAdViewProps>('RCTGDTAdUpTextDownImageView');

export const RCTAdExpressMarqueeView = hostView<ListAdViewProps>('RCTAdExpressMarqueeView');
export const RCTGDTAdExpressMarqueeView = hostView<ListAdViewProps>('RCTGDTAdExpressMarqueeView');

export const RCTAdVideoPlayerView = hostView<VideoPlayerViewProps>('RCTAdVideoPlayerView');
export const RCTAdVideoPlayerDetail = hostView<VideoDetailViewProps>('RCTAdVideoPlayerDetail');

/** Reports by `ChatInputContentChange`: its text, "##" and its height. */
export const RCTChatInputView = hostView<ChatInputViewProps>('RCTChatInputView');

/** Android's input of the publish forms. It reports by the same event, but its text alone. */
export const RCTPublishFeedChatInputView = hostView<ChatInputViewProps>('RCTPublishFeedChatInputView');

/** @public The host offers it; no screen draws it. */
export const RCTAdRichText = hostView<HostViewProps>('RCTAdRichText');
