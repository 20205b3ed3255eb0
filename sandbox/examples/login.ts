import type { loginRoutes } from '@/features/login/routes';
import { CAPTCHA, PASSWORD, personas } from '../seed/personas';
import type { Examples } from './example';

const known = { countryCode: 86, phoneNum: personas.fan.phone };
const fresh = { countryCode: 86, phoneNum: '13900005678' };
const lost = { oldCountryCode: 86, oldPhoneNum: known.phoneNum };
/** The guide registers the number, so each opening needs another. */
const newcomer = () => ({
  isThird: false,
  info: { countryCode: 86, phoneNum: `137${String(Date.now()).slice(-8)}`, captcha: CAPTCHA },
});
const thirdInfo = { type: 1, uid: 'weixin-new', openId: 'weixin-new', nickname: '小满', gender: '0' };

export const loginExamples: Examples<typeof loginRoutes> = {
  Cover: { title: '登录封面', user: 'tourist' },
  PhoneCountryCodeList: { title: '国家区号', user: 'tourist', params: { countryCode: 86 } },
  LoginPhoneInput: { title: '手机号登录', user: 'tourist' },
  LoginPasswordInput: { title: '密码登录', user: 'tourist', params: known },
  LoginCaptchaInput: { title: '验证码登录', user: 'tourist', params: known },
  RegisterCaptchaInput: { title: '注册验证码', user: 'tourist', params: fresh },
  ThirdPhoneInput: { title: '第三方登录手机号', user: 'tourist', hostOnly: true, params: { thirdInfo } },
  ThirdCaptchaInput: { title: '第三方登录验证码', user: 'tourist', params: { ...known, thirdInfo } },
  BindPhoneInput: { title: '输入绑定手机号', user: 'fan', params: { type: '1' } },

  FindPassword: { title: '找回密码', user: 'tourist', params: known },
  ForgetPasswordCaptchaInput: { title: '找回密码验证码', user: 'tourist', params: { ...known, backTime: 1 } },
  UpdatePasswordCaptchaInput: { title: '修改密码验证码', user: 'fan', params: known },
  SetPassword: { title: '设置密码', user: 'tourist', params: { ...known, captcha: CAPTCHA, backTime: 2 } },

  OldPhoneCaptchaInput: { title: '验证原手机号', user: 'fan', params: known },
  NewPhoneInput: { title: '输入新手机号', user: 'fan', params: { ...known, captcha: CAPTCHA, backTime: 1 } },
  NewPhoneCaptchaInput: { title: '验证新手机号', user: 'fan', params: { ...fresh, backTime: 2 } },

  AppealEnter: { title: '账号申诉', user: 'tourist', hostOnly: true, params: known },
  AppealPhone: { title: '申诉原手机号', user: 'tourist', params: known },
  AppealNewPhoneInput: { title: '申诉新手机号', user: 'tourist', params: known },
  AppealCaptchaInput: { title: '申诉验证码', user: 'tourist', params: { ...lost, ...fresh } },
  AppealUserInfoInput: {
    title: '申诉身份信息',
    user: 'tourist',
    params: { ...lost, newCountryCode: 86, newPhoneNum: fresh.phoneNum, captcha: CAPTCHA },
  },
  AppealCheck: { title: '申诉审核', user: 'tourist' },

  Login: { title: '登录与注册', user: 'tourist', hostOnly: true },
  ForgetPassword: { title: '忘记密码', user: 'tourist', params: { isFromLogin: true } },
  ChangePhone: { title: '更换手机号', user: 'fan' },
  BindPhone: { title: '绑定手机号', user: 'tourist', hostOnly: true, params: { thirdInfo } },
  AccountUnusual: { title: '账号异常', user: 'fan', hostOnly: true },
  SelectSector: {
    title: '选择身份',
    user: 'tourist',
    hostOnly: true,
    params: {
      info: {
        countryCode: 86,
        phone: fresh.phoneNum,
        password: PASSWORD,
        token: `checked-${fresh.phoneNum}`,
      },
    },
  },

  Guide: { title: '新人引导', user: 'tourist', params: newcomer },
  GuideDetail: { title: '引导问答', user: 'tourist', params: newcomer },
  GuidePhoto: { title: '引导上传作品', user: 'fan' },
  GuideCounselling: { title: '引导咨询', user: 'fan' },
  AdditionalInfo: {
    title: '补充资料',
    user: 'tattooist',
    params: { step: 9, edit: true, user: { sector: 30, tattooStyle: '水墨#新传统' } },
  },
  AddInfo: {
    title: '完善资料',
    user: 'fan',
    hostOnly: true,
    params: { steps: JSON.stringify(['gender', 'nickname', 'province', 5, 6, 'avatar']) },
  },
  RecommendAttentionList: { title: '推荐关注', user: 'fan', hostOnly: true },
};
