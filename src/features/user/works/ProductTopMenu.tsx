import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { putProductsTopAPI } from '@/app/api/products';
import { toastMessage } from '@/app/toast';
import { Overlay } from '@/components/dialogs/Overlay';
import { useOneAtATime } from '@/components/hooks';
import { colors } from '@/components/styles';
import { EventBus, TextButton } from '@/components/uiKit';

/** What a reference to the menu holds. */
export interface ProductTopMenu {
  toggle(): void;
}

interface Props {
  id: string;
  /** The work's slot, or 0. */
  topNum: number;
  ref?: Ref<ProductTopMenu>;
}

const UNPIN = { text: '取消置顶', top: -1 };
const SLOTS = [1, 2, 3, 4, 5, 6].map((top) => ({ text: `置顶${top}`, top }));

/** Covers a work's card, and pins the work to one of the slots at the head of the portfolio. */
export function ProductTopMenu({ id, topNum, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }));

  // Ahead of `topNum` from the answer until the reload.
  const pinned = useRef(topNum);
  useLayoutEffect(() => {
    pinned.current = topNum;
  }, [topNum]);

  async function pin(top: number) {
    const res = await putProductsTopAPI({ _id: id, top });
    if (!res.isOk) return toastMessage(res);
    pinned.current = top;
    EventBus.fire('productChanged');
  }

  const choose = useOneAtATime(
    async (top: number) => {
      if (top !== pinned.current) await pin(top);
      hide();
    },
    undefined,
    (top) => top,
  );

  return (
    <Overlay visible={visible} dim={0} style={styles.layer} onBackdropPress={hide}>
      <View role="menu" style={styles.list}>
        {(topNum > 0 ? [UNPIN, ...SLOTS] : SLOTS).map(({ text, top }) => (
          <TextButton
            key={top}
            text={text}
            style={[styles.row, top === topNum && styles.current]}
            onPress={() => choose(top)}
          />
        ))}
      </View>
      <View style={styles.arrow} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'flex-end', justifyContent: 'flex-end', paddingBottom: 34 },
  list: { width: 92, paddingVertical: 4, borderRadius: 8, backgroundColor: colors.slate },
  row: { height: 32, fontSize: 13, color: colors.white },
  current: { fontWeight: 'bold', color: colors.accent },
  arrow: {
    width: 10,
    height: 10,
    marginTop: -6,
    marginRight: 20,
    backgroundColor: colors.slate,
    transform: [{ rotate: '45deg' }],
  },
});
