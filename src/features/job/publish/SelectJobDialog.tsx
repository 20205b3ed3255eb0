/*
 * Offers the list of positions as an action sheet that its owner opens through a ref. Visibility
 * is kept here, and the chosen label goes out through selectedJob.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { getJobList } from '../positions';

/** What a reference to the picker holds. */
export interface SelectJobDialog {
  toggle(): void;
}

interface Props {
  selectedJob: (label: string) => unknown;
  ref?: Ref<SelectJobDialog>;
}

export function SelectJobDialog({ selectedJob, ref }: Props) {
  const [visible, setVisible] = useState(false);
  // The updater form flips the current value, so the handle never acts on an outdated one.
  useImperativeHandle(ref, () => ({ toggle: () => setVisible((shown) => !shown) }));

  // Hides the sheet first, then reports; cancelling hides it without a report.
  function choose(label: string) {
    setVisible(false);
    selectedJob(label);
  }

  return (
    <ActionSheet
      visible={visible}
      actions={getJobList().map((text) => ({ text, onPress: () => choose(text) }))}
      cancelText="取 消"
      onCancel={() => setVisible(false)}
    />
  );
}
