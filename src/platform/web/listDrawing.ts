import InteractionManager from 'react-native-web/dist/exports/InteractionManager';
import ListCell from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListCellRenderer';

const BATCH_DEADLINE_MS = 50;
/** A list gives a cell the first anew whenever it draws, and a sticky one the second. They always do the same. */
const RENEWED_HANDLERS = ['onCellFocusCapture', 'onCellLayout'];

function isSame(some: Record<string, unknown>, others: Record<string, unknown>) {
  const names = Object.keys(some);
  return (
    names.length === Object.keys(others).length &&
    names.every((name) => RENEWED_HANDLERS.includes(name) || some[name] === others[name])
  );
}

/** Lets lists draw their rows as soon as on a device, and no more often. */
export function drawListsAsOnDevice() {
  // Without a deadline a list draws its next rows only when the browser is idle, which can take seconds.
  InteractionManager.setDeadline(BATCH_DEADLINE_MS);
  // A device's cell is pure. The browser's would be redrawn whenever its list adds or drops others.
  ListCell.prototype.shouldComponentUpdate = function isChanged(props, { separatorProps }) {
    return !isSame(props, this.props) || !isSame(separatorProps, this.state.separatorProps);
  };
}
