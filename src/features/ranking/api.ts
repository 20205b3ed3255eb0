import { getRecommendTattooersAPI, type ShopRankRecord } from '@/app/api/rankings';
import { appHttp } from '@/app/http/clients';
import { requestListedPage, requestPage } from '@/app/http/paging';
import type { Company } from '@/app/records/company';
import type {
  CityRankItem,
  CityRankQuery,
  CraftRankItem,
  FemaleApplication,
  FemaleTattooItem,
  RankItem,
  RankListQuery,
  RegionFilter,
  SpecialListQuery,
  TabSwitches,
  TattooStyleItem,
} from './types';

export const getRankList = (query: RankListQuery) =>
  requestListedPage<RankItem | ShopRankRecord>('/new/newRanking/getRankList', query);

export const getTattooistsRanking = (query: CityRankQuery) =>
  requestPage<CityRankItem[]>('/new/newRanking/tattooistsRanking', query);

export const getcompanyRanking = (query: CityRankQuery) =>
  requestPage<Company[]>('/new/newRanking/companyRanking', query);

/** Both city rankings ask with `type` "2". */
export const getIsShowPopularityActive = (region: RegionFilter) =>
  appHttp.get<TabSwitches>('/new/newRanking/isShowPopularityActive', { params: { ...region, type: '2' } });

export const getSuperstars = (query: { recommendType: string; index: number }) =>
  getRecommendTattooersAPI(query.recommendType, query.index);

/** Open to everybody, despite its path. */
export const getTattooStyle = (query?: { name: string }) =>
  requestPage<TattooStyleItem[]>('/new/admin/tattooStyle/getTattooStyle', query);

export const getFemaleTattooList = (query: SpecialListQuery) =>
  requestListedPage<FemaleTattooItem | CraftRankItem>('/new/tattooersList/femaleTattooList', query);

/** Answers 1 when the user may apply. */
export const getInFemaleTattoo = () => appHttp.get<number>('/new/tattooersList/inFemaleTattoo');

export const getApplyForFemaleTattoo = (data: FemaleApplication) =>
  appHttp.post('/new/femaleTattoo/applyForFemaleTattoo', { data });

/** @public */
export const getCompanyApplication = () =>
  appHttp.get<{ status?: number }>('/V3.0.0/CompanyApplication/info');
