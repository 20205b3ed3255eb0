/*
 * Checks `downloadFile` against the sandbox's server and file system: a stored file is reused, and
 * failures answer null or fall back to a fresh download. Each case uses a file name of its own,
 * because a file left by another case would count as stored and skip the request.
 */
import { fileSystem } from '@/platform/fileSystem';
import { ORIGIN, server } from '@sandbox/testing';
import { downloadFile } from './downloadFile';

const PICTURE = `${ORIGIN}/cdn/qrcode`;

// The spies that throw would otherwise stay in place and break the cases that follow.
afterEach(() => jest.restoreAllMocks());

it('fetches a file once', async () => {
  expect(await downloadFile(PICTURE, 'Quorlin', 'once.jpg')).toBe('/storage/Quorlin/once.jpg');
  expect(await downloadFile(PICTURE, 'Quorlin', 'once.jpg')).toBe('/storage/Quorlin/once.jpg');
  expect(server.requests('GET /qrcode')).toHaveLength(1);
});

it('answers null for a refused download', async () => {
  server.fail('GET /qrcode', { status: 404 });
  expect(await downloadFile(PICTURE, 'Quorlin', 'refused.jpg')).toBeNull();
});

it('leaves nothing of a transfer that broke off, so that the next call fetches again', async () => {
  let partialPath = '';
  // The replacement serves one call only, so the inner `download` already reaches the real one:
  // the partial file is written first, and then the transfer fails.
  jest.spyOn(fileSystem, 'download').mockImplementationOnce(async (url, path) => {
    partialPath = path;
    await fileSystem.download(url, path);
    throw new Error('Connection reset');
  });

  expect(await downloadFile(PICTURE, 'Quorlin', 'broken.jpg')).toBeNull();
  expect(fileSystem.exists(partialPath)).toBe(false);
  expect(await downloadFile(PICTURE, 'Quorlin', 'broken.jpg')).toBe('/storage/Quorlin/broken.jpg');
  // One request came from the broken transfer, the other from the retry.
  expect(server.requests('GET /qrcode')).toHaveLength(2);
});

// Without a folder there is no path to answer, hence null. A failing `exists` merely counts as
// "not stored", so the file is downloaded and its path answered.
it.each([
  ['ensureFolder', null],
  ['exists', '/storage/Quorlin/exists.jpg'],
] as const)('when %s fails it answers %s', async (operation, answer) => {
  jest.spyOn(fileSystem, operation).mockImplementation(() => {
    throw new Error('Permission denied');
  });
  expect(await downloadFile(PICTURE, 'Quorlin', `${operation}.jpg`)).toBe(answer);
});
