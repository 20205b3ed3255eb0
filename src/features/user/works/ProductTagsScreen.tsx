import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { withoutIndex } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import { toastError } from '@/app/toast';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Body, Chip, CommonWithoutBottomLineNavBar, EventBus, Grid, Screen, Text } from '@/components/uiKit';
import { CustomTagDialog } from '@/features/manuscript/components/CustomTagDialog';
import {
  ELEMENT_GROUP,
  OFFERED_GROUPS,
  readTags,
  writeTags,
  type TagChoice,
  type TagGroup,
} from './workTags';

interface State {
  choice: TagChoice;
  showDialog: boolean;
}

export class ProductTagsScreen extends Screen<'ProductTags', State> {
  override getInitState(): State {
    const { tagsStr, titleWithTagsStr } = this.navigationParams;
    return { choice: readTags(tagsStr, titleWithTagsStr), showDialog: false };
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="选择标签"
        rightTitle="确定"
        rightTitleStyle={styles.confirm}
        rightEvent={this._done}
      />
    );
  }

  override renderBody() {
    const { choice } = this.state;
    return (
      <Body>
        {OFFERED_GROUPS.map((group) => (
          <Section key={group.key} group={group}>
            {group.tags.map((tag) => {
              const place = choice[group.key].indexOf(tag);
              const selected = place >= 0;
              return (
                <Chip
                  key={tag}
                  text={tag}
                  selected={selected}
                  look={selected ? 'dark' : 'outlined'}
                  onPress={() =>
                    selected ? this.remove(group, place) : this.hasRoom(group) && this.add(group, tag)
                  }
                />
              );
            })}
          </Section>
        ))}
        <Section group={ELEMENT_GROUP}>
          {choice.elementTags.map((tag, place) => (
            <Chip
              key={place}
              selected
              text={tag}
              look="dark"
              onPress={() => this.remove(ELEMENT_GROUP, place)}
            />
          ))}
          <Chip
            text="自定义"
            look="dashed"
            onPress={() => this.setState({ showDialog: this.hasRoom(ELEMENT_GROUP) })}
          />
        </Section>
      </Body>
    );
  }

  override renderFloatViews() {
    return (
      <CustomTagDialog visible={this.state.showDialog} onCancel={this._hideDialog} custom={this._custom} />
    );
  }

  /** Tells the user when the group is full. */
  private hasRoom({ key, limit }: TagGroup) {
    if (this.state.choice[key].length < limit) return true;
    toastError(`最多可选${limit}个`);
    return false;
  }

  private add({ key }: TagGroup, tag: string) {
    this.setState(({ choice }) => ({ choice: { ...choice, [key]: [...choice[key], tag] } }));
  }

  private remove({ key }: TagGroup, place: number) {
    this.setState(({ choice }) => ({
      choice: { ...choice, [key]: withoutIndex(choice[key], place) },
    }));
  }

  private readonly _hideDialog = () => this.setState({ showDialog: false });

  private readonly _custom = (typed: string) => {
    // "#" separates the tags in both texts.
    const element = typed.replaceAll('#', '');
    if (!element) return toastError('请填写内容');
    this.add(ELEMENT_GROUP, element);
    this._hideDialog();
  };

  private readonly _done = () => {
    EventBus.fire('productTagsChange', writeTags(this.state.choice));
    navigation.goBack();
  };
}

function Section({ group, children }: { group: TagGroup; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <View style={commonStyles.row}>
        <Text style={styles.title}>{group.title}</Text>
        <Text style={styles.limit}>{`(最多可选${group.limit}个)`}</Text>
      </View>
      <Grid style={styles.chips}>{children}</Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  confirm: { fontSize: 15, color: colors.accent },
  section: { marginBottom: 10, padding: pageMargin2, paddingVertical: 20, backgroundColor: colors.white },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  limit: { marginLeft: 6, fontSize: 12, color: colors.muted },
  chips: { marginTop: 16, gap: 11 },
});
