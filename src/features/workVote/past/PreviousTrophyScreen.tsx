import { ScrollView } from 'react-native';
import { TrophyPicture } from '@/assets/workVote/TrophyPicture';
import { windowWidth } from '@/components/metrics';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';

const TROPHIES = [
  { metal: 'gold', ratio: 2199 / 1125 },
  { metal: 'silver', ratio: 2199 / 1125 },
  { metal: 'bronze', ratio: 2040 / 1125 },
] as const;

export class PreviousTrophyScreen extends Screen<'PreviousTrophy'> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back />;
  }

  override renderBody() {
    return (
      <ScrollView>
        {TROPHIES.map(({ metal, ratio }) => (
          <TrophyPicture key={metal} metal={metal} width={windowWidth} height={windowWidth * ratio} />
        ))}
      </ScrollView>
    );
  }
}
