/*
 * Shows a full-screen welcome and decides, when its button is pressed, whether the guide starts
 * afresh or goes on. The decision compares the newcomer in this screen's params with the account
 * known to `guideStore`. `GuideDetail` builds its first state from that store, so the store is
 * prepared before the push in both cases.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { ScreenBackground } from '@/assets/brand/ScreenBackground';
import { SplashArt } from '@/assets/guide/SplashArt';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { windowHeight, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, NavBar, Screen, Text } from '@/components/uiKit';
import { newcomerOf } from '../profile/submitRegister';
import { guideStore } from './guideStore';

/** The splash before the guide. */
export class GuideScreen extends Screen<'Guide'> {
  /**
   * Without a header the page keeps clear of the status bar itself, through `paddingTop` in the
   * styles.
   */
  override renderHeader() {
    return null;
  }

  /**
   * The art is limited by height as well as width: a window of 390 by 700 gives 350, which leaves
   * room for the words. The slogan's font scaling stops at 1.5, so its 34 points grow to 51 at
   * most.
   */
  override renderBody() {
    return (
      <View style={styles.page}>
        <LightStatusBar />
        <ScreenBackground />
        <View style={[commonStyles.fill, commonStyles.center]}>
          <SplashArt size={Math.min(windowWidth, windowHeight / 2)} />
        </View>
        <View style={styles.words}>
          <Text style={styles.greeting}>欢迎来到 Quorlin</Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.slogan}>
            {'把喜欢的故事\n留在身上'}
          </Text>
          <View style={[commonStyles.row, styles.foot]}>
            <Text style={styles.invitation}>花一分钟，让我们认识你</Text>
            <IconButton
              icon={ArrowRight}
              label="开始"
              size={28}
              color={colors.white}
              style={styles.start}
              onPress={this._start}
            />
          </View>
        </View>
      </View>
    );
  }

  private readonly _start = () => {
    // Whoever left the guide by the back key has an account by now.
    const newcomer = newcomerOf(this.navigationParams);
    // The resumed guide is pushed without params. With them, `GuideDetail` would write the outside
    // account's nickname and avatar over answers that the user may have changed since.
    if (guideStore.hasAccountOf(newcomer)) {
      guideStore.resume();
      return navigation.push('GuideDetail');
    }
    // A newcomer without an account starts with empty user info, and the params go along because
    // `GuideDetail` needs them to register.
    guideStore.userInfo = {};
    guideStore.newcomer = newcomer;
    navigation.push('GuideDetail', this.navigationParams);
  };
}

/**
 * `flexShrink` lets a long invitation wrap instead of pushing the round button off the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: NavBar.statusBarH, paddingBottom: NavBar.IphoneXTH + 32 },
  words: { paddingHorizontal: 32 },
  greeting: { fontSize: 15, fontWeight: '600', letterSpacing: 1, color: colors.accent },
  slogan: { marginTop: 12, fontSize: 34, lineHeight: 48, fontWeight: '700', color: colors.white },
  foot: { gap: 12, justifyContent: 'space-between', marginTop: 28 },
  invitation: { flexShrink: 1, fontSize: 14, color: colors.faint },
  start: {
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: colors.accent,
    boxShadow: '0 8px 24px rgba(255, 110, 0, 0.4)',
  },
});
