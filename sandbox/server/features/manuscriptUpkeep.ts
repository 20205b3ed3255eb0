/*
 * Lets authors and staff publish and change manuscripts, and serves the words for tagging and
 * searching them. Changes to an existing manuscript pass through one permission check that returns
 * the stored record, which is then altered in place. Paid and free manuscripts have separate paths
 * but the same handlers, since the record is found by its id alone.
 */
import { isStaff } from '@/app/roles';
import { motifs } from '../../seed/pictures';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { addManuscript, readManuscriptForm } from '../manuscriptForm';
import { refuse } from '../refuse';
import { requireStaff } from '../requireStaff';

/** Publishing, editing, shelving, featuring and collecting manuscripts, and the words that they are tagged with. */
export function manuscriptUpkeep({ api, world }: Backend) {
  // The author or a staff member gets the stored record; others are refused with 403.
  function managed({ user, fields }: Call) {
    const design = world.manuscripts.get(fields._id);
    return design.userInfo.userId === user.userId || isStaff(user) ? design : refuse(403, '没有权限');
  }

  // PUT turns a switch on with 1 and DELETE turns it off with 0. The void keeps the changed record
  // out of the answer.
  function setSwitch(path: string, set: (call: Call, value: number) => unknown) {
    api.put(path, (call) => void set(call, 1));
    api.delete(path, (call) => void set(call, 0));
  }

  api.put('/new/free/manuscript', (call) => addManuscript(world, call));
  api.post('/new/feeds', (call) => {
    // The permission check is evaluated first, so the form is not applied to another's manuscript.
    // The edited record then goes to the review desk as a listing.
    world.reviewDesk.submitListing(Object.assign(managed(call), readManuscriptForm(call.fields)));
  });
  api.delete('/new/free/manuscript', (call) => world.manuscripts.remove(managed(call)._id));

  for (const kind of ['feeds/manuscript', 'feeds/free/manuscript']) {
    setSwitch(`/new/${kind}/status`, (call, sale) => Object.assign(managed(call), { sale }));
    setSwitch(`/new/admin/${kind}/recommend`, (call, recommend) => {
      // Needed besides managed, which would also let the author through.
      requireStaff(call);
      managed(call).recommend = recommend;
    });
    api.toggle(`/new/${kind}/favorites`, ({ user, fields }, on) => {
      // Looked up first, so that the id stored is that of an existing manuscript.
      world.favorites.set(user.userId, world.manuscripts.get(fields._id)._id, on);
    });
  }

  const styles = [...new Set(Object.values(motifs).map(({ style }) => style))];
  const elements = Object.values(motifs).map(({ element }) => element);
  // The first names, as many as highlighted says, get recommend 1. With 2, 锦鲤 and 水墨 are marked
  // and the other four are not; by default none is.
  const group = (title: string, names: string[], highlighted = 0) => ({
    title,
    list: names.map((name, index) => ({ title: name, recommend: Number(index < highlighted) })),
  });

  api.get('/new/feeds/free/manuscript/tag/list', () => ({ recommendTag: styles }));
  api.get('/new/feeds/free/manuscript/search/category/list', () => [
    group('热门分类', ['锦鲤', '水墨', '蝴蝶', '新传统', '莲花', '点刺'], 2),
    group('风格', styles),
    group('元素', elements),
  ]);
  api.get('/new/free/manuscripts/category/list', () => group('风格', styles));
}
