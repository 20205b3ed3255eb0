import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RegionCode } from '@/app/records/common';
import { getCities, getCounties, getProvinces, type Region } from '@/app/regions';
import { colors, commonStyles } from '../styles';
import { IconButton } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { RegionList } from './RegionList';
import { RegionTabBar } from './RegionTabBar';

/** One level of a preselection. Without both a code and a name it counts as not chosen. */
export type RegionPreset = { code?: RegionCode | null; name?: string | null } | '' | null | undefined;

type Props = {
  /** 2 ends at the city, 3 at the district. */
  levels: number;
  /** From the province down. Read once. */
  preset: RegionPreset[];
  /** Opens on the lowest preselected level, also when that is not the last one. */
  opensOnPreset?: boolean;
  title?: string;
  onClickClose: () => void;
  /** Gets one region for each level. */
  onDone: (chosen: Region[]) => void;
};

function regionsOn(page: number, chosen: Region[]): Region[] {
  const parent = chosen[page - 1];
  if (!parent) return getProvinces();
  return page === 1 ? getCities(parent.code) : getCounties(parent.code);
}

/** The preselected levels, down to the first that is missing. */
function chosenIn(preset: RegionPreset[]): Region[] {
  const [first, ...below] = preset;
  if (!first || !first.code || !first.name) return [];
  return [{ code: String(first.code), name: first.name }, ...chosenIn(below)];
}

/** One tab for each level. Choosing a region clears the levels below it and moves on. */
export function RegionPicker({
  levels,
  preset,
  opensOnPreset,
  title = '配送至',
  onClickClose,
  onDone,
}: Props) {
  const lastPage = levels - 1;
  const [chosen, setChosen] = useState(() => chosenIn(preset));
  const deepestPage = opensOnPreset ? chosen.length - 1 : lastPage;
  const [page, setPage] = useState(chosen.length > 1 ? deepestPage : 0);
  const tabs = [...chosen.map(({ name }) => name), '请选择'].slice(0, levels);

  function choose(region: Region) {
    const next = [...chosen.slice(0, page), region];
    setChosen(next);
    if (page === lastPage) onDone(next);
    else setPage(page + 1);
  }

  return (
    <View style={commonStyles.fill}>
      <Text style={styles.title}>{title}</Text>
      <IconButton
        icon={X}
        label="关闭"
        size={20}
        color={colors.muted}
        style={styles.close}
        onPress={onClickClose}
      />
      <RegionTabBar tabs={tabs} activeTab={page} goToPage={setPage} />
      <RegionList
        key={page}
        regions={regionsOn(page, chosen)}
        selectedCode={chosen[page]?.code}
        onPress={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: 18,
    marginHorizontal: 22,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '500',
    color: colors.ink,
  },
  close: { position: 'absolute', top: 10, right: 10, width: 40, height: 40 },
});
