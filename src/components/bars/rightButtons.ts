/*
 * Turns the flat properties of a navigation bar into an ordered list of buttons to draw.
 * `rightButtons` first builds a table with a row for each possible button, then drops the rows
 * whose property is not set, so the order of the table is the order on screen. Where a handler is
 * left out, some rows fall back to a toast and others get no action.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { toast } from '@/app/toast';
import type { Icon } from '../widgets/IconButton';
import type { BarButtonProps } from './BarButton';

type Handler = () => unknown;

/** Each button of `CommonNavBar` shows while its property is set. */
export interface RightButtonProps {
  share?: boolean;
  onShare?: Handler;
  report?: boolean;
  onReport?: Handler;
  /** The button's text. */
  save?: string;
  onSave?: Handler;
  edit?: boolean;
  onEdit?: Handler;
  filter?: boolean;
  onFilter?: Handler;
  manager?: boolean;
  /** Replaces the text of the `manager` button. */
  downText?: string;
  managerTextColor?: string;
  onManager?: Handler;
  /** The button's text. */
  customRight?: string;
  /**
   * This style and `rightEvent` go to the `customRight` button alone.
   */
  rightStyle?: StyleProp<TextStyle>;
  rightEvent?: Handler;
  customRightImage?: Icon;
  /** What a screen reader says for `customRightImage`. */
  customRightImageLabel?: string;
  /**
   * `width` wins over `height` for the icon's size: { width: 20, height: 24 } gives 20, { height:
   * 24 } gives 24, and with neither it is 17.
   */
  customRightImageStyle?: { width?: number; height?: number; color?: string };
  rightImageEvent?: Handler;
  banding?: boolean;
  onBanding?: Handler;
  issue?: boolean;
  onIssue?: Handler;
  signUp?: boolean;
  onSignUp?: Handler;
  mark?: boolean;
  onMark?: Handler;
  wx?: boolean;
  onWX?: Handler;
  sure?: boolean;
  onSure?: Handler;
}

/**
 * Returns a handler instead of showing the toast at once, because the table is built in full on
 * each call, even for buttons that are off.
 */
const announce = (text: string) => () => toast(text);

/** The buttons that are switched on, from left to right. */
export function rightButtons(bar: RightButtonProps) {
  const picture = bar.customRightImageStyle;
  // Rows of unset buttons are built as well, hence the fallbacks such as `bar.save ?? ''`; those
  // rows are dropped at the end.
  const table: [name: keyof RightButtonProps, button: BarButtonProps][] = [
    ['share', { label: '分享', onPress: bar.onShare ?? announce('开始分享!') }],
    ['report', { label: '举报', onPress: bar.onReport ?? announce('开始举报!') }],
    ['save', { label: bar.save ?? '', onPress: bar.onSave ?? announce('开始保存!') }],
    ['edit', { label: '编辑', onPress: bar.onEdit ?? announce('开始编辑!') }],
    ['filter', { label: '筛选', onPress: bar.onFilter ?? announce('开始筛选!') }],
    [
      'manager',
      {
        label: bar.downText || '管理',
        color: bar.managerTextColor,
        onPress: bar.onManager ?? announce('开始管理!'),
      },
    ],
    ['customRight', { label: bar.customRight ?? '', textStyle: bar.rightStyle, onPress: bar.rightEvent }],
    [
      'customRightImage',
      {
        label: bar.customRightImageLabel ?? '更多',
        icon: bar.customRightImage,
        iconSize: picture?.width ?? picture?.height ?? 17,
        color: picture?.color,
        onPress: bar.rightImageEvent,
      },
    ],
    ['banding', { label: '绑定', onPress: bar.onBanding ?? announce('开始绑定！') }],
    ['issue', { label: '发布', onPress: bar.onIssue ?? announce('开始发布！') }],
    ['signUp', { label: '我的报名', onPress: bar.onSignUp }],
    ['mark', { label: '评分', onPress: bar.onMark }],
    ['wx', { label: '联系客服', onPress: bar.onWX }],
    ['sure', { label: '确定', onPress: bar.onSure }],
  ];
  // A truthy property is enough for the other rows, so an empty `save` text hides its button.
  // `issue` has to be exactly true: a value such as 1 does not show it.
  return table
    .filter(([name]) => (name === 'issue' ? bar.issue === true : bar[name]))
    .map(([name, button]) => ({ name, button }));
}
