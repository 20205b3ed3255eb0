import { createRoot } from 'react-dom/client';
import { HostView } from '../host/HostView';
import { Workbench } from './panel/Workbench';
import { reloadWithServers } from './reloadWithServers';
import { startPhone } from './startPhone';

const container = document.getElementById('root');
if (!container) throw new Error('The page has no element with the id "root".');
// A root that throws is kept from taking the others down, but its exception is still an uncaught one.
const root = createRoot(container, { onCaughtError: (error) => reportError(error) });

// Modules are evaluated on first use, so the layer stays unloaded until `startPhone` has given it its host.
if (location.pathname.startsWith('/phone'))
  void startPhone().then((host) => root.render(<HostView host={host} />));
else root.render(<Workbench />);

if (__DEV__) reloadWithServers();
