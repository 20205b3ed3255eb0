/**
 * Tests for a textarea or input, ruling out null, checkboxes, radios, file inputs and readonly
 * fields.
 */
const TEXT_FIELD = 'textarea, input:not([type=checkbox], [type=radio], [type=file])';

export function isTextField(target: EventTarget | null): target is HTMLElement {
  return target instanceof HTMLElement && target.matches(TEXT_FIELD) && !target.hasAttribute('readonly');
}
