/*
 * Variants of the result tabs that keep their title when nothing is found, and so show the base
 * list's own empty view instead of `NoResults`. Three of them also draw a line above the title.
 */
import {
  SearchCompanyTab,
  SearchInformationTab,
  SearchRelatedFeedTab,
  SearchTattooerTab,
} from './resultTabs';

export class SearchMoreInformationList extends SearchInformationTab {
  protected override readonly keepsTitle = true;
  protected override readonly lineAboveTitle = true;
}

export class SearchMoreTattooerList extends SearchTattooerTab {
  protected override readonly keepsTitle = true;
}

export class SearchMoreCompanyList extends SearchCompanyTab {
  /**
   * Possible only because the parent declares its title as a plain string.
   */
  protected override readonly title = '纹身店';
  protected override readonly keepsTitle = true;
  protected override readonly lineAboveTitle = true;
}

export class SearchMoreRelatedFeedList extends SearchRelatedFeedTab {
  protected override readonly keepsTitle = true;
  protected override readonly lineAboveTitle = true;
}
