import { expect, test } from './support/test';

test('a web page lends the header its title', async ({ phone }) => {
  await phone.open('WebView');
  await phone.see(/隐私/);
});

test('an address that is not a web page runs nothing in the page around it', async ({ phone, page }) => {
  for (const uri of [
    'javascript:void(parent.document.title="taken")',
    'data:text/html,<title>taken</title>',
  ]) {
    await phone.open('WebView', { params: { uri } });
    await expect(page.locator('iframe')).not.toHaveAttribute('src');
    await expect(page).toHaveTitle('Quorlin');
  }
});
