import { isRecord } from '../json';

type Change = (body: unknown) => void;

/** For each request on its way, the changes that have been accepted since it was sent. */
const running = new Set<Change[]>();

/** Call as a request is sent. The answer is to be called with the reply's body, whatever became of the request. */
export function awaitReply(): Change {
  const changes: Change[] = [];
  running.add(changes);
  return (body) => {
    running.delete(changes);
    for (const change of changes) change(body);
  };
}

function changeRecord(body: unknown, _id: string, change: (record: object) => object) {
  if (Array.isArray(body)) for (const item of body) changeRecord(item, _id, change);
  else if (isRecord(body)) {
    if (body._id === _id) Object.assign(body, change(body));
    changeRecord(Object.values(body), _id, change);
  }
}

/** Makes a change that the server has accepted in every reply that may not know of it yet, wherever that holds the record. */
export function changeInReplies<Item extends { _id: string }>(
  { _id }: Item,
  change: (record: Item) => Partial<Item>,
) {
  for (const changes of running) {
    changes.push((body) => changeRecord(body, _id, (record) => change(record as Item)));
  }
}
