import Smile from 'lucide-react-native/icons/smile';
import { StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { IconButton, NavBar, Text, Touchable } from '@/components/uiKit';
import type { CommentRecord } from './commentList';

interface Props {
  showBgInput: () => unknown;
  showEmotions: () => unknown;
  replyComment?: CommentRecord;
}

/** The bar at the foot of a detail, which looks like an input and opens the real one. */
export function CommentEntryBar({ showBgInput, showEmotions, replyComment }: Props) {
  function openWithKeyboard() {
    EventBus.fire('refreshUI');
    showBgInput();
  }

  function openWithEmoji() {
    showBgInput();
    showEmotions();
  }

  return (
    <View style={[commonStyles.row, styles.bar]}>
      <Touchable style={styles.field} onPress={openWithKeyboard}>
        <Text numberOfLines={1} style={styles.placeholder}>
          {replyPlaceholder(replyComment?.userInfo?.nickname)}
        </Text>
      </Touchable>
      <IconButton
        icon={Smile}
        label="表情"
        size={23}
        strokeWidth={1.6}
        color={colors.secondary}
        style={styles.emoji}
        onPress={openWithEmoji}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingLeft: pageMargin2,
    paddingBottom: NavBar.IphoneXTH ? 25 : 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: pageMargin2,
    borderRadius: 18,
    backgroundColor: pageBgColor,
  },
  placeholder: { fontSize: 14, color: colors.placeholder },
  emoji: { width: 53, height: 52 },
});
