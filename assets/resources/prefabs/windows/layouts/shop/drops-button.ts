import { definePrefab, make } from '@quorvane/stage';
import { infoButton } from '#assets/kit/infoButton';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { DropsButtonLayoutComponent } from '#scripts/meta/windows/shop/components/DropsButtonLayoutComponent';

/** Shows what a chest or a pack of cards can contain. */
export default definePrefab(() => {
  const drops = make(DropsButtonLayoutComponent);
  const button = infoButton({ name: 'drops', sign: 0.8, components: [drops] });
  callOnTap(button, drops, 'onClick');
  return button;
});
