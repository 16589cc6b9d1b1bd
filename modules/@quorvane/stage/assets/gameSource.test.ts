import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { node } from '../nodes';
import type { SkeletonData } from '../skeleton/SkeletonData';
import type { ArtIndex } from './artFiles';
import { bundles } from './bundles';
import { Font } from './Font';
import { gameSource } from './gameSource';
import { getAsset, instantiateFrom, loadAsset } from './loadAsset';
import { AudioClip, type JsonAsset } from './media';
import { definePrefab } from './Prefab';
import { setSheetPreparer } from './Sheet';
import { Atlas, SpriteFrame } from './SpriteFrame';

const cup = { x: 10, y: 20, w: 30, h: 40, ox: 1, oy: 2, ow: 50, oh: 60 };
const art: ArtIndex = {
  atlases: [
    {
      image: '0.png',
      width: 256,
      height: 128,
      bytes: 900,
      frames: { 'steam/10': cup, 'steam/2': cup, 'steam/1': cup, cup },
    },
  ],
  sounds: { 'sounds/ding': 'ding.mp3' },
  fonts: { chalk: { family: 'Menu', weights: ['400'], range: 'U+3040-30FF', files: ['chalk.woff2'] } },
  json: { recipe: { sugar: 2 } },
  skeletons: {
    cat: {
      animations: { purr: { length: 1 } },
      skins: { default: { body: { fur: { frame: 'cup' } } } },
    },
  },
};
const files: Record<string, unknown> = { '/art/kitchen/index.json': art };

afterEach(() => bundles.setSource(null));

function open(): void {
  bundles.setSource(
    gameSource({
      fetch: async (url) => (url in files ? Response.json(files[url]) : new Response('', { status: 404 })),
      modules: {
        './kitchen/windows/stove.ts': async () => ({ default: definePrefab(() => node({ name: 'stove' })) }),
        './texts/en.json': async () => ({ default: { tea: 'Tea' } }),
      },
    }),
  );
}

