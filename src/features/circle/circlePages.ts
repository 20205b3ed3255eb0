import { openHostPage } from '@/app/host/hostPages';
import { navigation } from '@/app/navigation/navigation';
import { openCircle } from '@/features/feed/actions/open';

/** The class of the circles that the user has joined, which the client makes up. */
export const JOINED_CLASS_ID = '11111111';

/** Opens a circle on its latest posts. */
export const openJoinedCircle = (topicId: string) => openCircle(topicId, { from: 1 });

export const openAllTopics = () => openHostPage('topicList');

export const openCircleClass = (_id = JOINED_CLASS_ID) => navigation.push('CircleClassify', { _id });
