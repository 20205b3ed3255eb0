import { Text } from '@/components/uiKit';
import { SuperMemberTipBar } from '../components/SuperMemberTipBar';
import { GoodsTag, SeckillMark } from '../components/tags';
import { membershipLinkText } from '../membership';
import { specsText } from '../specsText';
import { lineStyles } from './lineParts';
import type { OrderLine, OrderPrices } from './types';

type Mark = 'iskill' | 'isrebate' | 'ispostfree';

const TAG_TEXTS = { isrebate: '返现', ispostfree: '免邮' };

/** A line has room for one mark: the first of `marks` that applies to it. */
export function LineMark({ line, marks }: { line: OrderLine; marks: Mark[] }) {
  const mark = marks.find((name) => line[name]);
  if (!mark) return null;
  return mark === 'iskill' ? <SeckillMark /> : <GoodsTag text={TAG_TEXTS[mark]} look="redOutline" />;
}

export function LineSpecs({ line: { specs } }: { line: OrderLine }) {
  if (!specs?.length) return null;
  return (
    <Text numberOfLines={1} style={lineStyles.specs}>
      {specsText(specs)}
    </Text>
  );
}

export function MembershipTip({ order: { saveDesc, saveMoney = 0, membership } }: { order: OrderPrices }) {
  return <SuperMemberTipBar title={saveDesc} price={saveMoney} rightTitle={membershipLinkText(membership)} />;
}
