/*
 * Shows a tattooist's tools as a grid of icon tiles. A constant table gives each tool its label,
 * icon, colour, usage name and the function that opens it. The render step drops the tools meant
 * for Android alone when it runs elsewhere, and a press passes the usage name and the opener to
 * runEntry. A grey tile without an action closes the grid.
 */
import Briefcase from 'lucide-react-native/icons/briefcase-business';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Flame from 'lucide-react-native/icons/flame';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import MessageCircleQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import PenTool from 'lucide-react-native/icons/pen-tool';
import Presentation from 'lucide-react-native/icons/presentation';
import Recycle from 'lucide-react-native/icons/recycle';
import ShieldPlus from 'lucide-react-native/icons/shield-plus';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Timer from 'lucide-react-native/icons/timer';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, Screen, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { isAndroid } from '@/platform/os';
import { IconTile } from '../components/IconTile';
import { runEntry } from '../entry';
import { openPopularity } from '@/app/host/hostPages';

/**
 * A tuple is read by position, so a new entry must keep this order. Leaving out the last item
 * means that the tool shows on every platform.
 */
type Tool = [
  text: string,
  icon: Icon,
  tint: string,
  usage: string,
  open: () => unknown,
  androidOnly?: boolean,
];

/**
 * The optional fields serve the closing tile, which sets its own text colour and has no press
 * action.
 */
interface TileProps {
  text: string;
  source: Icon;
  tint: string;
  textColor?: string;
  onPress?: () => unknown;
}

const { accent, blue, faint, green, pink, red } = colors;

/**
 * The openers are functions, so nothing navigates until a tile is pressed. The labels double as
 * React keys and must stay unique, and the order here is the order in the grid.
 */
const TOOLS: Tool[] = [
  ['求职招聘', Briefcase, blue, 'box_job', () => navigation.push('job')],
  ['二手交易', Recycle, green, 'box_secondhand', () => navigation.push('secondHand')],
  ['纹身课堂', Presentation, accent, 'box_classroom', () => navigation.push('wenshenketang'), true],
  ['纹身培训', GraduationCap, pink, 'box_cultivate', () => navigation.push('JSh5SourceView')],
  ['纹身咨询', MessageCircleQuestion, accent, 'box_consult', () => navigation.push('QuestionListFeed')],
  ['纹身日历', CalendarDays, red, 'box_calendar', () => navigation.push('CalendarHome')],
  ['手稿商城', PenTool, green, 'box_manuscripts', () => navigation.push('MSList'), true],
  ['器材商城', ShoppingBag, blue, 'box_market', () => navigation.push('MarketHasBack')],
  ['我的人气', Flame, pink, 'box_popularity', openPopularity],
  ['纹身计时器', Timer, accent, 'box_clock', () => navigation.push('jishiqi')],
  ['卫生知识考试', ShieldPlus, green, 'box_exam', () => navigation.push('healthExamination')],
];

/**
 * Draws one tile. The text falls back to the normal text colour, so a tool's tint reaches its icon
 * alone.
 */
function TreasureBoxTile({ text, source, tint, textColor = colors.text, onPress }: TileProps) {
  return (
    <Touchable style={[commonStyles.center, styles.tile]} onPress={onPress}>
      <IconTile icon={source} tint={tint} size={42} />
      <Text style={[styles.label, { color: textColor }]}>{text}</Text>
    </Touchable>
  );
}

/** The work bench: a grid of a tattooist's tools. */
export class TreasureBoxScreen extends Screen<'TreasureBox'> {
  override getHeaderProps() {
    return { title: '工作台', back: true };
  }

  /**
   * Android shows all 11 tools and the closing tile, 12 in all, which makes three full rows of
   * four. Elsewhere two tools drop out, which leaves 10 tiles. The closing tile stands outside the
   * table, so it has no usage name and appears on every platform.
   */
  override renderBody() {
    return (
      <Grid style={styles.grid}>
        {TOOLS.map(
          ([text, icon, tint, usage, open, androidOnly]) =>
            (isAndroid || !androidOnly) && (
              <TreasureBoxTile
                key={text}
                text={text}
                source={icon}
                tint={tint}
                onPress={() => runEntry({ usage: [usage], open })}
              />
            ),
        )}
        <TreasureBoxTile text="敬请期待" source={Ellipsis} tint={faint} textColor={faint} />
      </Grid>
    );
  }
}

/**
 * A tile takes a quarter of the grid's width and is a quarter of the window high. On a window 360
 * wide that is 90 by 90, square as long as the grid spans the whole window.
 */
const styles = StyleSheet.create({
  grid: { paddingVertical: 8, backgroundColor: colors.white },
  tile: { width: '25%', height: windowWidth / 4, gap: 8 },
  label: { fontSize: 12 },
});
