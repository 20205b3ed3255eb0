import type { workVoteRoutes } from '@/features/workVote/routes';
import { THIS_YEAR } from '../seed/contest/groups';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const { groups, entries, team } = ids.contest;

const entrant = (title: string, workVoteId: string) =>
  ({ title, user: 'tattooist', params: { workVoteId } }) as const;

const step = (title: string, index: number) =>
  ({
    title: `上传作品：${title}`,
    user: 'tattooist',
    params: { _id: entries.begun, title, index, type: 1, isUpload: index === 1 },
  }) as const;

export const workVoteExamples: Examples<typeof workVoteRoutes> = {
  ActivitiesGame: { title: '往期比赛', user: 'fan' },
  ChoiceTicket: { title: '选择门票', user: 'fan', hostOnly: true },
  Communication: { title: '大赛交流专区', user: 'fan' },
  ExhibitionActivities: { title: '展会活动', user: 'fan' },
  ExhibitionComments: { title: '活动评论', user: 'fan', params: { _id: ids.exhibitions.show } },
  ExhibitionDetail: { title: '活动详情', user: 'fan', params: { _id: ids.exhibitions.show } },
  LogisticsMessage: { ...entrant('奖杯物流', groups.ended), hostOnly: true },
  PastGame: { title: '往年比赛结果', user: 'fan', params: { year: THIS_YEAR - 1, judgesNum: 36 } },
  PreviousTrophy: { title: '往届奖杯', user: 'fan' },
  Rules: {
    title: '大赛评选规则',
    user: 'fan',
    params: (origin) => ({ uri: `${origin}/cdn/contest-rules_W_750X3102` }),
  },
  SearchResults: { title: '参赛作品搜索', user: 'fan', params: { keyWord: '002' } },
  ShareSave: { title: '参赛作品海报', user: 'fan', params: { _id: entries.awarded } },
  TicketOredrDetail: { title: '门票订单', user: 'fan', hostOnly: true },
  VoteList: { title: '大众投票', user: 'fan', params: { workVoteId: groups.voting } },
  WorksDetail: {
    title: '参赛作品详情',
    user: 'fan',
    params: { _id: entries.awarded, param: { popularity: 0 } },
  },
  WorkVoteComment: { title: '评委点评', user: 'owner', params: { _id: entries.awarded, title: '编号G001' } },
  WorkVoteDetail: entrant('比赛组别', groups.upload),
  WorkVoteHome: { title: '纹身大赛', user: 'tattooist' },
  WorkVoteHomeNew: { title: '纹身大赛（评委）', user: 'owner' },
  WorkVoteLook: { title: '参赛效果预览', user: 'tattooist', params: { _id: entries.awarded } },
  WorkVoteMark: { title: '评分系统', user: 'owner' },
  WorkVoteMarkDetail: {
    title: '给作品打分',
    user: 'owner',
    params: { _id: entries.unscored, finish: false },
  },
  WorkVoteMarkList: {
    title: '待打分作品',
    user: 'owner',
    params: { workVoteId: groups.scoring, title: '彩色小图组' },
  },
  WorkVoteMarkRank: {
    title: '待点评作品',
    user: 'owner',
    params: { workVoteId: groups.ended, title: '欧美传统组' },
  },
  WorkVoteMine: { title: '我的比赛', user: 'tattooist' },
  WorkVoteMySignUp: { ...entrant('我的大赛报名', groups.upload), hostOnly: true },
  WorkVoteMyTeam: { title: '积分详情', user: 'tattooist', params: { userId: ids.users.tattooist } },
  WorkVoteNotes: { title: '参赛记录', user: 'tattooist', params: { userId: ids.users.tattooist } },
  WorkVoteNoun: { title: '大赛评委', user: 'fan' },
  WorkVoteNounDetail: { title: '评委简介', user: 'fan', params: { userId: ids.users.master } },
  WorkVoteSearch: { title: '查找选手', user: 'fan', params: { keyword: '许' } },
  WorkVoteSignUp: { title: '大赛报名', user: 'fan', params: { workVoteId: groups.signUp } },
  WorkVoteSignUpSuccess: entrant('大赛报名成功', groups.upload),
  WorkVoteTeam: { title: '个人积分榜', user: 'tattooist' },
  WorkVoteTeamManager: {
    title: '战队管理',
    user: 'tattooist',
    hostOnly: true,
    params: { workVoteTeamId: team },
  },
  WorkVoteUpload: step('模特照片', 1),
  WorkVoteUploadEnd: step('纹身成品', 3),
  WorkVoteUploadNext: step('纹身过程花絮', 2),
};
