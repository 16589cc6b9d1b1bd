import { SceneHolder } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { closeButton, holders } from '#assets/kit/windowParts';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';

/** The window of the throwing game: the lawn of a fair, which the game fills below the title. */
export default definePrefab(() => {
  const fair = node({ name: 'fair', components: [picture('scenery/fair'), make(CoverComponent)] });
  const content = node({ name: 'content', components: [filling()] });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: -8 })] });
  const close = closeButton({ components: [at({ right: 24, top: 20 })] });
  const sides = node({ name: 'sides', components: [filling(edge())], children: [close] });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _layoutHolders: holders(header, content),
  });
  callOnTap(close, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window, make(TargetComponent, { _holders: [new SceneHolder('windowCloseButton', close)] })],
    children: [fair, header, content, sides],
  });
});
