import qs from 'qs';
import type { Destinations } from '@/app/navigation/routeParams';

type Query = Record<string, string | undefined>;

type Target = [name: keyof Destinations, pickParams?: (query: Query) => Query];

const whole = (query: Query) => query;

const TARGETS = new Map<string, Target>([
  ['workVoteTeamDetail', ['WorkVoteMyTeam', ({ workVoteTeamId }) => ({ workVoteTeamId })]],
  ['workVoteTeam', ['WorkVoteTeam']],
  ['workVoteDetail', ['WorkVoteDetail', ({ workVoteId }) => ({ workVoteId })]],
  ['workVote', ['WorkVoteHome']],
  ['interLocutionDetail', ['QuestionAndAnswer', ({ interLocutionId }) => ({ _id: interLocutionId })]],
  ['interLocution', ['InterLocutionList']],
  ['topicDetail', ['TopicDetail', whole]],
  ['exhibition', ['ExhibitionActivities']],
  ['exhibitionDetail', ['ExhibitionDetail', whole]],
  ['mall', ['MarketHomeHasBack']],
  ['tattooPreferential', ['tattooPreferentialList']],
  ['tattooPreferentialDetail', ['feedDetail', whole]],
  ['youZanKeTang', ['youZanKeTang']],
  ['specialTattoo', ['SalesTattooList']],
  ['specialTattooDetail', ['SalesDetail', ({ _id }) => ({ _id })]],
]);

/** A flat record of texts: brackets in a name mean nothing, and a bad escape stays as it is. */
function readQuery(text = ''): Query {
  const values = qs.parse(text, { depth: 0, duplicates: 'last' }) as Record<string, string | string[]>;
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
}

/** Where a system message's link leads. A path that the table lacks is itself the name of a screen. */
export function targetOfLink(link: string): { name: string; params?: Query } {
  const [path = '', queryText] = link.split('?');
  const [name, pickParams] = TARGETS.get(path) ?? [path, queryText === undefined ? undefined : whole];
  return { name, params: pickParams?.(readQuery(queryText)) };
}
