/*
 * Shows a full page of tattoo styles as a two-column grid and hands the name of the tapped one to
 * its caller. The styles are fetched when the component mounts and live in local state, so a later
 * change of `visible` does not fetch them again. Tattooists also get a link in the bar, which
 * leads to editing their own styles or to a prompt for real-name approval.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isTattoo } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import { navBarMetrics, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, NetImage, Touchable } from '@/components/uiKit';
import { getTattooStyle } from '../api';
import { FullPage } from '../FullPage';
import { RealNamePrompt } from '../prompts';
import { BarLink } from '../RankNavBar';
import type { TattooStyleItem } from '../types';
import { editStyles } from './editStyles';

interface Props {
  visible: boolean;
  /** Called by the back arrow. */
  closeAlert: () => unknown;
  selectAction: (name: string) => unknown;
}

/**
 * 46 is the side padding of 18 twice plus 10 between the columns: a window 390 wide gives tiles of
 * 172, and 18 + 172 + 10 + 172 + 18 is 390 again.
 */
const TILE_WIDTH = (windowWidth - 46) / 2;

/** The grid of style pictures. It asks for them once, also while it is hidden. */
export function StyleSelectDialog({ visible, closeAlert, selectAction }: Props) {
  const [list, setList] = useState<TattooStyleItem[]>([]);
  const [showNameApprove, setShowNameApprove] = useState(false);
  const ownerInfo = useOwnerInfo();

  useEffect(() => {
    // A failed answer, or one whose payload is no array, leaves the list empty, and the grid stays
    // blank until the component mounts anew.
    void getTattooStyle().then((res) => res.isOk && Array.isArray(res.data.data) && setList(res.data.data));
  }, []);

  // Only a `v` of exactly 1 opens the wizard; a missing value leads to the prompt as well.
  const apply = () => (ownerInfo.v === 1 ? editStyles(ownerInfo) : setShowNameApprove(true));

  return (
    <FullPage visible={visible} onBack={closeAlert}>
      <CommonWithoutBottomLineNavBar
        back
        title="风格选择"
        onClickLeft={closeAlert}
        renderRightView={() => isTattoo(ownerInfo) && <BarLink text="申请加入" onPress={apply} />}
      />
      <ScrollView contentContainerStyle={styles.grid}>
        {list.map(({ name = '', list_img }, place) => (
          <Touchable
            key={place}
            accessibilityLabel={name}
            activeOpacity={0.8}
            onPress={() => selectAction(name)}
          >
            <NetImage source={list_img} style={styles.tile} />
          </Touchable>
        ))}
      </ScrollView>
      <RealNamePrompt
        visible={showNameApprove}
        title={'为保证交易安全\n只有实名认证用户可申请加入'}
        onClose={() => setShowNameApprove(false)}
      />
    </FullPage>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    paddingTop: 10,
    paddingHorizontal: 18,
    paddingBottom: 18 + navBarMetrics.IphoneXTH,
  },
  tile: { width: TILE_WIDTH, height: TILE_WIDTH / 1.65, borderRadius: 3, backgroundColor: colors.ground },
});
