/*
 * Explains the skill approval, shows the user's present medal and offers the way to apply. One
 * request fills both the certification status and the user's record, and these decide the medal,
 * the apply button and whether applying is allowed. Missing data counts as uncertified, with an
 * empty user record.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { toastError } from '@/app/toast';
import { Emblem } from '@/assets/approve/Emblem';
import { BadgeLabel } from '@/assets/badges/BadgeLabel';
import { scaled } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Avatar, Body, Text } from '@/components/uiKit';
import { approvalsApi } from '../api';
import { ApplyButton, ApplyButtonRoom } from '../components/ApplyButton';
import { ApprovalScreen } from '../components/ApprovalScreen';
import { BENEFITS } from '../components/benefits';
import { Banner, Points, Steps } from '../components/brochure';
import { Validity, type SkillValidity } from '../types';

interface State {
  certificationStatus: number;
  userInfo: UserInfo;
}

/** The best first. */
const MEDALS = [
  ['handicraft_g', 'gold'],
  ['handicraft_s', 'silver'],
  ['handicraft_c', 'bronze'],
] as const;

/**
 * `MEDALS` is searched from gold down and the first field equal to 1 wins, so a user with silver
 * and bronze shows silver. A valid certification without a metal gets the plain pill, and a status
 * that is neither none nor valid shows no medal.
 */
function Medal({ certificationStatus, userInfo }: State) {
  if (certificationStatus === Validity.none) return <BadgeLabel kind="uncertified" height={20} />;
  if (certificationStatus !== Validity.valid) return null;
  const metal = MEDALS.find(([field]) => userInfo[field] === 1)?.[1];
  if (metal) return <BadgeLabel kind={metal} height={22} />;
  return <BadgeLabel kind="craftPill" height={20} style={styles.plainMedal} />;
}

export class SkillApproveExplainScreen extends ApprovalScreen<'SkillApproveExplain', State> {
  override getInitState(): State {
    return { certificationStatus: Validity.none, userInfo: {} };
  }

  override getHeaderProps() {
    return { title: '手艺认证' };
  }

  override getDataByApi() {
    return approvalsApi.getHandicraftInfoAPI();
  }

  /**
   * A reply without a status leads to the apply button, and one without a user record makes
   * `_apply` refuse.
   */
  override onRefreshSuccess({ data }: Envelope<SkillValidity>) {
    return {
      certificationStatus: data?.certificationStatus ?? Validity.none,
      userInfo: data?.userInfo ?? {},
    };
  }

  override renderSuccessBody() {
    const { certificationStatus, userInfo } = this.state;
    return (
      <Body>
        <View style={styles.user}>
          <Avatar diameter={62} source={userInfo.avatar} />
          <Text style={styles.nickname}>{userInfo.nickname}</Text>
          <Medal certificationStatus={certificationStatus} userInfo={userInfo} />
        </View>
        <Banner title={'好手艺\n值得被看见'} line="获过奖即可申请" style={styles.banner}>
          <Emblem kind="skill" size={scaled(96)} />
        </Banner>
        <Points title="认证权益" points={BENEFITS.skill} />
        <Steps steps={['完成实名', '提交奖项', '平台评定', '点亮奖章']} />
        <ApplyButtonRoom />
      </Body>
    );
  }

  /**
   * `Validity.none` is also the starting state, so the status alone cannot tell an uncertified
   * user from data that has not arrived. `isInitiated` is asked as well, to keep the button from
   * appearing too early.
   */
  override renderFloatViews() {
    const canApply = this.isInitiated() && this.state.certificationStatus === Validity.none;
    return canApply && <ApplyButton text="申请手艺认证" onPress={this._apply} />;
  }

  /**
   * The button stays pressable for a user whose `v` is not 1; the press then gives the reason as a
   * toast instead of opening the application.
   */
  private readonly _apply = () => {
    if (this.state.userInfo.v === 1) navigation.push('ToSkillApprove');
    else toastError('请先完成实名认证');
  };
}

const styles = StyleSheet.create({
  user: { alignItems: 'center', gap: 8, paddingTop: 16, paddingBottom: 22 },
  nickname: { fontSize: 16, fontWeight: '600', color: colors.ink },
  plainMedal: { backgroundColor: colors.accent },
  banner: { marginHorizontal: 20, borderRadius: 12 },
});
