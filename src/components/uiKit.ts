export { EventBus } from '@/app/eventBus';

export { Body } from './layout/Body';
export { Grid } from './layout/Grid';
/** @public */
export { ImageRoot } from './layout/ImageRoot';
export { /** @public */ HRoot, Root } from './layout/Root';

export { Feeds2Screen } from './screens/Feeds2Screen';
export { FeedsScreen, FeedsWithAddBtnScreen } from './screens/FeedsScreen';
export {
  BigPictureListScreen,
  ImageBackgroundScreen,
  /** @public */
  InitImageBackgroundScreen,
} from './screens/imageBackgroundScreens';
export { InitScreen } from './screens/InitScreen';
export { ListScreen } from './screens/ListScreen';
export { ListScreenStickyHeader } from './screens/ListScreenStickyHeader';
export { ListWaterFallScreen } from './screens/ListWaterFallScreen';
export { MListScreen } from './screens/MListScreen';
export type { Row, ScrollEvent } from './screens/PagedScreen';
export { Screen, WhiteScreen } from './screens/Screen';
export { SectionListScreen } from './screens/SectionListScreen';
export { TabsScreen } from './screens/TabsScreen';
export { WhiteTabsScreen } from './screens/WhiteTabsScreen';

export { Arrow } from './widgets/Arrow';
export { ArrowLink } from './widgets/ArrowLink';
export { AddAvatar, Avatar } from './widgets/Avatar';
export { Chip } from './widgets/Chip';
export { Divider } from './widgets/Divider';
export { EmptyState, NoResults } from './widgets/EmptyState';
export { Horizontal } from './widgets/Horizontal';
export { IconButton } from './widgets/IconButton';
export { Input } from './widgets/Input';
export { CountBadge, RedDot, RedTag } from './widgets/marks';
export { MoneyInput } from './widgets/MoneyInput';
export { MutiRowText } from './widgets/MutiRowText';
export { NameLines } from './widgets/NameLines';
export { NetImage } from './widgets/NetImage';
export { P } from './widgets/P';
export { PillButton } from './widgets/PillButton';
export { SectionHeading } from './widgets/SectionHeading';
export { Strip } from './widgets/Strip';
export { Switch } from './widgets/Switch';
export { TattooIdentify } from './widgets/TattooIdentify';
export { Text } from './widgets/Text';
export { TextButton } from './widgets/TextButton';
export { TickedAvatar } from './widgets/TickedAvatar';
export { Touchable } from './widgets/Touchable';
/** @public */
export { Vertical } from './widgets/Vertical';

export { BlackCommonNavBar } from './bars/BlackCommonNavBar';
export { CommonNavBar } from './bars/CommonNavBar';
export { CommonWithoutBottomLineNavBar } from './bars/CommonWithoutBottomLineNavBar';
/** @public */
export { ConfirmNavBar } from './bars/ConfirmNavBar';
export { FooterAction, FooterBar } from './bars/FooterBar';
export { FooterButton } from './bars/FooterButton';
export { NavBar } from './bars/NavBar';
export { NavBarWithoutBottomLine } from './bars/NavBarWithoutBottomLine';
export { NewSearchBar } from './bars/NewSearchBar';
/** @public */
export { RightImageNavBar } from './bars/RightImageNavBar';
/** @public */
export { SearchBar, SearchBarBgBlack, SearchBarBgBlack2, SearchBarBgWhite } from './bars/SearchBar';
/** @public */
export { TabsNavBar } from './bars/TabsNavBar';

export { KeFuDialog } from './contact/KeFuDialog';
export { KeFuWxDialog } from './contact/KeFuWxDialog';

export { CommonDialog } from './dialogs/CommonDialog';
export { Dialog, LogoutDialog, OrangeDialog } from './dialogs/Dialog';
/** @public */
export { ImageViewer } from './dialogs/ImageViewer';
export { Loading } from './dialogs/Loading';
/** @public */
export { Toast } from './dialogs/Toast';

/** @public */
export { Article } from './cards/Article';
/** @public */
export { BigGridCard } from './cards/BigGridCard';
/** @public */
export { CompanyCard } from './cards/CompanyCard';
export { FeedUserHeader } from './cards/FeedUserHeader';
/** @public */
export { TattooerCard } from './cards/TattooerCard';

export { ChatInputBar } from './inputs/ChatInputBar';
export { CommentBar } from './inputs/CommentBar';
export { ParagraphInput } from './inputs/ParagraphInput';
