import { getOwnerInfo } from '@/app/store/store';

interface Content {
  text: string;
  /** A local file. */
  picture?: string;
}

/** What was refused, by user and place. */
const refusals = new Map<string, Content[]>();

function keepRefused(place: string, drafts: Content[]) {
  if (drafts.length > 0) refusals.set(place, drafts);
  else refusals.delete(place);
}

/**
 * Holds what is written in a field from which one thing after another is sent. Sending takes it out at once: the same press
 * can't send it twice, and the next text needn't wait. A refused draft comes back as soon as the field is free, if need be
 * at the same user's next visit, and then stays until it is sent or emptied.
 */
export class Composer<Draft extends Content> {
  draft: Draft;
  /** Where the field is, while it shows, and whose it is. */
  private place?: string;
  private underWay = 0;
  /** Where the last of those was written. */
  private sentFrom?: string;
  private isReturned = false;

  constructor(
    private readonly empty: Draft,
    private readonly draw: (draft: Draft) => unknown,
  ) {
    this.draft = empty;
  }

  /** Nothing is written, nor is the field meant for an answer to somebody. */
  get isFree() {
    return Object.values(this.draft).every((value) => !value);
  }

  /** The field's own words, or that something is under way: it has left the field, and may not be anywhere else yet. */
  hint(usual: string) {
    const isSending = this.underWay > 0 && this.sentFrom === this.place && this.isFree;
    return { accessibilityLabel: usual, placeholder: isSending ? '发送中…' : usual };
  }

  /** Call when the field appears. Answers what to call when it goes. */
  open(place: string) {
    this.place = `${getOwnerInfo().userId} ${place}`;
    this.takeBack();
    return () => {
      this.setAside();
      this.place = undefined;
    };
  }

  change(changes: Partial<Draft>) {
    this.show({ ...this.draft, ...changes });
  }

  /** For a field that forgets what was written when the user turns away. */
  forget(changes: Partial<Draft>) {
    if (!this.isReturned) this.change(changes);
    this.takeBack();
  }

  /** Makes room for something else: a refused draft keeps the place that it was written for. */
  setAside() {
    if (!this.isReturned || this.place === undefined) return;
    keepRefused(this.place, [this.draft, ...(refusals.get(this.place) ?? [])]);
    this.show(this.empty);
  }

  /** `action` answers false when the draft was refused. */
  async send(action: (draft: Draft) => Promise<boolean>) {
    // The second tap on what has just gone.
    if (this.isEmpty && this.underWay > 0) return;
    const { draft, place = '', isEmpty } = this;
    this.underWay += 1;
    this.sentFrom = this.place;
    this.show(this.empty);
    let isSent = false;
    try {
      isSent = await action(draft);
    } finally {
      this.underWay -= 1;
      if (!isSent && !isEmpty) keepRefused(place, [...(refusals.get(place) ?? []), draft]);
      this.takeBack();
    }
  }

  private get isEmpty() {
    return !this.draft.text && !this.draft.picture;
  }

  private show(draft: Draft) {
    this.draft = draft;
    if (this.isEmpty) this.isReturned = false;
    this.draw(draft);
  }

  private takeBack() {
    // The hint may have changed.
    this.change({});
    if (this.place === undefined || !this.isFree) return;
    const [draft, ...others] = (refusals.get(this.place) ?? []) as Draft[];
    if (!draft) return;
    keepRefused(this.place, others);
    this.isReturned = true;
    this.show(draft);
  }
}
