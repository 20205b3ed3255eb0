/*
 * Shows the user's confirmed entry as read-only rows, in the order and with the labels of
 * ENROLL_ROWS; the contest number comes first.
 */
import { ScrollView } from 'react-native';
import { SERVICE_CLEARANCE } from '../components/ContestService';
import type { ConfirmedEnroll } from '../types';
import { EnrollHead, FixedRow } from './enrollParts';
import { EnrollScreen } from './EnrollScreen';
import { ENROLL_ROWS } from './signUpRules';

export class WorkVoteMySignUpScreen extends EnrollScreen {
  protected readonly title = '我的报名';

  /**
   * nickName gets no row. Another field without a value keeps its label beside an empty text.
   */
  override renderRecord(enroll: ConfirmedEnroll) {
    return (
      <ScrollView contentContainerStyle={{ paddingBottom: SERVICE_CLEARANCE }}>
        <EnrollHead user={this.ownerInfo} />
        <FixedRow strong label="大赛编号" value={enroll.identifier} />
        {ENROLL_ROWS.filter(({ field }) => field !== 'nickName').map(({ field, label }) => (
          <FixedRow key={field} label={label} value={enroll[field]} />
        ))}
      </ScrollView>
    );
  }
}
