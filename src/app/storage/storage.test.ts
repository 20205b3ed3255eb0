/*
 * Saves one entry in both stores, then compares what each still loads after `appGlobals()`.
 */
import { appGlobals } from '../globals';
import { memory, storage } from './storage';

test('only the persistent store outlives the process', async () => {
  for (const store of [storage, memory]) await store.save({ key: 'tip', data: { value: true } });
  expect(await memory.load({ key: 'tip' })).toEqual({ value: true });

  appGlobals();
  expect(await storage.load({ key: 'tip' })).toEqual({ value: true });
  // Without a backing, an emptied cache leaves `load` nothing but its error, which names the key.
  await expect(memory.load({ key: 'tip' })).rejects.toThrow('tip');
});
