import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseRecord } from '@/app/json';
import { splitTags } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import type { Product } from '@/app/records/product';
import { toastError } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { RowInput, RowLink } from '@/components/forms/rows';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, Divider, Input, Text } from '@/components/uiKit';

export interface ProductFormState {
  /** Null for a new work. */
  _id: string | null;
  title: string;
  tag: string;
  genreTagStr: string;
  description: string;
  imagePathList: PictureEntry[];
}

const TITLE_LENGTH = 15;
const STORY_LENGTH = 200;

/** What the forms for a portfolio work and for a gallery submission share. */
export abstract class ProductPublishForm<State extends object> extends PublishFormScreen<
  'PublishProduct' | 'PublishGallery',
  State,
  object,
  ProductFormState
> {
  /** What the form held when it was accepted. It may stay beneath the page that follows. */
  private accepted?: string;

  /** The rows between the tags and the story. */
  abstract renderOwnRows(): ReactNode;

  abstract getStoryLabel(): string;

  override onMount() {
    this.listenOnTop('productTagsChange', ({ tagsStr = '', titleWithTagsStr = '' }) =>
      this.edit({ tag: tagsStr, genreTagStr: titleWithTagsStr }),
    );
  }

  /** Whoever comes back to an accepted form can send another one, but not the same again. */
  override async _onConfirmPress() {
    if (this.held === this.accepted) this._submitSuccess(this.state.releaseData);
    else await super._onConfirmPress();
  }

  override _submitSuccess(_payload?: unknown) {
    this.accepted = this.held;
  }

  override _validateData() {
    const missing = this.whatIsMissing();
    if (missing) toastError(missing);
    return !missing;
  }

  override rootStyle() {
    return styles.page;
  }

  override renderBody() {
    return <Body automaticallyAdjustKeyboardInsets>{this.renderView()}</Body>;
  }

  protected override getBaseState() {
    const work = this.openedWork();
    return {
      ...super.getBaseState(),
      _id: work._id || null,
      title: work.title ?? '',
      tag: work.tag ?? '',
      genreTagStr: work.genreTagStr ?? '',
      description: work.description ?? '',
      imagePathList: work.images ?? [],
    };
  }

  /** The work that the form was opened with; an empty record for a new one. */
  protected openedWork(): Partial<Product> {
    return parseRecord<Product>(this.navigationParams.data);
  }

  /** The request to the user for the first thing that the form still lacks. */
  protected whatIsMissing(): string | undefined {
    const { imagePathList, title, tag } = this.state;
    if (imagePathList.length === 0) return '请选择作品';
    if (!title) return '请填写作品名称';
    return tag ? undefined : '请选择作品标签';
  }

  /** The fields that both records carry. */
  protected workFields() {
    const { _id, title, tag, genreTagStr, description } = this.state;
    return { _id, title, tag, genreTagStr, description };
  }

  private get held() {
    return JSON.stringify([{ ...this._getSubmitData(), _id: undefined }, this.pictures]);
  }

  private renderView() {
    const { title, tag, description } = this.state;
    return (
      <>
        <Text style={styles.hint}>多角度展示你的作品，仅限同一款</Text>
        {this._getPicPickerWithoutTitle(true, 6, 3, 6)}
        <Divider inset={pageMargin2} />
        <RowInput
          label="作品名称"
          placeholder="请填写作品名称"
          maxLength={TITLE_LENGTH}
          value={title}
          onChangeText={(text) => this.edit({ title: text })}
        />
        <Divider inset={pageMargin2} />
        <RowLink label="作品标签" value={splitTags(tag).join('；')} onPress={this._selectTags} />
        <Divider inset={pageMargin2} />
        {this.renderOwnRows()}
        <View style={styles.story}>
          <Text style={styles.label}>{this.getStoryLabel()}</Text>
          <Input
            multiline
            numberOfLines={5}
            placeholder={'说点纹身相关的故事\n客人的故事、图案的意义都可以'}
            maxLength={STORY_LENGTH}
            value={description}
            style={styles.storyInput}
            onChangeText={(text) => this.edit({ description: text })}
          />
        </View>
      </>
    );
  }

  private readonly _selectTags = () =>
    navigation.push('ProductTags', { tagsStr: this.state.tag, titleWithTagsStr: this.state.genreTagStr });

  private edit(fields: Partial<ProductFormState>) {
    this.setState((state) => ({ ...state, ...fields }));
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  hint: { margin: pageMargin2, fontSize: 13, color: colors.muted },
  label: { fontSize: 15 },
  story: { gap: 12, padding: pageMargin2 },
  storyInput: { height: 129, padding: 12, borderRadius: 8, lineHeight: 21, backgroundColor: colors.ground },
});
