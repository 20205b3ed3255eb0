import { test as base, expect } from '@playwright/test';
import { serveSandbox } from '@sandbox/serveSandbox';
import { Phone } from './Phone';

interface Fixtures {
  /** This test's own servers. `sandbox.world` holds their data. */
  sandbox: Awaited<ReturnType<typeof serveSandbox>>;
  phone: Phone;
}

export const test = base.extend<Fixtures>({
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads a fixture's needs from this pattern.
  sandbox: async ({}, provide) => {
    const sandbox = await serveSandbox();
    await provide(sandbox);
    sandbox.close();
  },

  phone: async ({ page, sandbox }, provide) => {
    const phone = await Phone.create(page, sandbox.origin);
    await provide(phone);
    expect(phone.faults).toEqual([]);
  },
});

export { expect };
