import { make, type Node, node, Sprite } from '@quorvane/stage';
import { FitPicture } from '#assets/rooms/FitPicture';
import { RoomThingComponent } from '#scripts/meta/windows/meta-tasks/RoomThingComponent';
import { frameOf } from '../pictures';

/** What a task is about: a piece of furniture, or the sign of another kind of work. */
export function taskPicture(
  size: number,
  sign: string,
): { node: Node; icon: Sprite; thing: RoomThingComponent } {
  const icon = make(Sprite, { spriteFrame: frameOf(sign) });
  const _sign = node({ name: 'sign', width: size * 0.9, height: size * 0.9, components: [icon] });
  const thing = make(RoomThingComponent, { _sign });
  const place = node({ name: 'thing', width: size, height: size, components: [make(FitPicture), thing] });
  return { node: node({ name: 'picture', children: [_sign, place] }), icon, thing };
}
