/*
 * Lists and edits two sets of pictures: works, which are records in a shared table, and premises
 * photos, which are a plain array on the shop. Every change goes through managedShop first.
 */
import { ofShop } from '../../seed/shopRecords';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';
import { managedShop } from '../shops';

const ENVIRONMENT = '/new/company/accreditation/environment';

/** A shop's works, and the photos of its premises. */
export function companyPictures({ api, world }: Backend) {
  const { shopWorks } = world;

  api.get('/new/company/work/list', ({ fields }) => ({
    list: page(ofShop(shopWorks, fields.companyId), fields),
  }));
  api.post('/new/company/work', (call) => {
    const { companyId } = managedShop(world, call);
    // Added from last to first, so the request's first image is the last to enter the table.
    for (const image of listOf(call.fields.images).reverse())
      shopWorks.add({ _id: world.newId(), image, companyId });
  });
  api.delete('/new/company/work', (call) => {
    // Passes the shop that the work belongs to, so the check does not depend on a companyId in the
    // request.
    managedShop(world, call, shopWorks.get(call.fields._id).companyId);
    shopWorks.remove(call.fields._id);
  });

  api.get(ENVIRONMENT, ({ fields }) => page(world.companies.get(fields.companyId).environment ?? [], fields));
  api.put(ENVIRONMENT, (call) => {
    const shop = managedShop(world, call);
    // Appends to the present photos, while the update route below replaces the whole array.
    shop.environment = [...(shop.environment ?? []), ...listOf(call.fields.environment).map(world.cdn)];
  });
  api.put(`${ENVIRONMENT}/update`, (call) => {
    managedShop(world, call).environment = listOf(call.fields.environment);
  });
}
