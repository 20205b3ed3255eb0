import { targetOfLink } from './messageLink';

test.each([
  ['workVoteDetail?workVoteId=12&x=1', 'WorkVoteDetail', { workVoteId: '12' }],
  ['interLocutionDetail', 'QuestionAndAnswer', {}],
  ['exhibition?_id=1', 'ExhibitionActivities', undefined],
  ['specialTattooDetail?_id=7?_id=8', 'SalesDetail', { _id: '7' }],
  ['topicDetail?a[b]=1&c[]=2&d=1&d=2', 'TopicDetail', { 'a[b]': '1', 'c[]': '2', d: '2' }],
  ['User?name=%E7%BA%B9+身&off=50%', 'User', { name: '纹 身', off: '50%' }],
  ['User?', 'User', {}],
  ['constructor', 'constructor', undefined],
])('%s opens %s', (link, name, params) => {
  expect(targetOfLink(link)).toEqual({ name, params });
});
