import type { ReactNode } from 'react';
import { EventBus } from '@/app/eventBus';
import { getRecordListAPI } from '@/features/feed/api';
import type { RecordItems } from '@/features/feed/types';
import {
  ArticleRecords,
  FeedRecords,
  PictureSetRecords,
  TattooerRecords,
  type ClearedEvent,
} from './recordLists';

/** One sub-tab: a kind of record that the server keeps, and can clear. */
export interface VisitKind {
  title: string;
  type: keyof RecordItems;
  scene: ReactNode;
  /** Makes this kind's list, and no other, load again. */
  announceCleared: () => void;
}

/** What the user did, which is also the position of its top tab. */
const From = { browse: 0, comment: 1, like: 2 } as const;

const source = <Type extends keyof RecordItems>(type: Type) => ({
  load: (index: number) => getRecordListAPI(index, type),
  empty: 'search' as const,
});

/** A kind without its scene, and the properties of the list that is its scene. */
function kindAndList<Type extends keyof RecordItems>(
  title: string,
  event: ClearedEvent,
  type: Type,
  from: number,
) {
  const heading = (count: number) => `我${from === From.like ? '赞' : '评论'}过的${title}（${count}）`;
  return {
    kind: { title, type, announceCleared: () => EventBus.fire(event, from) },
    list: { ...source(type), heading: from === From.browse ? undefined : heading, reloadOn: { event, from } },
  };
}

function feeds(type: 2 | 4 | 6, from: number): VisitKind {
  const { kind, list } = kindAndList('动态', 'VisitCircleRefresh', type, from);
  return { ...kind, scene: <FeedRecords {...list} /> };
}

function pictureSets(type: 3 | 7, from: number): VisitKind {
  const { kind, list } = kindAndList('图集', 'VisitPicturesRefresh', type, from);
  return { ...kind, scene: <PictureSetRecords {...list} /> };
}

function articles(type: 5 | 8, from: number): VisitKind {
  const { kind, list } = kindAndList('文章', 'VisitArticleRefresh', type, from);
  return { ...kind, scene: <ArticleRecords {...list} /> };
}

const tattooers: VisitKind = {
  title: '纹身师',
  type: 1,
  scene: <TattooerRecords {...source(1)} reloadOn={{ event: 'VisitTattooerRefresh' }} />,
  announceCleared: () => EventBus.fire('VisitTattooerRefresh'),
};

export const VISIT_TABS = [
  { title: '浏览', kinds: [feeds(2, From.browse), pictureSets(3, From.browse), tattooers] },
  { title: '评论', kinds: [feeds(4, From.comment), articles(5, From.comment)] },
  { title: '点赞', kinds: [feeds(6, From.like), pictureSets(7, From.like), articles(8, From.like)] },
];
