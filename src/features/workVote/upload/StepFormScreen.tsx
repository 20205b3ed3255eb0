/*
 * Holds the shared form for the steps of a contest entry: photos, videos, a description and, for
 * some steps, a creative source. Subclasses supply a StepForm with the texts, limits and requests,
 * and the rest is driven from it. The state keeps the edited content next to the stored one, so
 * that leaving can tell whether there is something to lose. Saving runs through a fixed chain: the
 * checks, a dialog with a countdown, the checks again, the uploads, and then one request with
 * everything.
 */
import { createRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import type { Envelope } from '@/app/http/response';
import { withoutIndex } from '@/app/lists';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastError, toastMessage } from '@/app/toast';
import { asLocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { uploadPicturesAndVideos } from '@/app/upload/uploadVideos';
import { FormBody } from '@/components/forms/FormBody';
import { colors, pageMargin2 } from '@/components/styles';
import { EventBus, InitScreen, Input, PillButton } from '@/components/uiKit';
import { ContestService, SERVICE_CLEARANCE } from '../components/ContestService';
import { Red } from '../components/emphasis';
import { TickRow } from '../components/TickRow';
import type { CountdownHandle } from '../components/useReadingTime';
import { WorkVoteNumberTipDialog } from '../components/WorkVoteNumberTipDialog';
import { WorkVoteTipDialog } from '../components/WorkVoteTipDialog';
import { GroupType, type WorkVoteStep } from '../types';
import { isUnchanged, stepGap, type StepContent, type StepForm } from './stepForms';
import { PhotoSection, SourceSection, VideoSection } from './stepSections';
import { videoUpload } from './videoUpload';

interface State extends StepContent {
  /** The step as it was when the form opened. */
  stored: StepContent;
  /**
   * Undefined until one is chosen in this form; a step that offers sources can't be saved without
   * it.
   */
  source?: number;
  /**
   * The user's tick that the contest number is visible in all pictures and videos; saving does
   * nothing without it.
   */
  isSure: boolean;
  showBackDialog?: boolean;
  showAlertDialog?: boolean;
}

const CONFIRM_SECONDS = 10;

/**
 * Returns the content twice, once to edit and once as the stored reference. Both start with the
 * same arrays, so adding a photo or video has to build a new array: changing one in place would
 * alter the reference too, and the form would seem unchanged. Without an argument the result is an
 * empty step.
 */
function contentOf({ image_urls = [], video_url = [], content = '' }: WorkVoteStep = {}) {
  const stored: StepContent = { photoList: image_urls, videoList: video_url, description: content };
  return { ...stored, stored };
}

/** A save replaces the whole step, so one that was saved before is shown only once it has been read back. */
export abstract class StepFormScreen extends InitScreen<
  'WorkVoteUpload' | 'WorkVoteUploadNext' | 'WorkVoteUploadEnd',
  State
> {
  private readonly numberTip = createRef<CountdownHandle>();

  protected abstract getForm(isTattoo: boolean): StepForm;

  override getInitState(): State {
    return { ...contentOf(), isSure: false };
  }

  override onMount() {
    // The device's back key takes the same path as the header's back button, so both ask before
    // changes are dropped.
    this.lifetime.add(takeBackKey(this.nav, this._onBack));
    this.listen('imagePicker', (pictures) => isPickedFor(this.nav) && this.imageChanged(pictures));
    // Appends to the list as it is when the update runs, so videos already there are kept.
    this.listenOnTop('cameraVideo', (videos) =>
      this.setState(({ videoList }) => ({ videoList: videoList.concat(videos) })),
    );
  }

  override needInit() {
    // A step not saved before has nothing to read, and the form opens on the empty content from
    // getInitState.
    return !!this.navigationParams.isUpload;
  }

  override getDataByApi() {
    return this.form.read(this.navigationParams._id);
  }

  override onRefreshSuccess({ data }: Envelope<WorkVoteStep>) {
    // Replaces the edited content and the reference together, so a step just read back counts as
    // unchanged.
    return contentOf(data);
  }

  override rootStyle() {
    return styles.white;
  }

  override getHeaderProps() {
    return { title: this.navigationParams.title, back: true, onBack: this._onBack };
  }

  /**
   * The camera is given the room that is left: with nine videos allowed and four present, max is
   * 5. The save button turns pale without the tick but can still be pressed, since _showAlert
   * makes the decision.
   */
  override renderSuccessBody() {
    const { form } = this;
    const { photoList, videoList, description, source, isSure } = this.state;
    return (
      <FormBody contentContainerStyle={styles.content}>
        <PhotoSection
          form={form}
          entries={photoList}
          onAdd={this._onImagePress}
          onDelete={(index) => this.setState({ photoList: withoutIndex(photoList, index) })}
        />
        <VideoSection
          form={form}
          entries={videoList}
          onAdd={() =>
            navigation.push('CameraVideo', { right: true, max: form.maxVideos - videoList.length })
          }
          onDelete={(index) => this.setState({ videoList: withoutIndex(videoList, index) })}
        />
        {form.sources && (
          <SourceSection
            sources={form.sources}
            chosen={source}
            onChoose={(chosen) => this.setState({ source: chosen })}
          />
        )}
        <Input
          multiline
          placeholder={form.placeholder}
          value={description}
          style={styles.text}
          onChangeText={(text) => this.setState({ description: text })}
        />
        <TickRow ticked={isSure} onPress={() => this.setState({ isSure: !isSure })}>
          请确认所有照片/视频均包含<Red>比赛编号</Red>，避免参赛失败。
        </TickRow>
        <PillButton
          text="保存"
          height={46}
          color={isSure ? colors.accent : colors.faint}
          onPress={this._showAlert}
        />
      </FormBody>
    );
  }

  /**
   * Both dialogs are rendered all the time and shown by a flag. The number dialog depends on this,
   * as _showAlert calls it through its ref right after setting the flag.
   */
  override renderFloatViews() {
    return (
      <>
        {this.renderProgress()}
        <WorkVoteTipDialog
          visible={this.state.showBackDialog}
          title="放弃修改？"
          content="你的修改还未保存，确定要放弃这些修改吗？"
          cancelText="再看看"
          customText="放弃"
          custom={this.nav.close}
          onCancel={() => this.setState({ showBackDialog: false })}
        />
        <WorkVoteNumberTipDialog
          ref={this.numberTip}
          visible={this.state.showAlertDialog}
          time={CONFIRM_SECONDS}
          custom={this._confirm}
          onCancel={() => this.setState({ showAlertDialog: false })}
        />
        <ContestService overOverlays />
      </>
    );
  }

  private get form() {
    // Worked out anew from the route parameters on each use. Number lets a type given as text
    // match as well, and a missing type becomes NaN, which selects the wording for work that is
    // not a tattoo.
    return this.getForm(Number(this.navigationParams.type) === GroupType.tattoo);
  }

  /**
   * Shared by the picker and the event. It adds to the current list, because both deliver their
   * pictures some time after the press.
   */
  private imageChanged(pictures: PictureEntry[]) {
    this.setState(({ photoList }) => ({ photoList: [...photoList, ...pictures.map(asLocalPicture)] }));
  }

  /** Tells the user what is missing. */
  private isComplete() {
    // Yields just the first gap, in the order text, photos, videos, source, so the user is told of
    // one thing at a time.
    const gap = stepGap(this.form, this.state);
    toastError(gap);
    return !gap;
  }

  /**
   * Asks for no more than still fits: with a limit of 9 and 7 photos present, the picker is given
   * 2.
   */
  private readonly _onImagePress = oneAtATime(async () =>
    this.imageChanged(await pickPictures(this.form.maxPhotos - this.state.photoList.length, true)),
  );

  private readonly _onBack = () => {
    // Compares with the content as it was read. Equal content closes at once; otherwise the dialog
    // decides, and the screen closes when the user gives the changes up.
    if (isUnchanged(this.state, this.state.stored)) this.close();
    else this.setState({ showBackDialog: true });
  };

  private readonly _showAlert = () => {
    // An entry already submitted for judging is turned away first, whatever the form holds.
    if (this.navigationParams.workCommit) return toastError('您已提交评选');
    // The tick is tested before completeness, so a press without it ends silently and shows no
    // message about gaps.
    if (!this.state.isSure || !this.isComplete()) return;
    Keyboard.dismiss();
    this.setState({ showAlertDialog: true });
    // Starts the countdown at the moment the dialog is shown, not when it was mounted with the
    // form.
    this.numberTip.current?.start();
  };

  private readonly _confirm = () => {
    this.setState({ showAlertDialog: false });
    // Checked again on the state of this moment, as time has passed since the dialog opened.
    if (this.isComplete()) void this._save();
  };

  /**
   * Built while the object is being constructed, so nav must already be set by the base class.
   */
  private readonly _save = this.nav.sendAndLeave(async () => {
    // Read once before the first wait, so the uploaded files, the text and the source all come
    // from the same moment.
    const { photoList, videoList, description, source } = this.state;
    const urls = await uploadPicturesAndVideos(photoList, videoList, {
      onProgress: this.showProgress,
      ...videoUpload(this.form.videoRefusal),
    });
    // Without the URLs nothing is saved, and the form stays open with its content for another try.
    if (!urls) return;
    // The uploads are over, so their progress is taken down before the save request starts.
    this.showProgress(undefined);

    const res = await this.form.save({
      _id: this.navigationParams._id,
      image_urls: urls.pictures,
      video_url: urls.videos,
      content: description,
      originality: source,
    });
    // A refused save shows the server's message and keeps the form open; the event and the closing
    // below are for a success.
    if (!res.isOk) return toastMessage(res);
    toast('保存成功');
    // Names both the entry and the step, so that a listener can tell which part of which entry has
    // been saved.
    EventBus.fire('saveProgress', { entryId: this.navigationParams._id, step: this.form.step });
    this.close();
  });
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  content: { paddingHorizontal: pageMargin2, paddingBottom: SERVICE_CLEARANCE },
  text: { height: 110, marginTop: 14, padding: 0, lineHeight: 21 },
});
