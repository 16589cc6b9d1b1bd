import type { ControlComponent } from '@quorvane/playrig';
import { Button, component, type Node, type Skeleton } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { LocalFooterWindowLayoutComponent } from '../common/LocalFooterWindowLayoutComponent';
import type { AwardsContent } from './AwardsContent';
import { AwardsWindowLayoutComponent } from './AwardsWindowLayoutComponent';
import { Entrance, keepTap, POP_TIME, play } from './entrance';

/** Celebrates a new experience level. The parts of the window appear one after another. */
@component('NewLevelWindowLayoutComponent', { menu: 'Windows/Awards' })
export class NewLevelWindowLayoutComponent extends AwardsWindowLayoutComponent {
  _fireworks: Skeleton[] = [];
  _headerNode: Node | null = null;
  _levelMedal: Node | null = null;
  _awardLabel: Node | null = null;

  override setContent(content: AwardsContent): void {
    super.setContent(content);
    const entrance = new Entrance(this.window);
    const character = this.window?.getLayout('character')?.node;
    if (character) Object.assign(character, { opacity: 0, scale: 0.68 });
    play(
      entrance.fadeIn(this._headerNode, 0, 0.2, [
        [0.9, 0.2],
        [1.1, 0.2],
        [1, 0.2],
      ]),
      entrance.fadeIn(character, 0, 0.27, [[0.8, 0.3]]),
      entrance.fadeIn(this._levelMedal, 0.27, 0.2, [
        [1.1, 0.23],
        [0.95, POP_TIME],
        [1, POP_TIME],
      ]),
      entrance.pop(this._awardLabel, 0.67, [
        [1.1, POP_TIME],
        [0.9, POP_TIME],
        [1, POP_TIME],
      ]),
    );
    entrance.dropRewards(this._rewards, 0.83);
    entrance.lightFireworks(this._fireworks, 0.33);
    const okay = this.window?.getLayout('footer', LocalFooterWindowLayoutComponent)?.getControl('okay');
    if (okay) play(bringIn(entrance, okay));
  }
}

/** A tap that was meant for the scene must not take the reward before the player has seen it. */
async function bringIn(entrance: Entrance, control: ControlComponent): Promise<void> {
  control.node.scale = 0;
  setInteractable(control, false);
  const press = keepTap(control.getComponentInChildren(Button));
  await entrance.pop(control.node, 1.33, [
    [1.1, 0.27],
    [0.9, POP_TIME],
    [1, POP_TIME],
  ]);
  if (control.isValid) setInteractable(control, true);
  press();
}

/** Doesn't turn the control gray. */
function setInteractable(control: ControlComponent, interactable: boolean): void {
  if (control instanceof ExtendedButtonControlComponent) control.setInteractable(interactable, false);
  else control.setInteractable(interactable);
}
