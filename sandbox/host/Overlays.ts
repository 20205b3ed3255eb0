import type { ReactNode } from 'react';
import { Watched } from '@/app/Watched';
import type { Delayed } from './Delayed';

const TOAST_MS = 2000;

interface Sheet {
  key: number;
  view: ReactNode;
  cancel(): void;
}

/** What the host draws above the screens: its sheets, and one toast at a time. */
export class Overlays {
  readonly sheets = new Watched<Sheet[]>([]);
  readonly toast = new Watched<{ text: string; succeeded: boolean } | undefined>(undefined);
  private lastKey = 0;
  private toastTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly delayed: Delayed,
    private readonly maySheetsOpen: () => boolean,
  ) {}

  /** Resolves with the user's answer, or with undefined when they cancel. A sheet that may not open never answers. */
  ask<Answer>(draw: (onAnswer: (answer?: Answer) => void) => ReactNode): Promise<Answer | undefined> {
    return new Promise((resolve) => {
      if (!this.maySheetsOpen()) return;
      this.lastKey += 1;
      const key = this.lastKey;
      const close = (answer?: Answer) => {
        this.sheets.set(this.sheets.get().filter((sheet) => sheet.key !== key));
        resolve(answer);
      };
      const sheet = { key, view: draw(close), cancel: () => close() };
      this.delayed.add(() => this.sheets.set([...this.sheets.get(), sheet]));
    });
  }

  /** Answers whether there was a sheet to cancel. */
  cancelTopSheet() {
    const sheet = this.sheets.get().at(-1);
    sheet?.cancel();
    return sheet !== undefined;
  }

  showToast(text: string, succeeded = true) {
    clearTimeout(this.toastTimer);
    this.toast.set({ text, succeeded });
    this.toastTimer = setTimeout(() => this.toast.set(undefined), TOAST_MS);
  }

  clear() {
    clearTimeout(this.toastTimer);
    this.toast.set(undefined);
    this.sheets.set([]);
  }
}
