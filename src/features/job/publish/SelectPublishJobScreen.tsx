import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Flag } from '@/app/records/common';
import { isNameApprove } from '@/app/roles';
import { JobPicture, type JobSubject } from '@/assets/job/JobPicture';
import { NameApproveDialog } from '@/components/dialogs/NameApproveDialog';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, CommonWithoutBottomLineNavBar, Text, Touchable } from '@/components/uiKit';
import { RecruitServiceScreen } from './RecruitServiceScreen';

interface State {
  /** The real-name dialog shows while it has a title. */
  approveTitle?: string;
}

interface CardProps {
  subject: JobSubject;
  title: string;
  note: string;
  onPress: () => unknown;
}

function KindCard({ subject, title, note, onPress }: CardProps) {
  return (
    <Touchable style={[commonStyles.row, styles.card]} onPress={onPress}>
      <JobPicture subject={subject} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.note}>{note}</Text>
      </View>
      <Arrow />
    </Touchable>
  );
}

/** The choice between the two forms, each behind its gates. */
export class SelectPublishJobScreen extends RecruitServiceScreen<'SelectPublishJob', State> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="选择需求" />;
  }

  override renderSuccessBody() {
    return (
      <View style={styles.cards}>
        <KindCard
          subject="recruiting"
          title="我要招聘"
          note="发布纹身师、助理等招聘信息"
          onPress={this._recruit}
        />
        <KindCard subject="seeking" title="我要求职" note="发布求职意向信息" onPress={this._seek} />
      </View>
    );
  }

  override renderFloatViews() {
    const { approveTitle } = this.state;
    const hide = () => this.setState({ approveTitle: undefined });
    return (
      <NameApproveDialog visible={!!approveTitle} title={approveTitle} onCancel={hide} onConfirm={hide} />
    );
  }

  private openForm(route: 'PublishRecruit' | 'PublishJob', kind: string, isExempt?: Flag) {
    if (isExempt || isNameApprove(this.ownerInfo)) navigation.push(route);
    else this.setState({ approveTitle: `为保证交易安全\n通过实名认证才可发布${kind}` });
  }

  private readonly _recruit = () => {
    if (this.service.recruitService !== 1) navigation.push('OpenRecruit', { backTime: 1 });
    else this.openForm('PublishRecruit', '招聘', this.ownerInfo.canPublicRecruit);
  };

  private readonly _seek = () => this.openForm('PublishJob', '求职', this.ownerInfo.canPublicJob);
}

const styles = StyleSheet.create({
  cards: { gap: pageMargin2, padding: pageMargin2 },
  card: { height: 140, paddingHorizontal: 18, borderRadius: 12, backgroundColor: colors.white },
  texts: { flex: 1, gap: 8, marginLeft: 16 },
  title: { fontSize: 20, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 13, lineHeight: 19, color: colors.muted },
});
