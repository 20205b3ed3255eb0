// Both start-up pages mount their screen through this file, so that its cost is the same on each side.
import 'expo';
import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';

declare global {
  interface Window {
    /** Runs the bundle's entry, which the build holds back. */
    runEntry(): void;
    /** Called once the first frame that shows the screen has been painted. */
    onDrawn(): void;
    /** Every route's screen, by the route's name. Asking loads them all. */
    loadScreens(): [name: string, screen: unknown][];
  }
}

const reportNextFrame = () => void requestAnimationFrame(() => setTimeout(window.onDrawn));

export function draw(Screen: ComponentType) {
  const container = document.getElementById('root');
  if (!container) throw new Error('The page has no element with the id "root".');
  new MutationObserver(reportNextFrame).observe(container, { childList: true });
  createRoot(container).render(<Screen />);
}
