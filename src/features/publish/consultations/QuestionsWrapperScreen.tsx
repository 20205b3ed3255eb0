import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSameCityCountAPI } from '@/app/api/feedLists';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { colors, pageMargin2 } from '@/components/styles';
import { Horizontal, Text, type Row } from '@/components/uiKit';
import { getFeedMessagesAPI } from '@/features/chat/api';
import { NoticeGroup } from '@/features/chat/types';
import { ConsultationTile } from './ConsultationTile';
import { HintCompanySignDialog } from './HintCompanySignDialog';
import { QuestionListScreen } from './QuestionListScreen';

/** A tattooist's inbox of consultation notices, and the way to the wider lists. */
export class QuestionsWrapperScreen extends QuestionListScreen<{ count?: number }> {
  private readonly signDialog = createRef<HintCompanySignDialog>();

  override onMount() {
    super.onMount();
    void this.loadCount();
  }

  override reportsRefresh() {
    return false;
  }

  override getDataByApi(isMore?: boolean) {
    return getFeedMessagesAPI(
      NoticeGroup.consultations,
      isMore ? this.state.list.at(-1)?.created : undefined,
    );
  }

  override renderHeader() {
    return (
      <View style={styles.header}>
        {super.renderHeader()}
        <Text style={styles.title}>纹身咨询</Text>
        <Text style={styles.subtitle}>1对1，助你快速拓客接单</Text>
        <Horizontal style={styles.tiles}>
          <ConsultationTile
            reach="nation"
            title="全国咨询"
            note={`${this.state.count ?? ''}条咨询`}
            onPress={() => navigation.push('QuestionList')}
          />
          <ConsultationTile
            reach="province"
            title="同省咨询"
            note="仅限签约店专享"
            onPress={this._toSameProvince}
          />
        </Horizontal>
      </View>
    );
  }

  override renderFloatViews() {
    return <HintCompanySignDialog ref={this.signDialog} />;
  }

  protected override renderRow(row: Row<Feed>) {
    return (
      <View>
        {row.index === 0 && (
          <Horizontal style={styles.heading}>
            <Text style={styles.headingTitle}>同城咨询</Text>
            <Text style={styles.headingNote}>精准用户，提高接单几率</Text>
          </Horizontal>
        )}
        {super.renderRow(row)}
      </View>
    );
  }

  private async loadCount() {
    const res = await getSameCityCountAPI({ type: 'questionCount' });
    if (res.isOk) this.setState({ count: res.data.data });
  }

  private readonly _toSameProvince = () => {
    if (isOne(this.ownerInfo.company_sign)) navigation.push('SameCityQuestions');
    else this.signDialog.current?.toggle();
  };
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  title: { marginLeft: pageMargin2, fontSize: 24, fontWeight: 'bold', color: colors.ink },
  subtitle: { marginLeft: pageMargin2, marginTop: 4, fontSize: 13, color: colors.muted },
  tiles: { gap: 7, padding: pageMargin2 },
  heading: {
    alignItems: 'baseline',
    gap: 8,
    paddingHorizontal: pageMargin2,
    paddingTop: 10,
    paddingBottom: 4,
  },
  headingTitle: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  headingNote: { fontSize: 12, color: colors.muted },
});
