/*
 * Adds the contest's service button to a list screen, and end padding to match.
 */
import type { ReactNode } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import { ListScreen } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE } from './ContestService';

/**
 * Comes to 95 - 40 = 55.
 */
const CLEAR_OF_BUTTON = { contentContainerStyle: { paddingBottom: SERVICE_CLEARANCE - 40 } };

/** A list under the customer-service button. */
export abstract class ContestListScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
> extends ListScreen<Route, Item, State> {
  /**
   * A subclass that overrides this must include these props or lose the padding.
   */
  override getListProps() {
    return CLEAR_OF_BUTTON;
  }

  override renderFloatViews(): ReactNode {
    return <ContestService />;
  }
}
