import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { colors } from '../styles';
import { Divider } from '../widgets/Divider';
import { Touchable } from '../widgets/Touchable';
import { BackButton, BarButton } from './BarButton';
import { BarRow, barInk, type BarTheme } from './BarRow';
import { NavBarWithoutBottomLine, type NavBarWithoutBottomLineProps } from './NavBarWithoutBottomLine';

export interface CommonWithoutBottomLineNavBarProps extends NavBarWithoutBottomLineProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  theme?: BarTheme;
  bottomLine?: boolean;
  back?: boolean;
  /** Replaces going back. */
  onClickLeft?: () => unknown;
  /** The content of the left button, in place of the arrow. */
  renderLeftView?: () => ReactNode;
  /** What a screen reader says for a `renderLeftView` without text. */
  leftLabel?: string;
  rightEvent?: () => unknown;
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  /** The content of the right button; without `rightEvent` it may hold buttons of its own. */
  renderRightView?: () => ReactNode;
  /** What a screen reader says for a `renderRightView` without text. */
  rightLabel?: string;
}

type Props = CommonWithoutBottomLineNavBarProps;

function LeftSide({ back, theme, onClickLeft, renderLeftView, leftLabel }: Props) {
  const nav = useNav();
  if (!renderLeftView) return back ? <BackButton color={barInk(theme)} onPress={onClickLeft} /> : null;
  return (
    <Touchable accessibilityLabel={leftLabel} style={styles.area} onPress={onClickLeft ?? nav.close}>
      {renderLeftView()}
    </Touchable>
  );
}

function RightSide({ rightEvent, rightTitle = '', rightTitleStyle, renderRightView, rightLabel }: Props) {
  if (!rightEvent) return renderRightView?.();
  if (!renderRightView) {
    return (
      <BarButton label={rightTitle} textStyle={[styles.rightTitle, rightTitleStyle]} onPress={rightEvent} />
    );
  }
  return (
    <Touchable accessibilityLabel={rightLabel} style={styles.area} onPress={rightEvent}>
      {renderRightView()}
    </Touchable>
  );
}

/** The header of most screens that draw their own. Children take the title's place. */
export function CommonWithoutBottomLineNavBar(props: Props) {
  const { position, style, title, titleStyle, theme, bottomLine, children } = props;
  return (
    <NavBarWithoutBottomLine position={position} style={style}>
      <BarRow
        title={title}
        titleStyle={[styles.title, titleStyle]}
        theme={theme}
        left={<LeftSide {...props} />}
        right={<RightSide {...props} />}
      >
        {children}
      </BarRow>
      {bottomLine ? <Divider thickness={0.5} /> : null}
    </NavBarWithoutBottomLine>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  area: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', minWidth: 44 },
  rightTitle: { fontSize: 14, color: colors.muted },
});
