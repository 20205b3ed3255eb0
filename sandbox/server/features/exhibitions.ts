/*
 * Serves exhibitions from the seeded world: the places to filter by, the filtered list, one
 * exhibition with its comments, and the favorite switch. List and detail leave the comments out,
 * and a route of their own pages them. Favorites are kept per user in world.favorites, which
 * detail reads back for the viewer.
 */
import type { ExhibitionPlace } from '@/features/workVote/exhibition/api';
import type { StoredExhibition } from '../../seed/exhibitions';
import type { Backend } from '../Endpoints';
import { page } from '../paging';

const TimeSort = { soonest: '2', over: '3' };

const distinct = (names: (string | undefined)[]) => [...new Set(names)];

const summary = ({ comment_list: _comments, ...exhibition }: StoredExhibition) => exhibition;

export function exhibitions({ api, world }: Backend) {
  const { all } = world.exhibitions;

  api.get('new/exhibition/category', (): ExhibitionPlace[] => [
    { countryName: '全部', cityList: [] },
    ...distinct(all.map(({ sponsorCountry }) => sponsorCountry)).map((countryName) => {
      const cities = all.filter(({ sponsorCountry }) => sponsorCountry === countryName);
      // Putting 全部 inside distinct keeps it first, since a Set holds its values in the order they
      // were first added.
      const names = distinct(['全部', ...cities.map(({ sponsorCity }) => sponsorCity)]);
      return { countryName, cityList: names.map((cityName) => ({ cityName })) };
    }),
  ]);

  api.get('new/feeds/exhibition/list', ({ fields }) => {
    const keys = ['sponsorCountry', 'sponsorCity', 'exhibitionType'] as const;
    // An absent or empty field filters nothing. Request fields are compared as text, so the stored
    // value goes through String first.
    let found = all.filter((item) => keys.every((key) => !fields[key] || String(item[key]) === fields[key]));
    if (fields.timeSort === TimeSort.over) found = found.filter(({ stop_time }) => stop_time < Date.now());
    // The filter above has already made a new array, so sorting cannot reorder world.exhibitions.
    // An exhibition that stops at this very moment still counts as running.
    if (fields.timeSort === TimeSort.soonest)
      found = found
        .filter(({ stop_time }) => stop_time >= Date.now())
        .sort((a, b) => a.stop_time - b.stop_time);
    return { list: page(found, fields).map(summary) };
  });

  api.get('new/exhibition/detail', ({ fields, viewer }) => ({
    ...summary(world.exhibitions.get(fields._id)),
    isFavorite: world.favorites.has(viewer?.userId, fields._id),
  }));

  api.get('new/exhibition/detail/comment', ({ fields, show }) => {
    const { comment_list } = world.exhibitions.get(fields._id);
    return { list: page(comment_list, fields).map(show.comment), count: comment_list.length };
  });

  api.toggle('new/feeds/exhibition/favorites', ({ user, fields }, on) => {
    world.favorites.set(user.userId, world.exhibitions.get(fields._id)._id, on);
  });
}
