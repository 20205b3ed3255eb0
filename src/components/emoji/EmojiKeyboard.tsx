import Delete from 'lucide-react-native/icons/delete';
import { memo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { EmojiGrid, type CellStyles } from './EmojiGrid';
import { DELETE_CODE } from './emojiNames';
import type { EmojiPictures } from './emojiTables';

type Props = CellStyles & {
  /** Read once. */
  data: EmojiPictures;
  showDel?: boolean;
  /** Of the scrolling area; its height is the panel's. */
  containerStyle?: StyleProp<ViewStyle>;
  innerContainer?: StyleProp<ViewStyle>;
  /** Gets the code of the tapped entry, or `DELETE_CODE`. */
  onSelected: (code: string) => void;
};

export const EmojiKeyboard = memo(function EmojiKeyboard({
  data,
  showDel = true,
  containerStyle,
  innerContainer,
  onSelected,
  ...cellStyles
}: Props) {
  const [pictures] = useState(data);
  const [offsetY, setOffsetY] = useState(0);

  return (
    <View>
      <ScrollView
        style={containerStyle}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setOffsetY(nativeEvent.contentOffset.y)}
      >
        <EmojiGrid
          {...cellStyles}
          emotionsData={pictures}
          contentOffsetY={offsetY}
          style={innerContainer}
          onPress={onSelected}
        />
      </ScrollView>
      {showDel && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="删除"
          style={styles.deleteKey}
          onPress={() => onSelected(DELETE_CODE)}
        >
          <Delete size={22} color={colors.text} strokeWidth={1.6} />
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  deleteKey: {
    position: 'absolute',
    top: 260,
    right: 24,
    width: 70,
    height: 37,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
});
