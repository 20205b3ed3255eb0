/*
 * Changes the phone number of an account in two captcha steps: the first proves the old number and
 * leads to the entry of a new one, the second proves that and has the server change it. A lost
 * reply leaves the outcome open, so the second step also accepts the number in the user's own
 * record as success.
 */
import { isReplyLost } from '@/app/http/response';
import { renewOwnRecord } from '@/app/ownRecord';
import { sameId } from '@/app/records/common';
import { getOwnerInfo } from '@/app/store/store';
import { toast } from '@/app/toast';
import { EventBus } from '@/components/uiKit';
import { changePhoneNumAPI } from '../api';
import type { CaptchaPage } from '../captcha/CaptchaInputScreen';
import { SendCaptchaScreen } from '../captcha/SendCaptchaScreen';
import { Prompt } from '../components/texts';
import { CaptchaUse } from '../types';

export class OldPhoneCaptchaInputScreen extends SendCaptchaScreen<'OldPhoneCaptchaInput'> {
  protected override readonly page: CaptchaPage = {
    use: CaptchaUse.bindPhone,
    help: 'problems',
    waitsForPress: true,
  };

  override renderTopView() {
    return this.renderProofHeading({
      title: '验证原手机号',
      reason: '为了保证您的账号安全，请验证原手机号',
      lead: '请输入原手机号 +',
    });
  }

  override submit(captcha: string) {
    return this.goOnIfAccepted(captcha, 'NewPhoneInput');
  }
}

export class NewPhoneCaptchaInputScreen extends SendCaptchaScreen<'NewPhoneCaptchaInput'> {
  protected override readonly page: CaptchaPage = { use: CaptchaUse.bindPhone, help: 'links' };
  /** An attempt had no answer. */
  private isUnsure = false;

  override renderTopView() {
    return <Prompt>{`已发送验证码至 ${this.shownNumber}`}</Prompt>;
  }

  override async submit(captcha: string) {
    const res = await changePhoneNumAPI({ ...this.phone, captcha });
    // The number may have been changed all the same.
    this.isUnsure ||= isReplyLost(res);
    // `isUnsure` stays set over later attempts. If the first reply was lost and the second attempt
    // is refused, the first may still have worked, so the record is fetched before the refusal is
    // believed.
    if (!res.isOk && this.isUnsure) await renewOwnRecord();
    if (!res.isOk && !sameId(getOwnerInfo().phonenum, this.phone.phoneNum)) return this.showRefusal(res);
    EventBus.fire('changePhoneNum', this.phone);
    EventBus.fire('ConformPhone');
    // Not awaited, since the outcome is settled and the screen can close meanwhile.
    void renewOwnRecord();
    toast('修改成功');
    this.closeFlow();
  }
}
