import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Manuscript } from '@/app/records/manuscript';
import { ListingForm, type Saved, type Uploaded } from '@/components/listing/ListingForm';
import { Section, TextField } from '@/components/listing/listingParts';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, EventBus } from '@/components/uiKit';
import type { IssueParams, ManuscriptFields } from '../types';
import { withChosenTags, type IssueDraft } from './issueRules';

/** What the forms of a paid and a free manuscript share. */
export abstract class IssueForm<Route extends 'MSIssue' | 'MSIssueNew'> extends ListingForm<
  Route,
  IssueDraft
> {
  /** The fields last sent, which are named as in the record. */
  protected sent?: Partial<Manuscript>;

  protected abstract readonly bar: { title: string; bottomLine?: boolean };

  abstract submit(fields: ManuscriptFields, uploaded: Uploaded): Promise<Saved>;

  abstract renderTip(): ReactNode;

  override onMount() {
    super.onMount();
    this.listenOnTop('choiceTags', (choice) => this.setState((held) => withChosenTags(held, choice)));
  }

  override send(uploaded: Uploaded) {
    const { _id, title, describe, tags, genreTagStr } = this.state;
    const fields = { title, content: describe, tag: tags.join('#'), genreTagStr };
    return this.submit({ ...fields, ...(this.isEdit && { _id }) }, uploaded);
  }

  override onSaved(newId?: string) {
    EventBus.fire('changeManuscript', this.isEdit ? this.sent : undefined);
    this.close(false, () => newId && navigation.push('MSDetail', { _id: newId }));
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        {...this.bar}
        rightTitle="发布"
        rightTitleStyle={styles.publish}
        rightEvent={this.publish}
      />
    );
  }

  override renderFloatViews() {
    return (
      <>
        {this.renderProgress()}
        {this.renderTip()}
      </>
    );
  }

  protected override get isEdit() {
    return !!(this.navigationParams as IssueParams).isEdit;
  }

  protected renderPictures(hint: string) {
    return (
      <Section title="原件高清大图" hint={hint}>
        {this.renderPictureGrid()}
      </Section>
    );
  }

  protected renderTexts() {
    return (
      <>
        <TextField
          placeholder="请输入手稿标题..."
          height={56}
          value={this.state.title}
          onChangeText={(title) => this.setState({ title })}
        />
        <TextField
          placeholder="请描述手稿的设计理念、图案的含义、适合部位、注意事项等..."
          height={120}
          value={this.state.describe}
          onChangeText={(describe) => this.setState({ describe })}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  publish: { fontSize: 15, color: colors.accent },
});
