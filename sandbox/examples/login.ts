import type { loginRoutes } from '@/features/login/routes';
import { CAPTCHA, PASSWORD, personas } from '../seed/personas';
import type { Examples } from './example';

const known = { countryCode: 86, phoneNum: personas.fan.phone };
const fresh = { countryCode: 86, phoneNum: '13900005678' };
const lost = { oldCountryCode: 86, oldPhoneNum: known.phoneNum };
const newcomer = { isThird: false, info: { ...fresh, captcha: CAPTCHA } };
const thirdInfo = { type: 1, uid: 'weixin-new', openId: 'weixin-new', nickname: '小满', gender: '0' };

export const loginExamples: Examples<typeof loginRoutes> = {
  Cover: { user: 'tourist' },
  PhoneCountryCodeList: { user: 'tourist', params: { countryCode: 86 } },
  LoginPhoneInput: { user: 'tourist' },
  LoginPasswordInput: { user: 'tourist', params: known },
  LoginCaptchaInput: { user: 'tourist', params: known },
  RegisterCaptchaInput: { user: 'tourist', params: fresh },
  ThirdPhoneInput: { user: 'tourist', params: { thirdInfo } },
  ThirdCaptchaInput: { user: 'tourist', params: { ...known, thirdInfo } },
  BindPhoneInput: { user: 'fan', params: { type: '1' } },

  FindPassword: { user: 'tourist', params: known },
  ForgetPasswordCaptchaInput: { user: 'tourist', params: { ...known, backTime: 1 } },
  UpdatePasswordCaptchaInput: { user: 'fan', params: known },
  SetPassword: { user: 'tourist', params: { ...known, captcha: CAPTCHA, backTime: 2 } },

  OldPhoneCaptchaInput: { user: 'fan', params: known },
  NewPhoneInput: { user: 'fan', params: { ...known, captcha: CAPTCHA, backTime: 1 } },
  NewPhoneCaptchaInput: { user: 'fan', params: { ...fresh, backTime: 2 } },

  AppealEnter: { user: 'tourist', params: known },
  AppealPhone: { user: 'tourist', params: known },
  AppealNewPhoneInput: { user: 'tourist', params: known },
  AppealCaptchaInput: { user: 'tourist', params: { ...lost, ...fresh } },
  AppealUserInfoInput: {
    user: 'tourist',
    params: { ...lost, newCountryCode: 86, newPhoneNum: fresh.phoneNum, captcha: CAPTCHA },
  },
  AppealCheck: { user: 'tourist' },

  Login: { user: 'tourist' },
  ForgetPassword: { user: 'tourist', params: { isFromLogin: true } },
  ChangePhone: { user: 'fan' },
  BindPhone: { user: 'tourist', params: { thirdInfo } },
  AccountUnusual: { user: 'fan' },
  SelectSector: {
    user: 'tourist',
    params: {
      info: {
        countryCode: 86,
        phone: fresh.phoneNum,
        password: PASSWORD,
        token: `checked-${fresh.phoneNum}`,
      },
    },
  },

  Guide: { user: 'tourist', params: newcomer },
  GuideDetail: { user: 'tourist', params: newcomer },
  GuidePhoto: { user: 'fan' },
  GuideCounselling: { user: 'fan' },
  AdditionalInfo: {
    user: 'tattooist',
    params: { step: 9, edit: true, user: { sector: 30, tattooStyle: '水墨#新传统' } },
  },
  AddInfo: {
    user: 'fan',
    params: { steps: JSON.stringify(['gender', 'nickname', 'province', 5, 6, 'avatar']) },
  },
  RecommendAttentionList: { user: 'fan' },
};
