import { ButtonControlComponent } from '@quorvane/playrig';
import { Button, definePrefab, make } from '@quorvane/stage';
import { infoButton } from '../../../../../kit/infoButton';

/** Explains what is sold. */
export default definePrefab(() => {
  const info = infoButton({ sign: 1 });
  return info.attach(make(ButtonControlComponent, { _button: info.getComponent(Button) }));
});
