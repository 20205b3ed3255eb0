import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { palette } from '@/assets/palette';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { enterApp } from '../../enterApp';
import { GuideCounsellingView } from './GuideCounsellingView';

const skip = () => enterApp('MainFans');

function consult() {
  skip();
  navigation.push('PublishQuestion');
}

/** Ends the guide of a fan who is new to tattoos. */
export class GuideCounsellingScreen extends Screen<'GuideCounselling'> {
  override rootStyle() {
    return styles.dark;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back theme="black" style={styles.dark} />;
  }

  override renderBody() {
    return <GuideCounsellingView consultAction={consult} nextAction={skip} />;
  }
}

const styles = StyleSheet.create({
  dark: { backgroundColor: palette.night },
});
