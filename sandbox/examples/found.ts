/*
 * Covers the knowledge, news and web page screens, mostly as a fan. The web screens load pages
 * from the sandbox itself, so their addresses are put together from the origin.
 */
import type { foundRoutes } from '@/features/found/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const foundExamples: Examples<typeof foundRoutes> = {
  CommonList: { title: '纹身常识', user: 'fan' },
  CommonSenseList: { title: '纹身资讯', user: 'fan', params: { type: '2' } },
  CommonTypeList: { title: '常识分类', user: 'fan', params: { title: '纹身之前', _id: 'know-1' } },
  Fond: { title: '发现（爱好者）', user: 'fan', hostOnly: true },
  HeadlinesAll: { title: '纹身头条', user: 'fan', hostOnly: true },
  TattooistFound: { title: '发现（纹身师）', user: 'tattooist', hostOnly: true },
  WebBridge: { title: '官方文章', user: 'fan', params: { feedId: ids.articles.page } },
  WebView: {
    title: '网页',
    user: 'fan',
    params: (origin) => ({ uri: `${origin}/web/agreement/secretAgreement/` }),
  },
  WebViewArticleFeed: {
    title: '文章动态',
    user: 'fan',
    hostOnly: true,
    // The page's number 4 is written out in url, while feedId comes from the seed's ids. Neither
    // follows from the other, so a change of article has to touch both, and the title too.
    params: (origin) => ({
      url: `${origin}/web/article?_id=4`,
      title: '纹身到底有多疼？',
      feedId: ids.articles.asPost,
      imgUrl: `${origin}/cdn/sketch-koi-1_W_800X800`,
    }),
  },
};
