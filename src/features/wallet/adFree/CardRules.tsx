import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

export function CardRules() {
  return (
    <View style={styles.box}>
      <Text style={styles.title}>活动规则</Text>
      <Text style={styles.rule}>1、观看完整广告可获得免广告卡</Text>
      <Text style={styles.rule}>2、免广告卡用于屏蔽Quorlin圈子、手稿、课程的广告</Text>
      <Text style={styles.rule}>
        3、免广告卡不仅可以屏蔽广告、还可<Text style={styles.accent}>观看纹身课堂超前点播</Text>课程
      </Text>
      <Text style={styles.rule}>4、成功完成任务专区的任务即可获得相应的免广告卡</Text>
      <Text style={styles.rule}>5、免广告卡可以累积使用，生效时长为所有开启卡片的时间之和</Text>
      <Text style={styles.rule}>
        6、免广告卡屏蔽广告时长为启用卡片之后的自然时长，非用户使用Quorlinapp的时长
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 7, padding: pageMargin2, borderRadius: 10, backgroundColor: colors.white },
  title: { marginBottom: 2, fontSize: 15, fontWeight: '600', color: colors.ink },
  rule: { fontSize: 12, lineHeight: 19, color: colors.muted },
  accent: { color: colors.accent },
});
