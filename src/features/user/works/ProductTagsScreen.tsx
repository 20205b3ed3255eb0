import { withoutIndex } from '@/app/lists';
import { CustomTagDialog } from '@/components/tags/CustomTagDialog';
import { hasRoom, readCustomTag, TagChooserBar, TagSection } from '@/components/tags/tagChooser';
import { Body, Chip, EventBus, Screen } from '@/components/uiKit';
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
    return <TagChooserBar onDone={this._done} />;
  }

  override renderBody() {
    const { choice } = this.state;
    return (
      <Body>
        {OFFERED_GROUPS.map((group) => (
          <TagSection key={group.key} group={group}>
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
          </TagSection>
        ))}
        <TagSection group={ELEMENT_GROUP}>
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
        </TagSection>
      </Body>
    );
  }

  override renderFloatViews() {
    return (
      <CustomTagDialog visible={this.state.showDialog} onCancel={this._hideDialog} custom={this._custom} />
    );
  }

  private hasRoom(group: TagGroup) {
    return hasRoom(group, this.state.choice[group.key]);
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
    const element = readCustomTag(typed);
    if (!element) return;
    this.add(ELEMENT_GROUP, element);
    this._hideDialog();
  };

  private readonly _done = () => {
    EventBus.fire('productTagsChange', writeTags(this.state.choice));
    this.close();
  };
}
