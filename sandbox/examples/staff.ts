import type { staffRoutes } from '@/features/staff/routes';
import { ids } from '../seed/ids';
import { art } from '../seed/pictures';
import { SEEDED_REMOVAL } from '../seed/staffRecords';
import type { Examples } from './example';

export const staffExamples: Examples<typeof staffRoutes> = {
  Delete: {
    title: '删帖',
    user: 'staff',
    params: (origin) => ({
      removeType: 1,
      id: ids.feeds.onePicture,
      content: '今天刚完成的小臂锦鲤，喜欢的朋友加我微信，下周还有两个档期，到店立减两百。',
      image: `${origin}/cdn/${art('koi', 2, 'square')}`,
    }),
  },
  DeleteReason: { title: '删帖原因', user: 'tattooist', params: { id: SEEDED_REMOVAL } },
  Maintenance: { title: '我的维护', user: 'staff', params: { type: '1' } },
  // Only the tattooists' mine page has the tile. The administrator gets there by 系统设置, 我的身份.
  ManageList: { title: '管理操作', user: 'staff' },
  RemarkDetail: { title: '备注详情', user: 'staff', params: { userId: ids.users.master, type: '1' } },
  ThousandNotice: { title: '千人计划通知', user: 'staff', hostOnly: true, params: { type: '1' } },
  ThousandUserList: { title: '千人计划用户', user: 'staff', params: { type: '1' } },
};
