import { exampleGroups, exampleOf } from '../../examples/examples';
import { useHost } from '../HostContext';
import { MenuPage } from './MenuPage';

export const HOST_MENU = 'HostMenu';

/** The ways into routes that no screen of the layer leads to. A real host has its own. */
export function HostMenu() {
  const { screens, origin } = useHost().core;
  const groups = Object.values(exampleGroups).map((group) =>
    Object.entries(group)
      .filter(([, { hostOnly }]) => hostOnly)
      .map(([route, { title }]) => ({
        title,
        note: route,
        open: () => screens.push(route, exampleOf(route, origin).params),
      })),
  );

  return <MenuPage title="宿主入口" groups={groups.filter((rows) => rows.length > 0)} />;
}
