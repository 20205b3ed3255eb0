import { StyleSheet } from 'react-native';
import { pageMargin2 } from '@/components/styles';
import { Body, CommonWithoutBottomLineNavBar, Text, WhiteScreen } from '@/components/uiKit';

export class PersonalIntroductionDetailScreen extends WhiteScreen<'PersonalIntroductionDetail'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="个人介绍" />;
  }

  override renderBody() {
    return (
      <Body>
        <Text style={styles.content}>{this.navigationParams.content}</Text>
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  content: { margin: pageMargin2, fontSize: 15, lineHeight: 26 },
});
