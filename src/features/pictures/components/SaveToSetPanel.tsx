import Plus from 'lucide-react-native/icons/plus';
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import type { PictureSet } from '@/app/records/pictureSet';
import { toastFailure } from '@/app/toast';
import { BottomSheet } from '@/components/dialogs/BottomSheet';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { getPictureSetMineAPI2 } from '../api';
import { saveToSet, type PictureToSave } from '../saveToSet';
import { SetCover } from './SetCover';

type Props = {
  picture: PictureToSave;
  /** Kept free under the panel. */
  bottom?: number;
};

type State = { visible: boolean; list: PictureSet[] };

const COVER = 46;

/** Puts a picture into one of the user's sets, or into a new one. Opened through a reference, with `toggle`. */
export class SaveToSetPanel extends Component<Props, State> {
  override state: State = { visible: false, list: [] };

  async toggle() {
    this.setState(({ visible }) => ({ visible: !visible }));
    const res = await getPictureSetMineAPI2();
    if (res.isOk) this.setState({ list: res.data.data?.list ?? [] });
    else toastFailure(res);
  }

  override render() {
    const { visible, list } = this.state;
    const style = [styles.panel, { marginBottom: this.props.bottom }];
    return (
      <BottomSheet visible={visible} style={style} onBackdropPress={this._close}>
        <Text style={styles.heading}>保存到图集</Text>
        <ScrollView>
          <Touchable style={[commonStyles.row, styles.row]} onPress={this._create}>
            <View style={[commonStyles.center, styles.plus]}>
              <Plus size={22} color={colors.muted} />
            </View>
            <Text style={styles.title}>新建图集</Text>
          </Touchable>
          {list.map(({ _id, title, cover, pictureCount }, index) => (
            <Touchable
              key={index}
              style={[commonStyles.row, styles.row, styles.ruled]}
              onPress={() => this._add(_id, this.props.picture)}
            >
              <SetCover cover={cover} size={COVER} radius={4} />
              <View style={commonStyles.fill}>
                <Text numberOfLines={1} style={styles.title}>
                  {title}
                </Text>
                <Text style={styles.count}>{`共${pictureCount ?? 0}张图`}</Text>
              </View>
            </Touchable>
          ))}
        </ScrollView>
      </BottomSheet>
    );
  }

  private readonly _close = () => this.setState({ visible: false });

  private readonly _create = () => {
    navigation.push('NewPictures', this.props.picture);
    this._close();
  };

  private readonly _add = oneAtATime(
    (setId: string, picture: PictureToSave) => saveToSet(setId, picture, this._close),
    (setId, { image_url }) => `${setId} ${image_url}`,
  );
}

const styles = StyleSheet.create({
  panel: { height: 270, paddingBottom: 0 },
  heading: {
    fontSize: 13,
    lineHeight: 30,
    textAlign: 'center',
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
  row: { height: 76, gap: 12, marginHorizontal: 15 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  plus: { width: COVER, height: COVER, borderRadius: 4, backgroundColor: colors.line },
  title: { fontSize: 15, color: colors.ink },
  count: { marginTop: 4, fontSize: 12, color: colors.muted },
});
