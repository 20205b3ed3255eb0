/*
 * Ties the ranking feature into the app: it adds the parameters of its routes and its event to the
 * app-wide types, and gives the table that leads from a route name to a screen. The type additions
 * vanish at run time; only the table is left. A route needs both its entry in `RouteParams` and
 * its entry in `rankingRoutes`, under the same name.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import type { RegionCode } from '@/app/records/common';
import { GirlTattooApplyScreen } from './apply/GirlTattooApplyScreen';
import { StoreRankScreen, TattooArtistsRankScreen } from './city/cityRankings';
import { CraftExplainScreen } from './explain/CraftExplainScreen';
import { RankExplainScreen } from './explain/RankExplainScreen';
import { RankingHubScreen } from './hub/RankingHubScreen';
import { TattooCityScreen } from './recommend/TattooCityScreen';
import { CraftRankingScreen } from './special/CraftRankingScreen';
import { GirlTattooArtistScreen } from './special/GirlTattooArtistScreen';
import { LiteraryStarScreen, MagnateScreen } from './stars/starLists';
import { WinningEntriesScreen } from './stars/WinningEntriesScreen';
import { StyleRankingScreen } from './style/StyleRankingScreen';
import { StyleSelectScreen } from './style/StyleSelectScreen';

/**
 * Merges with the interface declared in that module, so the path must stay the same as the one
 * used there. `undefined` marks a route that takes no parameters.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    CraftExplain: undefined;
    CraftRanking: undefined;
    GirlTattooApply: undefined;
    GirlTattooArtist: undefined;
    LiteraryStar: undefined;
    Magnate: undefined;
    RankExplainNew: undefined;
    StoreRank: undefined;
    /** `title` is the style's name. */
    StyleRanking: { title?: string };
    StyleSelect: undefined;
    TattooArtistsRank: undefined;
    /**
     * All fields are optional, so the page can be opened with a `city` alone or with nothing.
     */
    TattooCity: { image?: string; cityName?: string; cityPinyin?: string; city?: RegionCode };
    TattooRankListTabs: undefined;
    /** `list` holds the pictures' addresses. */
    WinningEntries: { list?: string[] };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The user has applied to the list of female tattooists. */
    femaleTattooApplied: void;
  }
}

/**
 * Each entry is a function, so a screen class is read when the entry is called and not while the
 * modules load. `satisfies` checks the table yet keeps its exact keys.
 */
export const rankingRoutes = {
  CraftExplain: () => CraftExplainScreen,
  CraftRanking: () => CraftRankingScreen,
  GirlTattooApply: () => GirlTattooApplyScreen,
  GirlTattooArtist: () => GirlTattooArtistScreen,
  LiteraryStar: () => LiteraryStarScreen,
  Magnate: () => MagnateScreen,
  RankExplainNew: () => RankExplainScreen,
  StoreRank: () => StoreRankScreen,
  StyleRanking: () => StyleRankingScreen,
  StyleSelect: () => StyleSelectScreen,
  TattooArtistsRank: () => TattooArtistsRankScreen,
  TattooCity: () => TattooCityScreen,
  TattooRankListTabs: () => RankingHubScreen,
  WinningEntries: () => WinningEntriesScreen,
} satisfies RouteTable;
