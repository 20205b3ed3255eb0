import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/os';
import { CommonWithoutBottomLineNavBar } from '../bars/CommonWithoutBottomLineNavBar';
import { NavBarWithoutBottomLine } from '../bars/NavBarWithoutBottomLine';
import { ScreenStatusBar } from '../bars/ScreenStatusBar';
import { ImageRoot } from '../layout/ImageRoot';
import { layers } from '../styles';
import { BodyArea, type HeaderProps } from './Screen';

export interface ImageFrameState {
  /** While set, the header sits on this colour and its arrow is black. */
  bgColor?: string;
}

/** What every screen has of the frame's needs. */
export interface PlainFramed {
  state: object & ImageFrameState;
  getHeaderProps(): HeaderProps;
  renderStatusBar(): ReactNode;
  renderHeader(): ReactNode;
  renderBody(): ReactNode;
  renderFooter(): ReactNode;
  renderFloatViews(): ReactNode;
  render(): ReactNode;
}

/** What the frame asks of the three bases that draw it. */
export interface ImageFramed extends PlainFramed {
  /** The background picture. */
  imageSource(): ReactNode;
  /** Whether the header lies over the body instead of above it. */
  headerPosition(): boolean;
  getHeaderStyle(): StyleProp<ViewStyle>;
  /** Drawn above the floating views. */
  renderExtraView(): ReactNode;
}

export function renderImageFrameHeader(screen: ImageFramed) {
  const { bgColor } = screen.state;
  const inset = { paddingTop: isAndroid ? NavBarWithoutBottomLine.newStatusBarHeight : 0 };
  return (
    <View style={[inset, screen.headerPosition() ? styles.overlaid : { backgroundColor: bgColor }]}>
      <ScreenStatusBar barStyle={bgColor ? 'dark-content' : 'light-content'} />
      <CommonWithoutBottomLineNavBar
        back
        theme={bgColor ? 'white' : 'black'}
        style={[styles.transparent, screen.getHeaderStyle()]}
        {...screen.getHeaderProps()}
      />
    </View>
  );
}

export function renderImageFrame(screen: ImageFramed) {
  const overlaid = screen.headerPosition();
  return (
    <ImageRoot imageSource={screen.imageSource()}>
      {screen.renderStatusBar()}
      {!overlaid && screen.renderHeader()}
      <BodyArea>{screen.renderBody()}</BodyArea>
      {screen.renderFooter()}
      {screen.renderFloatViews()}
      {screen.renderExtraView()}
      {overlaid && screen.renderHeader()}
    </ImageRoot>
  );
}

const styles = StyleSheet.create({
  // Drawn last among the overlays, and so above them.
  overlaid: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: layers.overlay },
  transparent: { backgroundColor: 'transparent' },
});
