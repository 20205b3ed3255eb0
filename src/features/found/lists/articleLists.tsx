/*
 * Defines the article lists as subclasses of `ListScreen`, each supplying its request, its row and
 * its header. `NewsList` and `KnowCategoryList` render no header, which lets them serve as tabs,
 * and two of the screens extend them to add one. The base class asks for data through
 * `getDataByApi`, where `index` is the offset of the next page.
 */
import type { ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import { CommonWithoutBottomLineNavBar, ListScreen, type Row } from '@/components/uiKit';
import {
  getInformationFeedList,
  getTattooKnowCategory,
  getTattooKnowCategoryList,
  getTattooKnowledgeFeedList,
} from '../api';
import { ArticleKind, type ArticleSummary, type TattooKnowCategory } from '../types';
import { ArticleRow } from './ArticleRow';
import { KnowCategorySection } from './KnowCategorySection';
import { KnowCategoryArticleRow } from './TitleRow';

/** The news, without a header. */
export class NewsList<Route extends RouteName = never> extends ListScreen<Route, ArticleSummary> {
  /**
   * The declared `ReactNode` is needed: inferred from the body, the type would be `null`, and a
   * subclass could not return a header.
   */
  override renderHeader(): ReactNode {
    return null;
  }

  override getDataByApi(_isMore: boolean, index: number) {
    return getInformationFeedList({ index });
  }

  override renderItem = ({ item }: Row<ArticleSummary>) => <ArticleRow item={item} />;
}

/** The categories of knowledge, without a header. */
export class KnowCategoryList<Route extends RouteName = never> extends ListScreen<Route, TattooKnowCategory> {
  override renderHeader(): ReactNode {
    return null;
  }

  override getDataByApi() {
    return getTattooKnowCategory();
  }

  /** The request takes no offset: whatever the server says, a further page would be the same again. */
  override getHasMore() {
    return false;
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item, index }: Row<TattooKnowCategory>) => (
    <KnowCategorySection item={item} index={index} />
  );
}

/** All articles of one kind. */
export class CommonSenseListScreen extends NewsList<'CommonSenseList'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.isKnowledge ? '纹身常识' : '纹身资讯'} />;
  }

  override getDataByApi(isMore: boolean, index: number) {
    // Only the request and the title depend on the kind; the rows are inherited, so both kinds are
    // drawn as the same cards.
    return this.isKnowledge ? getTattooKnowledgeFeedList({ index }) : super.getDataByApi(isMore, index);
  }

  /**
   * The route may carry the type as a number or as text, so 1 and '1' must compare alike. Any
   * other value falls through to the news.
   */
  private get isKnowledge() {
    return String(this.navigationParams.type) === ArticleKind.knowledge;
  }
}

export class CommonListScreen extends KnowCategoryList<'CommonList'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="纹身常识" />;
  }
}

/** All articles of one category. */
export class CommonTypeListScreen extends ListScreen<'CommonTypeList', ArticleSummary> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title={this.navigationParams.title} />;
  }

  override getDataByApi(isMore: boolean, index: number) {
    // The first request goes out without `index`; later ones add it, for example 20 after a full
    // first page of 20.
    return getTattooKnowCategoryList({ categoryId: this.navigationParams._id, ...(isMore && { index }) });
  }

  /**
   * `index` lets the row leave out the line above the first article.
   */
  override renderItem = ({ item, index }: Row<ArticleSummary>) => (
    <KnowCategoryArticleRow item={item} index={index} />
  );
}
