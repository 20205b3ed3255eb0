import { Sector } from '@/app/roles';
import { UNCHOSEN } from '../profile/answers';
import { isFilled, type GuideInfo } from './guideInfo';

/** A page is named after the answer that it asks for; `shenfen` asks for the identity. */
export type PageType = 'shenfen' | Exclude<keyof GuideInfo, 'sector' | 'isThird'>;

/** Pages are numbered from 1. */
export const IDENTITY_PAGE = 1;

const QUESTIONNAIRE: PageType[] = ['wen1', 'wen2', 'wen3', 'wen4', 'duo1', 'duo2', 'huode'];

const PAGES: Record<number, PageType[]> = {
  [Sector.fan]: ['shenfen', ...QUESTIONNAIRE, 'xingbie', 'nicheng', 'touxiang', 'chengshi'],
  [Sector.tattooist]: ['shenfen', 'xingbie', 'nicheng', 'chengshi', 'weixin', 'touxiang'],
};

const OPTIONAL: Record<number, PageType[]> = {
  [Sector.fan]: ['duo2', 'huode', 'touxiang', 'chengshi'],
  [Sector.tattooist]: ['touxiang'],
};

export const pagesOf = (sector: number): PageType[] => PAGES[sector] ?? ['shenfen'];

export const pageAt = (sector: number, index: number) => pagesOf(sector)[index - 1] ?? 'shenfen';

export const indexOfPage = (sector: number, page: PageType) => pagesOf(sector).indexOf(page) + 1;

export const isCanSkip = (sector: number, page: PageType) => OPTIONAL[sector]?.includes(page) ?? false;

export const isQuestionnaire = (page: PageType) => QUESTIONNAIRE.includes(page);

/** The pages that an outside account has answered already. */
export function passedPages({ isThird, nicheng, touxiang }: GuideInfo): PageType[] {
  if (!isThird) return [];
  return [...(nicheng ? ['nicheng' as const] : []), ...(touxiang ? ['touxiang' as const] : [])];
}

/** The nearest page after (1) or before (-1) `index` that is not passed over; nothing beyond the ends. */
export function neighbourIndex(sector: number, index: number, direction: 1 | -1, passed: PageType[]) {
  const pages = pagesOf(sector);
  let next = index + direction;
  while (passed.some((page) => page === pages[next - 1])) next += direction;
  return pages[next - 1] && next;
}

function latestFanPage(info: GuideInfo): PageType {
  if (info.xingbie !== UNCHOSEN) return info.nicheng && !info.isThird ? 'nicheng' : 'xingbie';
  if (info.huode.length > 0) return 'huode';
  if (isFilled(info.duo2)) return 'duo2';
  if (isFilled(info.duo1)) return 'duo1';
  return (['wen4', 'wen3', 'wen2'] as const).find((question) => info[question] !== '') ?? 'wen1';
}

function latestTattooistPage(info: GuideInfo): PageType {
  if (info.touxiang && !info.isThird) return 'touxiang';
  if (info.weixin) return 'weixin';
  if (isFilled(info.chengshi)) return 'chengshi';
  return info.nicheng && !info.isThird ? 'nicheng' : 'xingbie';
}

/** The page of the latest answer. What an outside account filled in does not count as reached. */
export function resumeIndex(info: GuideInfo): number {
  if (info.sector === UNCHOSEN) return IDENTITY_PAGE;
  const page = info.sector === Sector.fan ? latestFanPage(info) : latestTattooistPage(info);
  return indexOfPage(info.sector, page);
}
