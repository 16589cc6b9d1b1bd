import { expect, test } from 'vitest';
import { SocialRequest } from './SocialRequest';

test('a social request is in the language of its sender, and ignores empty and unknown values', () => {
  const i18n = { t: (key: string, params: object) => `${key} ${JSON.stringify(params)}` };
  const request = new SocialRequest({ i18n }, { message: 'gift', messageParams: { n: 5 }, title: '' });
  request.setData({ message: '', image: 'gift.png', unknown: 1 } as object);
  expect([request.title, request.message, request.image]).toEqual(['', 'gift {"n":5}', 'gift.png']);
  expect(request.getData()).toMatchObject({ title: null, buttonParams: {} });
  expect(request.getData()).not.toHaveProperty('unknown');
});
