import { ScrollView, StyleSheet, View } from 'react-native';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, EmptyState, Text } from '@/components/uiKit';
import type { WorkVotePostInfo } from '../types';
import { getWorkVotePostInfoAPI } from '../workVoteApi';

export class LogisticsMessageScreen extends RecordScreen<'LogisticsMessage', WorkVotePostInfo> {
  override getDataByApi() {
    return getWorkVotePostInfoAPI(this.navigationParams.workVoteId);
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="查看物流信息" />;
  }

  override renderBody() {
    const { data } = this.state;
    if (!data || data.status === 0)
      return <EmptyState kind="orders" width={150} text="暂无物流信息，请稍后再试" />;
    const { postNo, comName, express = [] } = data;
    return (
      <ScrollView>
        <View style={[styles.block, styles.parcel]}>
          <Text selectable>物流单编号：{postNo}</Text>
          <Text>邮寄承运人：{comName}</Text>
        </View>
        {express.length > 0 && (
          <View style={styles.block}>
            <View style={styles.line} />
            {express.map(({ context, time }, index) => (
              <View key={index} style={styles.step}>
                <View style={[styles.dot, index === 0 && styles.latestDot]} />
                <View style={styles.words}>
                  <Text style={[styles.context, index === 0 && styles.latest]}>{context}</Text>
                  <Text style={styles.time}>{time}</Text>
                </View>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  block: { gap: 20, marginTop: 10, padding: pageMargin2, backgroundColor: colors.white },
  parcel: { gap: 8 },
  line: { position: 'absolute', top: 25, bottom: 15, left: 18.5, width: 1, backgroundColor: colors.mist },
  step: { flexDirection: 'row', gap: 14 },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: colors.faint },
  latestDot: { backgroundColor: colors.accent },
  words: { flex: 1, gap: 4 },
  context: { fontSize: 14, lineHeight: 20, color: colors.secondary },
  latest: { color: colors.ink },
  time: { fontSize: 12, color: colors.muted },
});
