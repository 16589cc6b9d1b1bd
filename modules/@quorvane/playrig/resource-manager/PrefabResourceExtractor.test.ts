import { expect, test } from 'vitest';
import { PrefabResourceExtractor } from './PrefabResourceExtractor';

test('every prefab of a window is found once, and before those nested in its entry', () => {
  const window = {
    layouts: {
      header: { prefab: 'header' },
      content: { controls: [{ prefab: 'button' }, { prefab: 'header' }], prefab: 'content', title: null },
    },
    prefab: 'window',
  };
  const extractor = new PrefabResourceExtractor();
  expect(extractor.extract(window)).toEqual(['window', 'header', 'content', 'button']);
  expect(extractor.extract({ layouts: [] })).toEqual([]);
});
