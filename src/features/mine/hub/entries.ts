/*
 * Holds the page's menu entries as plain data: title, icon, tint, the usage events to report,
 * whether a phone number is needed, and the press that opens the target. `looks` carries
 * appearances alone, to be completed with an `open` where the record is known, while `entries` can
 * be drawn as they are. A section that needs a mark spreads an entry into a new object, which
 * leaves the shared one untouched. The table is checked with `satisfies`, which tests its entries
 * against `MineEntry` but keeps the exact keys, so a mistyped entry name fails to compile.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock from 'lucide-react-native/icons/clock-3';
import Flame from 'lucide-react-native/icons/flame';
import Headset from 'lucide-react-native/icons/headset';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Images from 'lucide-react-native/icons/images';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MegaphoneOff from 'lucide-react-native/icons/megaphone-off';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import MessageCircleQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Settings from 'lucide-react-native/icons/settings';
import ShieldPlus from 'lucide-react-native/icons/shield-plus';
import ShieldUser from 'lucide-react-native/icons/shield-user';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import Timer from 'lucide-react-native/icons/timer';
import { NativeDialog } from '@/app/host/NativeDialog';
import { navigation } from '@/app/navigation/navigation';
import { metals } from '@/assets/colors';
import { colors } from '@/components/styles';
import type { Icon } from '@/components/widgets/IconButton';
import { openConversations, openPopularity, openServiceChat, openSystemSettings } from '@/app/host/hostPages';
import type { MineEntry } from './cells';

const { accent, blue, green, pink, red, slate } = colors;

/**
 * Slate is the fallback tint. The tattooist's group below names no colours and gets its uniform
 * look from this default.
 */
const look = (title: string, icon: Icon, tint: string = slate) => ({ title, icon, tint });

/**
 * These four openers are shared by a fan's entry and a tattooist's entry, which differ in title,
 * tint or usage events. Changing a target here moves both.
 */
const openOrders = () => navigation.push('MarketOrder');
/**
 * Both entries that use this report two events, one for the role and one in common: a press on
 * 我的咨询 counts mine_publish_fan and then mine_publish.
 */
const openPosts = () => navigation.push('MyFeeds');
const openPictureSets = () => navigation.push('PicturesList');
const openVisits = () => navigation.push('VisitList');

/** Entries whose target depends on the page's record. */
export const looks = {
  works: look('作品集', LayoutGrid, accent),
  shop: look('店铺管理', Store, pink),
  approval: look('认证管理', BadgeCheck, green),
  income: look('订单管理', ReceiptText),
  adFree: look('免广告卡', MegaphoneOff, pink),
};

/** Entries that always lead to the same place. */
export const entries = {
  collections: {
    ...look('我的收藏', Star, metals.gold.main),
    usage: ['mine_collect'],
    // Wrapped in a function so that the push waits for the press; a direct call would navigate
    // while the module loads.
    open: () => navigation.push('MyCollections'),
  },
  messages: {
    ...look('消息中心', MessageCircleMore, blue),
    usage: ['mine_message'],
    open: openConversations,
  },
  service: { ...look('在线客服', Headset, blue), open: openServiceChat },
  settings: { ...look('系统设置', Settings), usage: ['mine_setting'], open: openSystemSettings },

  // A fan's.
  likes: { ...look('我的互动', HeartHandshake, pink), open: () => navigation.push('LikedTab') },
  consultations: {
    ...look('我的咨询', MessageCircleQuestion, green),
    usage: ['mine_publish_fan', 'mine_publish'],
    open: openPosts,
  },
  fanPictureSets: { ...look('我的图集', Images, accent), usage: ['mine_picture_fan'], open: openPictureSets },
  fanOrders: {
    ...look('我的订单', ReceiptText, blue),
    needsPhone: true,
    usage: ['mine_income'],
    open: openOrders,
  },
  coupons: {
    ...look('我的优惠券', TicketPercent, red),
    needsPhone: true,
    // Because of `needsPhone`, this runs only for a user with a bound phone. Without one the press
    // leads to the binding screen instead.
    open: () => navigation.push('MyCoupons'),
  },
  fanVisits: { ...look('最近浏览', Clock, green), usage: ['mine_visit_fan'], open: openVisits },

  // A tattooist's.
  purchases: {
    ...look('购物记录', ShoppingBag),
    needsPhone: true,
    usage: ['mine_market_order_tattoo'],
    open: openOrders,
  },
  pictureSets: { ...look('我的图集', Images), usage: ['mine_picture_tattoo'], open: openPictureSets },
  popularity: { ...look('我的人气', Flame), usage: ['mine_personal_popularity'], open: openPopularity },
  posts: { ...look('我发布的', SquarePen), usage: ['mine_publish_tattoo', 'mine_publish'], open: openPosts },
  visits: { ...look('浏览记录', Clock), usage: ['mine_visit_tattoo'], open: openVisits },
  timer: { ...look('纹身计时器', Timer), usage: ['mine_clock'], open: () => navigation.push('jishiqi') },
  exam: { ...look('卫生考试', ShieldPlus), open: () => navigation.push('healthExamination') },
  calendar: {
    ...look('纹身日历', CalendarDays),
    usage: ['mine_calendar'],
    open: () => navigation.push('CalendarHome'),
  },
  removeAds: { ...look('去除广告', MegaphoneOff), open: () => NativeDialog.showAdNameApprove() },
  moderation: { ...look('管理操作', ShieldUser), open: () => navigation.push('ManageList') },
} satisfies Record<string, MineEntry>;
