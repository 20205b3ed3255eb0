import { parseList } from '@/app/json';
import { withoutIndex } from '@/app/lists';
import { toastFailure } from '@/app/toast';
import { CustomTagDialog } from '@/components/tags/CustomTagDialog';
import { hasRoom, readCustomTag, TagChooserBar, TagSection } from '@/components/tags/tagChooser';
import { Body, Chip, EventBus, Screen } from '@/components/uiKit';
import { getTagListAPI } from '../listApi';

const STYLES = { title: '风格', limit: 2 };
const ELEMENTS = { title: '元素', limit: 3 };

type Kind = 'styleTags' | 'elementTags';

/** A tag that came with the form has no kind until the offered styles are known. */
interface ChosenTag {
  tag: string;
  kind?: Kind;
}

interface State {
  /** In the order of choice. */
  chosen: ChosenTag[];
  recommendTag: string[];
  showDialog: boolean;
}

export class MSChoiceTagsScreen extends Screen<'MSChoiceTags', State> {
  override getInitState(): State {
    const chosen = parseList<string>(this.navigationParams.tempArray).map((tag) => ({ tag }));
    return { chosen, recommendTag: [], showDialog: false };
  }

  override onMount() {
    void this.fetchStyles();
  }

  override renderHeader() {
    return <TagChooserBar onDone={this._done} />;
  }

  override renderBody() {
    const elements = this.tagsOf('elementTags');
    return (
      <Body>
        <TagSection group={STYLES}>
          {this.state.recommendTag.map((tag, index) => {
            const selected = this.state.chosen.some((held) => held.tag === tag);
            return (
              <Chip
                key={index}
                text={tag}
                selected={selected}
                look={selected ? 'dark' : 'outlined'}
                onPress={() => this.toggleStyle(tag)}
              />
            );
          })}
        </TagSection>
        <TagSection group={ELEMENTS}>
          {elements.map((tag, index) => (
            <Chip
              key={index}
              selected
              text={tag}
              look="dark"
              onPress={() => this.remove(tag, 'elementTags')}
            />
          ))}
          <Chip
            text="自定义"
            look="dashed"
            onPress={() => this.setState({ showDialog: hasRoom(ELEMENTS, elements) })}
          />
        </TagSection>
      </Body>
    );
  }

  override renderFloatViews() {
    return (
      <CustomTagDialog
        visible={this.state.showDialog}
        custom={this._custom}
        onCancel={() => this.setState({ showDialog: false })}
      />
    );
  }

  private async fetchStyles() {
    const res = await getTagListAPI();
    if (!res.isOk) return toastFailure(res);
    const recommendTag = res.data.data?.recommendTag ?? [];
    const sorted = ({ tag, kind }: ChosenTag): ChosenTag => ({
      tag,
      kind: kind ?? (recommendTag.includes(tag) ? 'styleTags' : 'elementTags'),
    });
    this.setState(({ chosen }) => ({ recommendTag, chosen: chosen.map(sorted) }));
  }

  private tagsOf(kind: Kind) {
    return this.state.chosen.filter((held) => held.kind === kind).map(({ tag }) => tag);
  }

  private toggleStyle(tag: string) {
    const styleTags = this.tagsOf('styleTags');
    if (styleTags.includes(tag)) this.remove(tag, 'styleTags');
    else if (hasRoom(STYLES, styleTags))
      this.setState({ chosen: [...this.state.chosen, { tag, kind: 'styleTags' }] });
  }

  private remove(tag: string, kind: Kind) {
    const { chosen } = this.state;
    const place = chosen.findIndex((held) => held.tag === tag && held.kind === kind);
    this.setState({ chosen: withoutIndex(chosen, place) });
  }

  private readonly _custom = (typed: string) => {
    const tag = readCustomTag(typed);
    if (tag)
      this.setState({ chosen: [...this.state.chosen, { tag, kind: 'elementTags' }], showDialog: false });
  };

  private readonly _done = () => {
    if (this.nav.isGone) return;
    const genreTagStr = (['styleTags', 'elementTags'] as const)
      .filter((kind) => this.tagsOf(kind).length > 0)
      .map((kind) => `${kind}:${this.tagsOf(kind).join('#')}`)
      .join('##');
    EventBus.fire('choiceTags', { tags: this.state.chosen.map(({ tag }) => tag), genreTagStr });
    this.close();
  };
}
