/*
 * Builds the form for publishing a free design by filling in the steps that `IssueForm` leaves to
 * its subclasses. The draft takes its pictures from `image_urls`, and `submit` sends the uploaded
 * ones back under that same field. Price, stock and video are part of the shared draft type, but
 * this form neither shows nor checks them.
 */
import { StyleSheet } from 'react-native';
import type { Uploaded } from '@/components/listing/ListingForm';
import { TagsRow } from '@/components/listing/listingParts';
import { Body } from '@/components/uiKit';
import { postManuscriptAPI, putManuscriptAPI } from '../api';
import type { ManuscriptFields } from '../types';
import { IssueForm } from './IssueForm';
import { draftOf, freeRefusal, type IssueDraft } from './issueRules';
import { FreeIssueManuscriptTipDialog } from './tipDialogs';

/** The form of a design that is given away. */
export class MSIssueNewScreen extends IssueForm<'MSIssueNew'> {
  protected override readonly bar = { title: '免费发布' };

  override getInitState() {
    return draftOf(this.navigationParams, 'image_urls');
  }

  override refusal(draft: IssueDraft) {
    return freeRefusal(draft);
  }

  /**
   * An edit goes out through the POST call and a new design through the PUT call. `sent` is set
   * before the request starts, so it is filled even if the request then fails.
   */
  override submit(fields: ManuscriptFields, { pictures }: Uploaded) {
    const form = { ...fields, image_urls: pictures };
    this.sent = form;
    return (this.isEdit ? postManuscriptAPI : putManuscriptAPI)(form);
  }

  override renderTip() {
    return <FreeIssueManuscriptTipDialog />;
  }

  override renderBody() {
    return (
      <Body automaticallyAdjustKeyboardInsets contentContainerStyle={styles.content}>
        {this.renderPictures('请您上传细节清楚的高清大图')}
        {this.renderTexts()}
        <TagsRow tags={this.state.tags} />
      </Body>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: 50 },
});
