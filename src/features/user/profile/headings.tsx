import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Plus from 'lucide-react-native/icons/plus';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductTagCount } from '@/app/api/products';
import { navigation } from '@/app/navigation/navigation';
import type { UserInfo } from '@/app/records/user';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Chip, IconButton, Strip, Text, Touchable } from '@/components/uiKit';
import { Segments } from '../components/Segments';
import { PostOrder } from './profileLists';

/** A list's title and total, with its controls at the right. */
export function Heading({ title, count, children }: { title: string; count?: number; children?: ReactNode }) {
  return (
    <View style={[commonStyles.row, styles.heading]}>
      <Text style={styles.title}>
        {title}
        <Text style={styles.count}>{`（${count ?? 0}）`}</Text>
      </Text>
      {children}
    </View>
  );
}

export function OrderSwitch({ order, onChoose }: { order: number; onChoose: (order: number) => unknown }) {
  return (
    <Segments
      titles={['最热', '最新']}
      chosen={order === PostOrder.hot ? 0 : 1}
      fontSize={12}
      segmentStyle={styles.segment}
      onChoose={(index) => onChoose(index === 0 ? PostOrder.hot : PostOrder.latest)}
    />
  );
}

interface WorksProps {
  user: UserInfo;
  tagList: ProductTagCount[];
  selectTag: ProductTagCount | null;
  onChoose: (tag: ProductTagCount | null) => unknown;
}

export function WorksHeading({ user, tagList, selectTag, onChoose }: WorksProps) {
  const isChosen = (entry: ProductTagCount) =>
    !!selectTag && (entry._id ?? entry.tag) === (selectTag._id ?? selectTag.tag);
  const choice = (selected: boolean) => ({ selected, look: selected ? 'dark' : 'plain' }) as const;
  return (
    <>
      <Heading title="个人作品" count={user.productNum}>
        <IconButton
          icon={LayoutGrid}
          label="作品分类"
          size={19}
          color={colors.secondary}
          onPress={() => navigation.push('ProductionType', { userId: user.userId })}
        />
      </Heading>
      <Strip contentContainerStyle={styles.chips}>
        <Chip text="全部" {...choice(!selectTag)} onPress={() => onChoose(null)} />
        {tagList.map((entry, index) => (
          <Chip
            key={index}
            text={entry.tag}
            count={entry.num}
            {...choice(isChosen(entry))}
            onPress={() => onChoose(entry)}
          />
        ))}
      </Strip>
    </>
  );
}

export function UploadWorkButton() {
  return (
    <Touchable style={[commonStyles.row, styles.upload]} onPress={() => navigation.push('AddProduct')}>
      <Plus size={17} color={colors.accent} />
      <Text style={styles.uploadText}>上传作品</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { height: 48, paddingHorizontal: pageMargin2 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 13, fontWeight: 'normal', color: colors.muted },
  segment: { width: 48, height: 24 },
  chips: { gap: 8, paddingHorizontal: pageMargin2, paddingBottom: 12 },
  upload: {
    height: 44,
    justifyContent: 'center',
    gap: 4,
    marginHorizontal: pageMargin2,
    marginTop: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.accentSoft,
    backgroundColor: colors.accentPale,
  },
  uploadText: { fontSize: 14, fontWeight: '600', color: colors.accent },
});
