import Gift from 'lucide-react-native/icons/gift';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { passesPhoneGate } from '@/app/phoneGate';
import { CopyWeixinDialog } from '@/components/dialogs/CopyWeixinDialog';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text, Touchable, WhiteScreen } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

interface OptionProps {
  icon: Icon;
  color: string;
  title: string;
  line: string;
  note?: string;
  onPress: () => unknown;
}

/** Giving a design away leads to the form; selling one to the platform goes through customer service. */
export class MSSelectIssueScreen extends WhiteScreen<'MSSelectIssue'> {
  private readonly wxDialog = createRef<CopyWeixinDialog>();

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择发布" />;
  }

  override renderBody() {
    return (
      <View style={styles.options}>
        <Option
          icon={Gift}
          color={colors.green}
          title="免费发布"
          line="展示个人信息可吸引粉丝关注你的账号"
          onPress={() =>
            this._withPhone(() => this.close() && navigation.push('MSIssueNew', { isEdit: false }))
          }
        />
        <Option
          icon={HandCoins}
          color={colors.accent}
          title="手稿出售"
          line="出售给官方，Quorlin免费提供给用户下载"
          note="(版权将归Quorlin所有，手稿中不再展示作者信息)"
          onPress={() => this._withPhone(() => this.wxDialog.current?.show())}
        />
      </View>
    );
  }

  override renderFloatViews() {
    const kefuWX = this.app.setting?.freeManuscriptWX;
    return (
      <CopyWeixinDialog
        ref={this.wxDialog}
        title="添加客服微信号咨询"
        wxNum={kefuWX}
        content={kefuWX && `微信：${kefuWX}`}
      />
    );
  }

  private readonly _withPhone = oneAtATime(
    async (proceed: () => unknown) => (await passesPhoneGate()) && proceed(),
  );
}

function Option({ icon: Glyph, color, title, line, note, onPress }: OptionProps) {
  return (
    <Touchable style={[commonStyles.row, styles.card]} onPress={onPress}>
      <View style={[commonStyles.center, styles.disc, { backgroundColor: color }]}>
        <Glyph size={25} color={colors.white} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.line}>{line}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  options: { gap: 16, padding: pageMargin2 },
  card: {
    minHeight: 116,
    gap: 14,
    padding: pageMargin2,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 2px 14px rgba(0,0,0,0.1)',
  },
  disc: { width: 50, height: 50, borderRadius: 25 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 17, fontWeight: '600', color: colors.ink },
  line: { fontSize: 13, color: colors.secondary },
  note: { fontSize: 11, color: colors.accent },
});
