import { expect, test, vi } from 'vitest';

test('Japanese words keep their endings in Chrome on Android, too, which has no list of such words', async () => {
  // It only tells hiragana from other letters.
  const segment = (text: string) =>
    Array.from(text.matchAll(/[ぁ-ゖ]+|[^ぁ-ゖ]+/g), ({ 0: segment, index }) => ({ segment, index }));
  vi.spyOn(Intl, 'Segmenter').mockImplementation(
    class {
      segment = segment;
    } as never,
  );
  vi.resetModules();
  const { wrapText } = await import('./wrap');
  const { lines } = wrapText('みんなにプレゼントをあげる', 7, (text) => text.length);
  expect(lines).toEqual(['みんなに', 'プレゼントを', 'あげる']);
});
