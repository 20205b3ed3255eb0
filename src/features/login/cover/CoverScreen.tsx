/*
 * Builds the cover as layers: a moving picture wall at the back, then a top row, then the logo,
 * agreement row and login bar at the bottom, with the agreement gate floating over them all. The
 * gate is the piece of state they share, reached through one ref. The agreement row writes its
 * tick into it, and the login bar asks it with the login type before going on. When the gate
 * resumes a login, the type goes out as a `coverLoginByType` event on the bus.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { Logo } from '@/assets/brand/Logo';
import { BackButton } from '@/components/bars/BarButton';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { navBarMetrics, windowHeight } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, EventBus, Screen, Text, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { AgreementGate } from '../agreement/AgreementGate';
import { ProtocolAgreeRow } from '../agreement/ProtocolAgreeRow';
import { ServiceAgreement } from '../agreement/ServiceAgreement';
import { CoverLoginBar } from './CoverLoginBar';
import { PictureWall } from './PictureWall';

/** The way in for anyone who is not signed in. */
export class CoverScreen extends Screen<'Cover'> {
  /**
   * Null until the gate has mounted. Until then a tick is dropped and the login bar is answered
   * false.
   */
  private readonly gate = createRef<AgreementGate>();

  override renderStatusBar() {
    return <LightStatusBar />;
  }

  /**
   * The body draws its own top row, whose margin already leaves room for the status bar.
   */
  override renderHeader() {
    return null;
  }

  /**
   * The wall stays first among the siblings, so that the row and the entry are drawn over it.
   */
  override renderBody() {
    return (
      <>
        <PictureWall />
        <View style={[commonStyles.row, styles.top]}>
          {this.hasBack && <BackButton color={colors.white} />}
          <Touchable style={[commonStyles.row, styles.stroll]} onPress={navigation.stroll}>
            <Text style={styles.strollText}>游客逛逛</Text>
            <Arrow size={14} color={colors.white} />
          </Touchable>
        </View>
        <View style={styles.entry}>
          <Logo tone="light" width={168} />
          <Text style={styles.slogan}>让纹身文化流行起来，帮一部分人先酷起来</Text>
          <ProtocolAgreeRow light onSelectChange={(ticked) => this.gate.current?.setAgree(ticked)} />
          <CoverLoginBar preproccess={(loginType) => this.gate.current?.lets(loginType) ?? false} />
        </View>
      </>
    );
  }

  override renderFloatViews() {
    return (
      <>
        <AgreementGate
          ref={this.gate}
          wrapperStyle={styles.gate}
          onResume={(loginType) => EventBus.fire('coverLoginByType', loginType)}
        />
        {isIOS && <ServiceAgreement />}
      </>
    );
  }

  /**
   * True on iOS alone, when the cover was opened with no params or with `notShowBackBtn` as 0 or
   * '0'. Other params without that key hide the button, since `String(undefined)` is 'undefined'.
   */
  private get hasBack() {
    const params = this.navigationParams;
    return isIOS && (Object.keys(params).length === 0 || String(params.notShowBackBtn) === '0');
  }
}

/**
 * The hex digits `cc` are appended to `colors.night`, so that colour must stay in six-digit hex
 * form. In a window 800 high, the gate's content starts at (800 - 160) / 2 = 320.
 */
const styles = StyleSheet.create({
  top: { height: navBarMetrics.height, marginTop: navBarMetrics.statusBarH + 4 },
  stroll: {
    height: 30,
    marginLeft: 'auto',
    marginRight: pageMargin2,
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 15,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.3)',
    backgroundColor: `${colors.night}cc`,
  },
  strollText: { fontSize: 13, color: colors.white },
  entry: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingBottom: navBarMetrics.IphoneXTH + 24,
  },
  slogan: { marginBottom: 22, fontSize: 14, letterSpacing: 1, color: colors.cream },
  gate: { justifyContent: 'flex-start', paddingTop: Math.trunc((windowHeight - 160) / 2) },
});
