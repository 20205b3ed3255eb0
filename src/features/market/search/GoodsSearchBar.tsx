import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton, BarButton } from '@/components/bars/BarButton';
import { SearchField } from '@/components/bars/SearchField';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, Text, Touchable, type Input } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';

interface Props {
  text: string;
  /** Shows the text as a chip that can be thrown away. */
  showChip: boolean;
  onChangeText: (text: string) => unknown;
  onFocus: () => unknown;
  onClear: () => unknown;
  onSubmit: () => unknown;
}

export function GoodsSearchBar({ text, showChip, onChangeText, onFocus, onClear, onSubmit }: Props) {
  const input = useRef<Input>(null);

  function clear() {
    input.current?.focus();
    onClear();
  }

  return (
    <NavBar style={marketPage.lineless}>
      <View style={[commonStyles.fill, commonStyles.row]}>
        <BackButton style={styles.back} />
        <View style={[commonStyles.fill, commonStyles.row]}>
          <SearchField
            ref={input}
            iconColor={colors.muted}
            placeholder="请输入商品名称、规格、品牌或供应商名"
            submitBehavior="submit"
            value={text}
            style={[styles.field, showChip && styles.underChip]}
            onChangeText={onChangeText}
            onFocus={onFocus}
            onSubmitEditing={onSubmit}
          />
          {showChip && (
            <Touchable
              accessibilityLabel="清除搜索词"
              style={[commonStyles.row, styles.chip]}
              onPress={clear}
            >
              <Text numberOfLines={1} style={styles.chipText}>
                {text}
              </Text>
              <X size={12} color={colors.white} />
            </Touchable>
          )}
        </View>
        <BarButton label="搜索" onPress={onSubmit} />
      </View>
    </NavBar>
  );
}

const styles = StyleSheet.create({
  back: { paddingRight: 6 },
  field: { height: 34, fontSize: 12 },
  underChip: { color: 'transparent' },
  chip: {
    position: 'absolute',
    left: 32,
    maxWidth: '75%',
    height: 24,
    gap: 4,
    paddingHorizontal: 9,
    borderRadius: 12,
    backgroundColor: colors.secondary,
  },
  chipText: { flexShrink: 1, fontSize: 12, color: colors.white },
});
