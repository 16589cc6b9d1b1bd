/*
 * Loads the board's pictures, prefabs and sounds ahead of time, then finds them again by item
 * type, resource id or name. The finders ask for assets that are already there and do not wait, so
 * loadArt has to finish before a picture is shown or a sound is played. Loading takes paths within
 * the bundle, while finding puts resources/ before the same path; the two path helpers keep both
 * sides alike.
 */
import { AudioClip, audio, type Bundle, getAsset, SpriteFrame } from '@quorvane/stage';
import { SpriteGroupHelper } from '@quorvane/tesselix/view';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** What the board's own pictures stand in for. */
const LINKS: Readonly<Record<string, string>> = { 'box-1': 'ui/board/carton' };

const FOLDERS = [
  'merge/prefabs',
  'merge/scene',
  'merge/sprites/design-tool',
  'merge/sprites/design-food',
  'merge/sprites/design-box',
];
const FILES = ['ui/board/carton', 'ui/scenery/room'];
const RESOURCES: readonly ResourceName[] = ['money', 'crystal', 'energy', 'experiencePoint'];
const SOUNDS = [
  ...[1, 2, 3, 4, 5, 6, 7].map((step) => `merge${step}`),
  ...[
    'emitEntity',
    'entitySold',
    'completeTask',
    'showGreenMark',
    'earnMoney',
    'earnExperience',
    'removeWeb',
    'openPack',
  ],
];

const soundPath = (name: string): string => `sounds/mp3/${name}`;
const resourcePath = (name: string): string => `ui/resources/${name}`;

/** Everything that the board may show, before it is shown. */
export async function loadArt(bundle: Bundle, customers: readonly string[]): Promise<void> {
  const files = [
    ...FILES,
    ...RESOURCES.map(resourcePath),
    ...SOUNDS.map(soundPath),
    ...customers.map((name) => `characters/${name}/icons/${name}-1`),
    ...customers.map((name) => `characters/${name}/icons/${name}-2`),
  ];
  // All of it loads side by side, and a single failure rejects the whole promise.
  await Promise.all([
    ...FOLDERS.map((folder) => bundle.loadFolder(folder)),
    ...files.map((file) => bundle.load(file)),
  ]);
}

const frame = (path: string): SpriteFrame | null => getAsset(SpriteFrame, `resources/${path}`);

/**
 * A link goes before the usual folder, so box-1 shows ui/board/carton and design-tool-3 is looked
 * up under its sprite group.
 */
export const itemPicture = (type: string): SpriteFrame | null =>
  frame(LINKS[type] ?? `merge/sprites/${SpriteGroupHelper.getSpriteGroup(type)}/${type}`);

/**
 * The files carry names, not ids, so the id is turned back first: that of energy leads to
 * ui/resources/energy. An id without a name gives null.
 */
export function resourcePicture(type: number): SpriteFrame | null {
  const found = Object.entries(resourcesEnum).find(([, id]) => id === type);
  return found ? frame(resourcePath(found[0])) : null;
}

/** Customers smile once they can have what they want. */
export const portrait = (name: string, isHappy: boolean): SpriteFrame | null =>
  frame(`characters/${name}/icons/${name}-${isHappy ? 2 : 1}`);

export function playSound(name: string): void {
  audio.playEffect(getAsset(AudioClip, `resources/${soundPath(name)}`));
}
