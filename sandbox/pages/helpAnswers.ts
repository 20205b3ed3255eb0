/*
 * Holds the help centre's answers, all built to one pattern: a lead, the steps, and a closing
 * section that points to customer service.
 */
import type { Page, Section } from './layout';

const answer = (title: string, lead: string, steps: string[]): Page => {
  const more: Section = ['仍未解决？', '返回帮助中心联系客服，并附上相关页面的截图。'];
  return { title, byline: 'Quorlin 帮助中心', lead, sections: [['操作步骤', steps], more] };
};

/**
 * The order is part of the addresses: ids count from zero here, so `/help/2` opens the third
 * answer.
 */
export const helpAnswers: readonly [Page, ...Page[]] = [
  answer('如何注销账号？', '注销后，作品、收藏和关注都无法恢复。', [
    '进入“我的”，打开设置。',
    '选择“注销账号”，阅读说明后提交申请。',
  ]),
  answer('如何完成实名认证？', '认证通过后，头像旁会出现认证标识。', [
    '进入“我的”，打开认证中心。',
    '填写姓名和证件号码，上传清晰的证件照片。',
    '等待审核结果的通知。',
  ]),
  answer('如何发布作品？', '纹身师发布的作品会展示在个人主页和图库中。', [
    '在个人主页点击发布。',
    '选择照片，填写标题。',
    '选好风格和元素标签后提交。',
  ]),
  answer('如何更换绑定的手机号？', '更换后，请使用新的手机号登录。', [
    '进入“我的”，打开设置中的手机号。',
    '验证身份后，输入新号码和验证码。',
  ]),
];
