import { bundles, gameSource, type JsonAsset, loadAsset } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { languages } from '#scripts/configs/general/languages';
import { localeModules } from './localeModules';

test('the game finds the texts of each folder among its resources', async () => {
  const fetch = async () => new Response('', { status: 404 });
  bundles.setSource(gameSource({ fetch, modules: localeModules }));
  for (const folder of languages.languageLocalesPaths) {
    const { json } = await loadAsset<JsonAsset<object>>(`resources/locales/${folder}/en`);
    expect(Object.keys(json).length).toBeGreaterThan(10);
  }
  bundles.setSource(null);
});
