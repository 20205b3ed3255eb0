import { readSetting, secureAddress } from './readSetting';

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
