/*
 * Asks for the sector without holding it: a press goes to sectorSelect, and the mark moves once
 * the parent passes the new sector back.
 */
import { UNCHOSEN } from '../../profile/answers';
import { IdentityPair } from '../../profile/choices';
import { GuidePage } from './GuidePage';

interface Props {
  sector: number;
  sectorSelect: (sector: number) => unknown;
  nextAction: () => unknown;
}

export function GuideIdentity({ sector, sectorSelect, nextAction }: Props) {
  return (
    <GuidePage title="请选择你的身份" isValid={sector !== UNCHOSEN} onNext={nextAction}>
      <IdentityPair labels={['我是纹身师', '我是爱好者']} value={sector} onChange={sectorSelect} />
    </GuidePage>
  );
}
