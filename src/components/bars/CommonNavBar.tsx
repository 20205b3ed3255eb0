import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { BackButton, BarButton } from './BarButton';
import { BarRow, barInk, type BarTheme } from './BarRow';
import { NavBar, type NavBarProps } from './NavBar';
import { rightButtons, type RightButtonProps } from './rightButtons';

export interface CommonNavBarProps extends NavBarProps, RightButtonProps {
  title?: string;
  /** Laid over the title's style. */
  textStyle?: StyleProp<TextStyle>;
  theme?: BarTheme;
  back?: boolean;
  /** Replaces going back, except with `backType` "new". */
  onBack?: () => unknown;
  backType?: 'new';
  /** With `backType` "new", a text in place of the arrow. */
  backString?: string;
  /** Drawn in place of the back button. */
  left?: ReactNode;
  /** Drawn after the right buttons. */
  right?: ReactNode;
}

/** The default header. Children take the title's place. */
export function CommonNavBar(props: CommonNavBarProps) {
  const nav = useNav();
  const {
    position,
    style,
    title,
    textStyle,
    theme,
    back,
    onBack,
    backType,
    backString,
    left,
    right,
    children,
  } = props;
  const color = barInk(theme);

  function renderBack() {
    if (backType !== 'new') return <BackButton color={color} onPress={onBack} />;
    return backString ? (
      <BarButton label={backString} color={color} onPress={nav.close} />
    ) : (
      <BackButton color={color} />
    );
  }

  const buttons = (
    <>
      {rightButtons(props).map(({ name, button }) => (
        <BarButton key={name} {...button} color={button.color ?? color} />
      ))}
      {right}
    </>
  );

  return (
    <NavBar position={position} style={style}>
      <BarRow
        title={title}
        titleStyle={textStyle}
        theme={theme}
        left={left ?? (back ? renderBack() : null)}
        right={buttons}
      >
        {children}
      </BarRow>
    </NavBar>
  );
}
