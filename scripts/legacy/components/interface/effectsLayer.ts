import { Component, component, globalEvents } from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';

/** Where effects fly, above everything else in the scene. Not used yet. */
@component('effectsLayer')
export class effectsLayer extends Component {
  override onLoad(): void {
    globalEvents.on(HudEvents.EFFECTS_LAYER, this.#answer, this);
  }

  #answer(callback: (layer: effectsLayer) => void): void {
    callback(this);
  }
}
