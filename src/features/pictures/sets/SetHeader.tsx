/*
 * Layers a picture set's title block: a blurred cover at the back, a dark veil over it, and the
 * set's cover, title and owner on the veil. It holds no state and draws what its props give. The
 * summary row flexes, so `children` keep their own height along the bottom and the row takes the
 * rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { PictureSet } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import {
  Arrow,
  Avatar,
  NavBar,
  NavBarWithoutBottomLine,
  NetImage,
  Text,
  Touchable,
} from '@/components/uiKit';
import { StackedCover } from '../components/StackedCover';

type Props = {
  set: PictureSet;
  showsCover: boolean;
  /** The row along the bottom. */
  children?: ReactNode;
};

/**
 * The status bar's height is added so that the room below it stays 326: with a status bar of 44
 * the header is 370 high. The backdrop takes the same constant because it is positioned absolutely
 * and gets no height from the layout.
 */
const HEIGHT = 326 + NavBar.statusBarH;

/**
 * The backdrop is rendered before the veil, so it paints beneath it. An empty `cover` drops both
 * the backdrop and the stacked cover, while `showsCover` governs the stacked one alone. A missing
 * `ownerInfo` still draws the owner row, without a name.
 */
export function SetHeader({ set: { cover, title, ownerInfo }, showsCover, children }: Props) {
  return (
    <View style={styles.header}>
      {!!cover && <NetImage source={`${cover}?imageMogr2/blur/13x15`} style={styles.backdrop} />}
      <View style={styles.veil}>
        <View style={[commonStyles.row, styles.summary]}>
          {showsCover && !!cover && (
            <StackedCover cover={cover} size={125} radius={20} edgeColor="#ffffff40" />
          )}
          <View style={styles.words}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <Touchable
              style={[commonStyles.row, styles.owner]}
              onPress={() => openProfile(ownerInfo?.userId)}
            >
              <Avatar source={ownerInfo?.avatar} diameter={28} />
              <Text numberOfLines={1} style={styles.nickname}>
                {ownerInfo?.nickname}
              </Text>
              <Arrow size={14} color="#ffffffb3" />
            </Touchable>
          </View>
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * The veil's top padding keeps the summary clear of the navigation bar. `nickname` may shrink and
 * `owner` is capped at the full width, so a long name is cut before it pushes the arrow out.
 */
const styles = StyleSheet.create({
  header: { height: HEIGHT },
  backdrop: { position: 'absolute', width: windowWidth, height: HEIGHT },
  veil: { flex: 1, paddingTop: NavBarWithoutBottomLine.totalHeight, backgroundColor: 'rgba(0,0,0,0.78)' },
  summary: { flex: 1, gap: 18, paddingHorizontal: 24 },
  words: { flex: 1, alignItems: 'flex-start', gap: 18 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: colors.white },
  owner: { maxWidth: '100%' },
  nickname: { flexShrink: 1, marginLeft: 8, marginRight: 2, fontSize: 13, color: '#ffffffcc' },
});
