import Orbit from 'lucide-react-native/icons/orbit';
import { StyleSheet } from 'react-native';
import { parseJson } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import type { Topic } from '@/app/records/topic';
import { FormBody } from '@/components/forms/FormBody';
import { pageMargin2 } from '@/components/styles';
import { Divider, EventBus, Horizontal, Input } from '@/components/uiKit';
import { FormChip } from './FormChip';
import { postDraft } from './postDraft';
import { PostFormScreen } from './PostFormScreen';

/** The plain form of a post that must go into a circle. */
export class PublishTopicScreen extends PostFormScreen<'PublishTopic', { topic?: Topic }> {
  override getInitState() {
    return { topic: parseJson<Topic>(this.navigationParams.topic) };
  }

  override onMount() {
    this.listenOnTop('topicSelected', (topic) => this.setState({ topic }));
  }

  override _validateData() {
    return this.requireContent() && (!!this.state.topic || this.refuse('请选择话题'));
  }

  override _getSubmitData(images?: string[]) {
    const { content, topic, atUser } = this.state;
    return postDraft({ content, images, topic, atUser });
  }

  override _submitSuccess() {
    this.tellJoined(this.state.topic);
    this.close();
    EventBus.fire('TopicPublishReload');
  }

  override renderBody() {
    const { content, topic } = this.state;
    return (
      <FormBody>
        <Divider />
        <Input
          multiline
          placeholder="请发布与圈子相关的内容，否则会被删除哦！"
          value={content}
          style={styles.input}
          onChangeText={this.contentChange}
        />
        {this._getPicPickerWithoutTitle()}
        <Horizontal style={styles.chips}>
          <FormChip
            icon={Orbit}
            text={topic ? topic.originalTitle : '添加圈子'}
            chosen={!!topic}
            clearLabel="移除圈子"
            onPress={this._toTopic}
            onClear={() => this.setState({ topic: undefined })}
          />
          {this.renderAtChip()}
        </Horizontal>
      </FormBody>
    );
  }

  protected override get canPublish() {
    return this.hasContent && !!this.state.topic;
  }

  private readonly _toTopic = () => {
    if (!this.state.topic) navigation.push('SelectTopic');
  };
}

const styles = StyleSheet.create({
  input: { height: 140, padding: pageMargin2, fontSize: 15, lineHeight: 22 },
  chips: { gap: 10, paddingHorizontal: pageMargin2, paddingBottom: 40 },
});
