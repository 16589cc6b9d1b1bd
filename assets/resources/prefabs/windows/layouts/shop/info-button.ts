import { ButtonControlComponent } from '@quorvane/playrig';
import { Button, definePrefab, make, node } from '@quorvane/stage';
import { picture } from '../../../../../kit/pictures';

/** Explains what is sold. */
export default definePrefab(() => {
  const touched = make(Button, { transition: 'scale' });
  return node({
    name: 'info',
    components: [picture('marks/info'), touched, make(ButtonControlComponent, { _button: touched })],
  });
});
