import { definePrefab, instantiate, make } from '@quorvane/stage';
import { frameOf } from '#assets/kit/pictures';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import { EmptySpriteEntityViewComponent } from '#scripts/merge-game/presentation/items/look';
import { ActionAnimationController } from '#scripts/merge-game/presentation/toolkit/ActionAnimationController';
import plain from '../entity';

/**
 * Every item. Its flights can be stopped, and without a picture it shows its name. On the board, a prefab in
 * this folder replaces the one of the same name in the folder above.
 */
export default definePrefab(() =>
  instantiate(plain)
    .attach(make(ActionAnimationController))
    // Draws nothing, but the next component looks for it.
    .attach(make(SpineEntityViewComponent))
    .attach(make(EmptySpriteEntityViewComponent, { _spriteFrame: frameOf('decorators/sprite') })),
);
