import { readSetting, secureAddress } from './readSetting';
import { readEnvironment } from './settingRules';

test.each([
  ['https://api.example.com/', 'https://api.example.com'],
  ['http://127.0.0.1:3000/api', 'http://127.0.0.1:3000/api'],
  ['http://localhost', 'http://localhost'],
])('%s is a usable API address', (value, read) => {
  expect(readSetting('API_URL', value, secureAddress)).toBe(read);
});

test.each(['http://api.example.com', 'http://127.0.0.1.example.com', 'api.example.com', 'https://a b'])(
  '%s is refused with an error that names the setting',
  (value) => {
    expect(() => readSetting('API_URL', value, secureAddress)).toThrow('API_URL');
  },
);

test('a build takes placeholders for what is not set, and names the variable that is malformed', () => {
  const { EXPO_PUBLIC_CDN_URL, EXPO_PUBLIC_API_URL } = readEnvironment({
    EXPO_PUBLIC_API_URL: '',
    EXPO_PUBLIC_CDN_URL: 'https://cdn.example.com/',
  });
  expect([EXPO_PUBLIC_CDN_URL, EXPO_PUBLIC_API_URL]).toEqual([
    'https://cdn.example.com',
    'https://api.quorlin.example',
  ]);
  expect(() => readEnvironment({ EXPO_PUBLIC_TOKEN_FIRST_WORD: 'Demo' })).toThrow(
    'EXPO_PUBLIC_TOKEN_FIRST_WORD',
  );
});
