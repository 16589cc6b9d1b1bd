import { ButtonControlComponent } from '@quorvane/playrig';
import { Button, definePrefab, make } from '@quorvane/stage';
import { infoButton } from '#assets/kit/infoButton';

/** Shows the line of the merge item that a card sells. */
export default definePrefab(() => {
  const info = infoButton({ sign: 1 });
  return info.attach(make(ButtonControlComponent, { _button: info.getComponent(Button) }));
});
