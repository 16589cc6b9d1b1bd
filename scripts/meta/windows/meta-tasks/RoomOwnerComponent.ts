import {
  Component,
  component,
  ease,
  fadeTo,
  type Node,
  reportError,
  run,
  type Sprite,
  type SpriteFrame,
  scaleTo,
} from '@quorvane/stage';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { sheetsReady } from '#scripts/common/picturesReady';
import { service } from '#scripts/common/services';
import { ownerOf } from '#scripts/configs/meta/roomOwners';
import type { RoomThing, RoomThingComponent } from './RoomThingComponent';

/** The owner thinks of `thing`, or else of `icon`. Without either, the prefab's own sign stays. */
interface Thought {
  icon: SpriteFrame | null;
  thing?: RoomThing;
}

/** Numbers of the owner's portraits. */
const moods = { glad: 2, wishing: 3 } as const;

const FADE_TIME = 0.25;

/** The character for whom the room is made, with a thought bubble. The window doesn't wait for either. */
@component('RoomOwnerComponent')
export class RoomOwnerComponent extends Component {
  _face: Sprite | null = null;
  _bubble: Node | null = null;
  _sign: Sprite | null = null;
  _thing: RoomThingComponent | null = null;

  async show(roomId: number, mood: keyof typeof moods, { icon, thing }: Thought): Promise<void> {
    this.node.opacity = 0;
    if (this._bubble) this._bubble.scale = 0;
    if (this._sign && icon) this._sign.spriteFrame = icon;
    const thinking = this._thing?.show(thing);
    const face = await loadPortrait(ownerOf(roomId).character, moods[mood]);
    if (!face || !this._face?.isValid) return;
    this._face.spriteFrame = face;
    run(this.node, fadeTo(FADE_TIME, 255)).catch(reportError);
    await thinking;
    if (this._bubble?.isValid) await run(this._bubble, ease(scaleTo(FADE_TIME, 1), 'backOut'));
  }
}

/** Returns undefined if the portrait can't be loaded, as the window works without it. */
async function loadPortrait(character: number, index: number): Promise<SpriteFrame | undefined> {
  const { KEY: strategy, TYPE_ICON: type } = AssetsManagerCharactersStrategy;
  const options = { type, character, index };
  try {
    const portrait = await service('AssetsManager').loadAsset<SpriteFrame>({ strategy, options });
    await sheetsReady([portrait?.texture]);
    return portrait;
  } catch (error) {
    console.error('No portrait of character', character, error);
    return undefined;
  }
}
