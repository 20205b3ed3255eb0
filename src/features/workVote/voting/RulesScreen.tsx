/*
 * Shows the contest's rules as one tall picture that scrolls, taken from the `uri` the opener
 * passes.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { CommonWithoutBottomLineNavBar, NetImage, WhiteScreen } from '@/components/uiKit';

export class RulesScreen extends WhiteScreen<'Rules'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="Vantero" />;
  }

  override renderBody() {
    return (
      <ScrollView>
        <NetImage
          accessibilityLabel="评选规则"
          source={this.navigationParams.uri}
          resizeMode="contain"
          style={styles.picture}
        />
      </ScrollView>
    );
  }
}

/**
 * The height keeps the proportions 750 by 3102: a window 375 wide gives 1551.
 */
const styles = StyleSheet.create({
  picture: { width: windowWidth, height: (windowWidth * 3102) / 750, marginTop: 16, marginBottom: 9 },
});
