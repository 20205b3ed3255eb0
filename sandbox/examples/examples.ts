import type { routes } from '@/entry/routes';
import type { SandboxUser } from '../seed/personas';
import { circleExamples } from './circle';
import { examExamples } from './exam';
import type { Examples } from './example';
import { feedExamples } from './feed';
import { foundExamples } from './found';
import { homeExamples } from './home';
import { mediaExamples } from './media';
import { loginExamples } from './login';
import { mineExamples } from './mine';
import { picturesExamples } from './pictures';
import { publishExamples } from './publish';
import { userExamples } from './user';

export const examples: Examples<typeof routes> = {
  First: { user: 'fan' },
  Test: { user: 'fan' },
  iosInit: { user: 'tourist' },
  ...circleExamples,
  ...examExamples,
  ...feedExamples,
  ...foundExamples,
  ...homeExamples,
  ...mediaExamples,
  ...loginExamples,
  ...mineExamples,
  ...picturesExamples,
  ...publishExamples,
  ...userExamples,
};

/** The example of a route; a name that the layer does not have is opened by a fan. */
export function exampleOf(route: string, origin: string): { user: SandboxUser; params?: object } {
  const byName: Partial<Record<string, { user: SandboxUser; params?: object }>> = examples;
  const { user = 'fan', params } = byName[route] ?? {};
  return { user, params: typeof params === 'function' ? params(origin) : params };
}
