import type { RouteTable } from '@/app/navigation/routeTable';
import { SalesSelectListScreen } from './choose/SalesSelectListScreen';
import { SalesTattooFilterScreen } from './choose/SalesTattooFilterScreen';
import { SalesDetailScreen } from './detail/SalesDetailScreen';
import { SalesListPageScreen } from './home/SalesListPageScreen';
import { SalesChoiceTabListScreen } from './lists/SalesChoiceTabListScreen';
import { SalesTattooListScreen } from './lists/SalesTattooListScreen';
import { MySaleTattooListScreen } from './mine/MySaleTattooListScreen';
import { OrderSpecialTattooCommentScreen } from './orders/OrderSpecialTattooCommentScreen';
import { SpecialTattooOrderDetailScreen } from './orders/SpecialTattooOrderDetailScreen';
import { SalesGrouponTattooCreateScreen } from './publish/SalesGrouponTattooCreateScreen';
import { SalesOnceTattooCreateScreen } from './publish/SalesOnceTattooCreateScreen';
import { SalesSecondKillTattooCreateScreen } from './publish/SalesSecondKillTattooCreateScreen';

/** With an offer's id, the form edits it. */
type FormParams = { _id?: string } | undefined;

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    MySaleTattooList: undefined;
    /** `_id` is the offer's, not the order's. */
    OrderSpecialTattooComment: { _id: string; source?: 'feedback' };
    SalesChoiceTabList: { specialType: string };
    /** Two of the forms send `needBackTwo`; the page does not read it. */
    SalesDetail: { _id: string; needBackTwo?: boolean };
    SalesGrouponTattooCreate: FormParams;
    SalesListPage: undefined;
    SalesOnceTattooCreate: FormParams;
    SalesSecondKillTattooCreate: FormParams;
    SalesSelectList: undefined;
    SalesTattooFilter: undefined;
    /** Without a kind it lists all three. */
    SalesTattooList: { specialType?: number | string } | undefined;
    SpecialTattooOrderDetail: { _id: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** An offer was published or edited. */
    changeSpecialTattoo: void;
    /** An offer was deleted, put on the shelf or taken off it. */
    changeSpecialTattooList: void;
    /** An order was confirmed, refunded or reviewed. */
    specialTattooCommentSubmitSuccess: void;
  }
}

export const salesRoutes = {
  MySaleTattooList: () => MySaleTattooListScreen,
  OrderSpecialTattooComment: () => OrderSpecialTattooCommentScreen,
  SalesChoiceTabList: () => SalesChoiceTabListScreen,
  SalesDetail: () => SalesDetailScreen,
  SalesGrouponTattooCreate: () => SalesGrouponTattooCreateScreen,
  SalesListPage: () => SalesListPageScreen,
  SalesOnceTattooCreate: () => SalesOnceTattooCreateScreen,
  SalesSecondKillTattooCreate: () => SalesSecondKillTattooCreateScreen,
  SalesSelectList: () => SalesSelectListScreen,
  SalesTattooFilter: () => SalesTattooFilterScreen,
  SalesTattooList: () => SalesTattooListScreen,
  SpecialTattooOrderDetail: () => SpecialTattooOrderDetailScreen,
} satisfies RouteTable;
