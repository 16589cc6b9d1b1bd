import { SceneHolder } from '@quorvane/playrig';
import { definePrefab, make } from '@quorvane/stage';
import {
  AnimationControllerComponent,
  AnimationFactoryComponent,
  AnimationItem,
  SpineAnimationItem,
} from '@quorvane/tesselix/view';
import { effect } from '#assets/kit/boardParts';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';

/** Shreds of a balloon, in the colour that is set as its skin. */
export default definePrefab(() => {
  const burst = effect('balloonPop');
  burst.zIndex = 999;
  const pop = new AnimationItem({
    _key: 'pop',
    _targetNode: burst,
    _animationItem: new SpineAnimationItem({ _animationKey: 'pop', _changeSkin: false }),
  });
  // `BalloonPopPrefabAnimationConfigurator` finds the skeleton as "popAnim", to set its skin.
  return burst
    .attach(make(AnimationControllerComponent))
    .attach(make(AnimationFactoryComponent, { _items: [pop] }))
    .attach(make(TargetComponent, { _holders: [new SceneHolder('popAnim', burst)] }));
});
