/**
 * Opens the browser's file dialog through an input that is not attached to the page, and hands
 * over object URLs for at most `max` files.
 */
function openFileChooser(accept: string, max: number, onPicked: (paths: string[]) => void) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, multiple: max > 1 });
  // Cancelling the dialog fires no change event, so `onPicked` is not called then.
  input.addEventListener('change', () =>
    onPicked(Array.from(input.files ?? [], (file) => URL.createObjectURL(file)).slice(0, max)),
  );
  input.click();
}

/** Only a browser has a disk to pick from. */
export const pickFromDisk = typeof document === 'undefined' ? undefined : openFileChooser;
