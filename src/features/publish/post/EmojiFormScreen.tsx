import KeyboardIcon from 'lucide-react-native/icons/keyboard';
import Smile from 'lucide-react-native/icons/smile';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedDraft } from '@/app/api/publishing';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { SquareTab } from '@/app/navigation/squareTabs';
import type { Topic } from '@/app/records/topic';
import { namesToCodes } from '@/components/emoji/bracketNames';
import type { HostTextInput } from '@/components/inputs/HostTextInput';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { EventBus, Horizontal, IconButton } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { holdsContactWords, postDraft } from './postDraft';
import { PostFormScreen } from './PostFormScreen';

const COMMUNITY_RELOAD_DELAY_MS = 500;

/** A post form whose text lives in the host's input, with an emoji panel. */
export abstract class EmojiFormScreen<Route extends RouteName, State extends object> extends PostFormScreen<
  Route,
  State,
  { isEmotionsVisible?: boolean }
> {
  protected readonly input = createRef<HostTextInput>();

  /** The record last built for sending. */
  protected data: FeedDraft = {};

  protected abstract _toggleEmotions(): void;

  _isContentValid(text: string) {
    return !holdsContactWords(text);
  }

  protected requireNoContact() {
    return (
      this._isContentValid(this.state.content) ||
      this.refuse('为确保信息安全，动态内容中不能含有微信和电话信息')
    );
  }

  protected draftWith(images?: string[], topic?: Topic) {
    return postDraft({ content: namesToCodes(this.state.content), atUser: this.state.atUser, images, topic });
  }

  /** Hands the published post to the host, which on Android also closes the form. */
  protected finishInCommunity() {
    const handOver = () => navigation.finishAddFeed(this.data);
    if (isIOS) this.closeScreens(-1, true, handOver);
    else this.nav.leave(handOver);
    // This timer must outlive the form.
    setTimeout(
      () => EventBus.fire('PublishThenScrollTop', { tab: SquareTab.latest }),
      COMMUNITY_RELOAD_DELAY_MS,
    );
  }

  protected showEmotions(isEmotionsVisible: boolean) {
    void this.setAsyncState({ isEmotionsVisible });
  }

  protected readonly closeEmotions = () => this.showEmotions(false);

  protected readonly insertEmoji = (code: string) => this.input.current?.insert(code);

  protected get inputProps() {
    return {
      ref: this.input,
      publish: true,
      height: 140,
      onChangeText: this.contentChange,
      onKeyboardShow: this.closeEmotions,
    };
  }

  /** The emoji key and the mention chip. */
  protected renderTools(keyLeadsToKeyboard = false) {
    return (
      <Horizontal style={[commonStyles.row, styles.tools]}>
        <IconButton
          icon={keyLeadsToKeyboard ? KeyboardIcon : Smile}
          label={keyLeadsToKeyboard ? '打开键盘' : '打开表情'}
          size={26}
          strokeWidth={1.5}
          color={colors.secondary}
          onPress={() => this._toggleEmotions()}
        />
        {this.renderAtChip()}
      </Horizontal>
    );
  }
}

const styles = StyleSheet.create({
  tools: { gap: 14, height: 44, paddingHorizontal: pageMargin2 },
});
