import {
  getAsset,
  make,
  type Node,
  type NodeFields,
  node,
  type PictureFile,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { BustMotion } from '#scripts/meta/components/characters/BustMotion';
import {
  type BustLayer,
  CharacterSpriteViewComponent,
} from '#scripts/meta/components/characters/CharacterSpriteViewComponent';

/** Width to height of all the pictures that a bust is made of. */
const ASPECT_RATIO = 684 / 838;

export type Mood = 'calm' | 'happy' | 'sad' | 'angry' | 'surprised' | 'thinking' | 'love' | 'wink';

type Place = Omit<NodeFields, 'width' | 'height' | 'anchorY' | 'components' | 'children'>;

const framePath = (character: DialogCharacter, layer: Mood | BustLayer) =>
  `characters/${character}/sprite/${character}_${layer}`;

const layerFrame = (character: DialogCharacter, layer: Mood | BustLayer): SpriteFrame | null =>
  getAsset(SpriteFrame, `resources/${framePath(character, layer)}`);

const layer = (name: string, height: number, sprite: Sprite): Node =>
  node({ name, width: height * ASPECT_RATIO, height, anchorY: 0, components: [sprite] });

/** A character in one mood, who stands on the node. */
export const bust = (character: DialogCharacter, mood: Mood, height: number, place: Place = {}): Node =>
  node({
    name: character,
    ...place,
    children: (['body', mood] as const).map((name) =>
      layer(name, height, make(Sprite, { spriteFrame: layerFrame(character, name) })),
    ),
  });

/**
 * A character who breathes, blinks and speaks; `view.setCharacter` says which one. The caller adds both
 * components to a node, and the layers as its children.
 */
export function animatedBust(
  height: number,
  x = 0,
): { view: CharacterSpriteViewComponent; motion: BustMotion; layers: Node[] } {
  const names = ['body', 'face', 'blink', 'talk1', 'talk2'] as const;
  const sprites = names.map(() => make(Sprite));
  const [body, face, blink, talk1, talk2] = sprites as [Sprite, Sprite, Sprite, Sprite, Sprite];
  const layers = names.map((name, i) => Object.assign(layer(name, height, sprites[i]!), { x }));
  const [, , lids, ...mouths] = layers;
  const view = make(CharacterSpriteViewComponent, {
    _character: '',
    _sprite: face,
    _layers: { body, blink, talk1, talk2 },
  });
  return { view, layers, motion: make(BustMotion, { _layers: layers, _lids: lids, _mouths: mouths }) };
}

/** For a skeleton's skin: a layer that stands on its bone. */
export const bustPicture = (
  character: DialogCharacter,
  name: Mood | BustLayer,
  height: number,
): PictureFile => ({
  frame: framePath(character, name),
  y: height / 2,
  width: height * ASPECT_RATIO,
  height,
});
