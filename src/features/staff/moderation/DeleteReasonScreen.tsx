/*
 * Loads the reason of one removal by the id in the route and shows it under a picture. The answer
 * passes from getDataByApi through onRefreshSuccess into the state, from which the body is drawn.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { RejectedPicture } from '@/assets/company/RejectedPicture';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen, Text } from '@/components/uiKit';
import { getDeleteReasonAPI } from '../manageApi';
import type { RemoveReason } from '../types';

/** Tells an author why a post or a work is gone. */
export class DeleteReasonScreen extends InitScreen<'DeleteReason', RemoveReason> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="" />;
  }

  override rootStyle() {
    return styles.page;
  }

  override getDataByApi() {
    return getDeleteReasonAPI(this.navigationParams.id);
  }

  /**
   * Just the description is taken over into the state. An answer without data gives undefined here
   * instead of throwing.
   */
  override onRefreshSuccess({ data }: Envelope<RemoveReason>) {
    return { description: data?.description };
  }

  /**
   * A missing description leaves the introductory sentence with nothing after its colon, so the
   * word undefined is never shown.
   */
  override renderSuccessBody() {
    return (
      <View style={[commonStyles.fill, commonStyles.center, styles.body]}>
        <RejectedPicture />
        <Text style={commonStyles.stateText}>此内容因违规已无法查看</Text>
        <Text style={styles.reason}>{`此内容包含以下违规信息：${this.state.description ?? ''}`}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  body: { gap: 14, paddingHorizontal: 30, paddingBottom: 120 },
  reason: { fontSize: 15, lineHeight: 23, textAlign: 'center', color: colors.text },
});
