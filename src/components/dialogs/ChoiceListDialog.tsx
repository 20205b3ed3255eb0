/*
 * Shows a titled list of choices with a cancel row beneath it. A tap on an entry hands its text,
 * id and tag to the owner, and other taps go to `onCancel`. Nothing is remembered here: the owner
 * hides the dialog after either call.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '../styles';
import { Divider } from '../widgets/Divider';
import { TextButton } from '../widgets/TextButton';
import { Touchable } from '../widgets/Touchable';
import { DialogFrame } from './DialogFrame';
import { TitleStrip } from './TitleStrip';

interface Props<Id, Type> {
  visible?: boolean;
  title?: string;
  /** `type` is the owner's tag for telling its lists apart. */
  itemArray?: readonly { text: string; id: Id; type: Type }[];
  /** For a long list, which then scrolls. */
  listHeight?: number;
  /** The dialog stays open for its owner to hide. */
  onPress: (text: string, id: Id, type: Type) => unknown;
  /** Called by a tap anywhere but on an entry. */
  onCancel: () => unknown;
}

/**
 * Shared by the title, the dividers and the rows, so that their left edges line up.
 */
const INSET = 25;
const ABOVE_ALL = 100_000;

export function ChoiceListDialog<Id, Type>({
  visible,
  title,
  itemArray = [],
  listHeight,
  onPress,
  onCancel,
}: Props<Id, Type>) {
  // The text serves as the key, so the texts within one list must differ even where the ids do.
  const rows = itemArray.map(({ text, id, type }) => (
    <Fragment key={text}>
      <TextButton text={text} style={styles.row} onPress={() => onPress(text, id, type)} />
      <Divider thickness={1} inset={INSET} />
    </Fragment>
  ));
  // Two handlers cover the taps outside the entries: `onBackdropPress` around the box, and the
  // touchable within it. A `listHeight` of 0 counts as none, so the rows are then laid out in
  // full. A scrolling list gets an extra full-width divider, which stays in place above the cancel
  // row while the rows move.
  return (
    <DialogFrame visible={visible} zIndex={ABOVE_ALL} style={styles.box} onBackdropPress={onCancel}>
      <Touchable holdsButtons activeOpacity={1} onPress={onCancel}>
        <TitleStrip title={title} inset={INSET} />
        {listHeight ? (
          <>
            <ScrollView style={{ height: listHeight }}>{rows}</ScrollView>
            <Divider thickness={1} />
          </>
        ) : (
          rows
        )}
        <TextButton text="取消" style={styles.row} onPress={onCancel} />
      </Touchable>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 300, borderRadius: 2, overflow: 'hidden' },
  row: { height: 55, alignItems: 'flex-start', paddingHorizontal: INSET, fontSize: 15, color: colors.text },
});
