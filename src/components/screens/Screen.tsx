import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { OnProgress } from '@/app/progress';
import { CommonNavBar, type CommonNavBarProps } from '../bars/CommonNavBar';
import type { CommonWithoutBottomLineNavBarProps } from '../bars/CommonWithoutBottomLineNavBar';
import { Loading } from '../dialogs/Loading';
import { Root } from '../layout/Root';
import { colors } from '../styles';
import { ScreenBase } from './ScreenBase';

/** The default frame draws the first kind of bar, the image-background frame the second. */
export type HeaderProps = CommonNavBarProps & CommonWithoutBottomLineNavBarProps;

export interface ProgressState {
  showLoading: boolean;
  loadingText?: string;
}

/** The frame of a screen: header, body, footer, and floating views above them all. */
export abstract class Screen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
  BaseState extends object = object,
> extends ScreenBase<Route, State, Props, BaseState> {
  renderStatusBar(): ReactNode {
    return null;
  }

  getHeaderProps(): HeaderProps {
    return {};
  }

  renderHeader(): ReactNode {
    return <CommonNavBar {...this.getHeaderProps()} />;
  }

  renderBody(): ReactNode {
    return null;
  }

  renderFooter(): ReactNode {
    return null;
  }

  /** Dialogs, overlays and floating buttons; later ones lie above earlier ones. */
  renderFloatViews(): ReactNode {
    return null;
  }

  rootStyle(): StyleProp<ViewStyle> {
    return null;
  }

  override render(): ReactNode {
    return (
      <Root style={this.rootStyle()}>
        {this.renderStatusBar()}
        {this.renderHeader()}
        <BodyArea>{this.renderBody()}</BodyArea>
        {this.renderFooter()}
        {this.renderFloatViews()}
      </Root>
    );
  }

  /** Shows the busy overlay with a text, or hides it. Uploads and `withProgress` take it as it is. */
  protected readonly showProgress: OnProgress = (loadingText) =>
    void this.setAsyncState({ showLoading: loadingText !== undefined, loadingText } as ProgressState & State);

  /** That overlay, for its place among the float views. */
  protected renderProgress(): ReactNode {
    const { showLoading, loadingText }: Partial<ProgressState> = this.state;
    return <Loading visible={showLoading} text={loadingText} />;
  }
}

export abstract class WhiteScreen<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
> extends Screen<Route, State, Props> {
  override rootStyle(): StyleProp<ViewStyle> {
    return styles.white;
  }
}

/** Takes the height that the bars leave, and lies beneath them. */
export function BodyArea({ children }: { children: ReactNode }) {
  return <View style={styles.body}>{children}</View>;
}

const styles = StyleSheet.create({
  body: { flex: 1, zIndex: -1 },
  white: { backgroundColor: colors.white },
});
