/*
 * Shows the job and second-hand screens from both sides: an owner who hires and a tattooist who
 * looks for work or sells. The detail screens point at seeded records.
 */
import type { jobRoutes } from '@/features/job/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

/**
 * Covers both forms of a chosen region: a single city with its code and name, and a province,
 * which has its own code and name and the number 0 as cityCode. It is JSON text because
 * SelectCities takes the list as one string.
 */
const cityList = JSON.stringify([
  { cityCode: '330100', cityName: '杭州市' },
  { provinceCode: '510000', provinceName: '四川省', cityCode: 0 },
]);

export const jobExamples: Examples<typeof jobRoutes> = {
  JobDetail: { title: '职位详情', user: 'tattooist', params: { _id: ids.employments.recruitment } },
  Jobs: { title: '全国求职', user: 'owner' },
  JobsWrapper: { title: '求职招聘', user: 'tattooist' },
  MyJobs: { title: '我的求职招聘', user: 'owner' },
  OpenRecruit: { title: '招聘服务', user: 'owner', params: { backTime: 1 } },
  PublishJob: { title: '发布求职', user: 'tattooist' },
  PublishRecruit: { title: '发布招聘', user: 'owner' },
  PublishSecondHand: { title: '发布闲置', user: 'tattooist' },
  Recruits: { title: '全国招聘', user: 'tattooist' },
  SameCityJobs: { title: '同城求职', user: 'owner' },
  SameCityRecruits: { title: '同城招聘', user: 'fan' },
  SameCitySecondHand: { title: '同城二手交易', user: 'tattooist' },
  secondHand: { title: '二手交易', user: 'tattooist' },
  SecondHandDetails: { title: '物品详情', user: 'tattooist', params: { _id: ids.feeds.secondHand } },
  SelectCities: { title: '选择意向地区', user: 'tattooist', params: { cityList } },
  SelectPublishJob: { title: '选择发布需求', user: 'owner' },
};
