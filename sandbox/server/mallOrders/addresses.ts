/*
 * Lets buyers keep their delivery addresses. Each route works through `own`, so an address of
 * another user gets the same 404 as an unknown id.
 */
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';

const sentAddress = ({ fields: { receiver_name, phone, province, city, place } }: Call) => ({
  receiver_name,
  phone,
  province,
  city,
  place,
});

export function serveAddresses({ market, world }: Backend) {
  const { addresses } = world.buyers;
  const own = ({ user }: Call) => addresses.all.filter(({ userId }) => userId === user.userId);
  const named = (call: Call) =>
    own(call).find(({ _id }) => _id === call.fields._id) ?? refuse(404, '地址不存在');

  market.get('/user/address', own);
  // The count is taken before the address is added, so a user's first one gets `latestUse` 1.
  market.post('/user/address', (call) =>
    addresses.add({
      ...sentAddress(call),
      _id: world.newId(),
      userId: call.user.userId,
      latestUse: Number(own(call).length === 0),
    }),
  );
  market.put('/user/address', (call) => Object.assign(named(call), sentAddress(call)));
  market.delete('/user/address', (call) => addresses.remove(named(call)._id));
  market.post('/user/address/default', (call) => {
    const chosen = named(call);
    // Rewrites them all, which leaves exactly one default.
    for (const address of own(call)) address.latestUse = Number(address === chosen);
  });
}
