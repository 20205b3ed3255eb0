import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';

/** Only a header: what a consultation's detail offers is up to the host, which receives the whole record. */
export class QuestionDetailScreen extends Screen<'QuestionDetail'> {
  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="咨询详情"
        renderRightView={() => (
          <View style={styles.more}>
            <Ellipsis size={22} color={colors.ink} />
          </View>
        )}
      />
    );
  }
}

const styles = StyleSheet.create({
  more: { marginRight: pageMargin2 },
});
