import { getAsset, make, type Node, type NodeFields, node, Sprite, SpriteFrame } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { picture } from '../pictures';

/** A character's face on a glow. `mood` is 1 for calm, 2 for happy and 3 for thoughtful. */
export function portrait(
  character: DialogCharacter,
  {
    mood = 1,
    size = 200,
    ...place
  }: Omit<NodeFields, 'components' | 'children'> & { mood?: 1 | 2 | 3; size?: number } = {},
): Node {
  const spriteFrame = getAsset(SpriteFrame, `resources/characters/${character}/icons/${character}-${mood}`);
  const square = (name: string, side: number, sprite: Sprite): Node =>
    node({ name, width: side, height: side, components: [sprite] });
  return node({
    name: 'portrait',
    ...place,
    children: [
      square('glow', 1.7 * size, picture('board/glow')),
      square('face', size, make(Sprite, { spriteFrame })),
    ],
  });
}
