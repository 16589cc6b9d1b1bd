import { Button, definePrefab, make, node } from '@quorvane/stage';
import { DropsButtonLayoutComponent } from '#scripts/meta/windows/shop/components/DropsButtonLayoutComponent';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture } from '../../../../../kit/pictures';

/** What is in there? */
export default definePrefab(() => {
  const drops = make(DropsButtonLayoutComponent);
  const button = node({
    name: 'drops',
    scale: 0.8,
    components: [picture('marks/info'), make(Button, { transition: 'scale' }), drops],
  });
  callOnTap(button, drops, 'onClick');
  return button;
});