test('neither a refusal nor the login page of a network counts as a file or as the sign that a bundle has no art', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const pageOf = (title: string, status = 200) =>
    new Response(`<title>${title}</title>`, { status, headers: { 'content-type': 'text/html' } });
  const answers = [pageOf('Are you human?', 403), pageOf('Log in'), pageOf('Game')];
  const fetch = vi.fn(async () => answers.shift()!);
  const modules = { './tea/cup.ts': async () => ({}) };
  const index = gameSource({ fetch, modules, startPage: '<title>Game' }).index('tea');
  await vi.runAllTimersAsync();
  expect([...(await index).keys()]).toEqual(['cup']);
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('pictures know their place on the sheet, and share its texture', async () => {
  open();
  const frame = await loadAsset(SpriteFrame, 'kitchen/cup');
  expect(frame).toMatchObject({
    rect: { x: 10, y: 20, width: 30, height: 40 },
    offset: { x: 1, y: 2 },
    originalSize: { width: 50, height: 60 },
    texture: { width: 256, height: 128, url: '/art/kitchen/0.png' },
  });
  expect((await loadAsset(SpriteFrame, 'kitchen/steam/1')).texture).toBe(frame.texture);
});

test('the sheets that a prefab needs can be fetched before the prefab is shown', async () => {
  const fetched: string[] = [];
  bundles.setSource(
    gameSource({
      fetch: async (url) => {
        fetched.push(url);
        return url in files ? Response.json(files[url]) : new Response('picture');
      },
      modules: {
        './kitchen/shelf.ts': async () => ({
          default: definePrefab(() => node({ name: getAsset(SpriteFrame, 'kitchen/cup')?.name })),
        }),
      },
    }),
  );
  const kitchen = await bundles.load('kitchen');
  await kitchen.load('shelf');
  expect(fetched).toEqual(['/art/kitchen/index.json']);
  await kitchen.fetchPictures('shelf');
  expect(fetched).toEqual(['/art/kitchen/index.json', '/art/kitchen/0.png']);
});

test('sheets are unpacked as they arrive, one at a time', async () => {
  const answers = new Map<string, (file: Response) => void>();
  const sheetOf = (name: string) => ({ image: name, width: 8, height: 8, bytes: 9, frames: { [name]: cup } });
  const index: ArtIndex = {
    atlases: ['small', 'middle', 'large'].map(sheetOf),
    needs: { shelf: ['kitchen/small', 'kitchen/middle', 'kitchen/large'] },
  };
  bundles.setSource(
    gameSource({
      fetch: async (url) =>
        url.endsWith('.json')
          ? Response.json(index)
          : new Promise((answer) => answers.set(url.split('/').at(-1)!, answer)),
      modules: { './kitchen/shelf.ts': async () => ({ default: definePrefab(() => node()) }) },
    }),
  );
  const unpacking = new Map<string, () => void>();
  setSheetPreparer(({ url }) => new Promise((done) => unpacking.set(url.split('/').at(-1)!, done)));
  onTestFinished(() => setSheetPreparer(async () => {}));
  const kitchen = await bundles.load('kitchen');
  await kitchen.load('shelf');
  const ready = kitchen.fetchPictures('shelf');
  await vi.waitFor(() => expect(answers.size).toBe(3));
  for (const name of ['middle', 'small']) answers.get(name)!(new Response('picture'));
  await vi.waitFor(() => expect([...unpacking.keys()]).toHaveLength(1));
  answers.get('large')!(new Response('picture'));
  for (let turn = 1; turn <= 3; turn++) {
    await vi.waitFor(() => expect(unpacking.size).toBe(turn));
    [...unpacking.values()].at(-1)!();
  }
  await ready;
});

test('a prefab whose needs are in the index is not built before it is used', async () => {
  const built: string[] = [];
  const shelf = (name: string) =>
    definePrefab(() => {
      built.push(name);
      return node({ name: getAsset(SpriteFrame, 'kitchen/cup')?.name });
    });
  const index = { ...art, needs: { shelf: ['kitchen/cup'] } };
  bundles.setSource(
    gameSource({
      fetch: async () => Response.json(index),
      modules: {
        './kitchen/shelf.ts': async () => ({ default: shelf('known') }),
        './kitchen/new-shelf.ts': async () => ({ default: shelf('new') }),
      },
    }),
  );
  await loadAsset('kitchen/shelf');
  expect([built, getAsset('kitchen/cup')?.name]).toEqual([[], 'cup']);
  expect(instantiateFrom('kitchen/shelf').name).toBe('cup');
  await loadAsset('kitchen/new-shelf');
  expect(built).toEqual(['known', 'new']);
});

test('a folder of pictures is also an atlas, sorted by the numbers in their names', async () => {
  open();
  const steam = await loadAsset(Atlas, 'kitchen/steam');
  expect(steam.frames().map((frame) => frame.name)).toEqual(['1', '2', '10']);
});

test('the index has sounds, data and skeletons, and a skeleton is loaded with its pictures', async () => {
  open();
  expect((await loadAsset(AudioClip, 'kitchen/sounds/ding')).url).toBe('/art/kitchen/ding.mp3');
  expect((await loadAsset<JsonAsset>('kitchen/recipe')).json).toEqual({ sugar: 2 });
  const cat = await loadAsset<SkeletonData>('kitchen/cat');
  expect(cat.hasAnimation('purr')).toBe(true);
  expect(getAsset('kitchen/cup')).toBeInstanceOf(SpriteFrame);
});

test('short sounds share a file, which is fetched once, and again after a failure', async () => {
  // Without a page, sounds aren't downloaded.
  vi.stubGlobal('document', {});
  const part = (start: number, end: number) => ({ file: 'short.mp3', start, end });
  const answers = [new Response('', { status: 404 }), new Response('dingdong')];
  bundles.setSource(
    gameSource({
      fetch: async (url) =>
        url.endsWith('.json')
          ? Response.json({ sounds: { ding: part(0, 4), dong: part(4, 8) } })
          : answers.shift()!,
    }),
  );
  const kitchen = await bundles.load('kitchen');
  await expect(kitchen.load('ding')).rejects.toThrow('404');
  const clips = await kitchen.loadFolder('', undefined, AudioClip);
  expect(clips.map(({ data }) => new TextDecoder().decode(data!))).toEqual(['ding', 'dong']);
  vi.unstubAllGlobals();
});

test('a bundle can have modules beside its art, or modules alone', async () => {
  open();
  await loadAsset('kitchen/windows/stove');
  expect(instantiateFrom('kitchen/windows/stove').name).toBe('stove');
  expect(await loadAsset('texts/en')).toMatchObject({ json: { tea: 'Tea' } });
  await expect(bundles.load('cellar')).rejects.toThrow('Bundle "cellar" not found');
});

test('a font asset knows the family that its letters extend', async () => {
  open();
  expect((await loadAsset(Font, 'kitchen/chalk')).family).toBe('Menu');
});
