import { expect, test } from 'vitest';
import { ensureEndsWith, ensureStartsWith } from './affixes';
import { URL } from './URL';
import { URLSearchParams } from './URLSearchParams';

test.each([
  ['https://host:443/a/b', 'https://host/a/b'],
  ['http://host:443', 'http://host:443/'],
  ['HTTPS:/host?q=a+b#top', 'HTTPS://host/?q=a%20b#top'],
  ['http://host/p?a[]=1&a[]=2&x', 'http://host/p?a[]=1&a[]=2&x='],
])('%s is written as %s', (text, written) => {
  expect(new URL(text).toString()).toBe(written);
});

test.each(['/relative', 'blob:http://host/1', 'http://', 'http://host:x', 'ftp://host'])(
  '%s is refused',
  (text) => {
    expect(() => new URL(text)).toThrow('Invalid URL');
  },
);

test('an address can be changed part by part', () => {
  const url = new URL('http://host/a?old=1');
  url.search = '?new=2';
  url.hash = '#end';
  url.pathname = 'b';
  url.port = '8080';
  url.searchParams.append('c', 'д');
  expect(url.toString()).toBe('http://host:8080/b?new=2&c=%D0%B4#end');
  url.search = '?';
  expect([url.search, url.hash, url.searchParams.getAll('new')]).toEqual(['', 'end', null]);
});

test('a parameter keeps the place of its first value until it is set anew or all are sorted', () => {
  const params = new URLSearchParams();
  for (const [name, value] of [
    ['a', 1],
    ['b', 2],
    ['a', 3],
  ] as const)
    params.append(name, value);
  expect(params.toString()).toBe('a=1&a=3&b=2');
  params.set('a', 4);
  expect(params.toString()).toBe('b=2&a=4');
  params.sort();
  expect(params.entries()).toEqual([
    ['a', '4'],
    ['b', '2'],
  ]);
});

test('a value may contain "=" or be missing', () => {
  expect(new URLSearchParams('?a=b=c&x').entries()).toEqual([
    ['a', 'b=c'],
    ['x', ''],
  ]);
});

test('only the missing part of a prefix or suffix is added', () => {
  expect([ensureStartsWith('a', '/'), ensureStartsWith('/a', '//'), ensureStartsWith('', '/')]).toEqual([
    '/a',
    '//a',
    '/',
  ]);
  expect(['http', 'http:', 'http:/', 'http://'].map((text) => ensureEndsWith(text, '://'))).toEqual(
    Array(4).fill('http://'),
  );
});
