import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isTattoo } from '@/app/roles';
import { CirclesPicture } from '@/assets/circle/CirclesPicture';
import { windowHeight } from '@/components/metrics';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, PillButton, Text, WhiteScreen } from '@/components/uiKit';

const IS_SHORT = windowHeight < 640;

const FOR_TATTOOISTS =
  '「圈子」里聚集着不同兴趣的Quorlin友。根据自己的需求选择合适的圈子发布你的动态，可以更好的帮助你拓展客户、找模特、学纹身。欢迎在圈子里分享你的作品与日常~';
const FOR_FANS =
  '「圈子」里聚集着不同兴趣的Quorlin友。选择合适的圈子发布动态，无论你是想看纹身，学纹身或是交友闲逛，都可以让更多Quorlin友一眼发现你。欢迎在圈子里分享你的一切~';

/** Asks, before the publish form opens, whether the post should go into a circle. */
export class CircleGuideScreen extends WhiteScreen<'CircleGuide'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back />;
  }

  override renderBody() {
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.pitch}>
          <CirclesPicture />
          <Text style={styles.heading}>把动态发到圈子里</Text>
          <Text style={styles.text}>{isTattoo(this.ownerInfo) ? FOR_TATTOOISTS : FOR_FANS}</Text>
        </ScrollView>
        <PillButton
          text="好的"
          height={IS_SHORT ? 44 : 53}
          onPress={() => navigation.push('SelectTopicGuide')}
        />
        <PillButton
          text="不发布到圈子"
          height={IS_SHORT ? 44 : 53}
          quiet
          onPress={this._publishWithoutCircle}
        />
      </View>
    );
  }

  private readonly _publishWithoutCircle = () => {
    this.close(true, () => navigation.push('PublishFeed', undefined, false, false));
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 14, paddingHorizontal: 30, paddingBottom: IS_SHORT ? 16 : 58 },
  pitch: { alignItems: 'center', paddingTop: IS_SHORT ? 0 : 40 },
  heading: { marginTop: IS_SHORT ? 8 : 32, fontSize: 22, fontWeight: '700', color: colors.ink },
  text: {
    marginTop: IS_SHORT ? 10 : 18,
    fontSize: 14,
    lineHeight: IS_SHORT ? 22 : 25,
    color: colors.secondary,
  },
});
