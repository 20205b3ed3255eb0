import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { useNav } from '@/app/navigation/ScreenNav';
import type { OnProgress } from '@/app/progress';
import { useWatched } from '@/app/Watched';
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
  protected readonly showProgress: OnProgress = (loadingText) => {
    void this.setAsyncState({ showLoading: loadingText !== undefined, loadingText } as ProgressState & State);
    return !this.nav.isGone;
  };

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
  return <FormArea style={styles.beneath}>{children}</FormArea>;
}

/** Fills its parent, and takes no tap while the screen sends what it holds. */
export function FormArea({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const isSending = useWatched(useNav().sends) > 0;
  return (
    <View collapsable={false} style={[styles.area, style, isSending && styles.untouchable]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  beneath: { zIndex: -1 },
  untouchable: { pointerEvents: 'none' },
  white: { backgroundColor: colors.white },
});
