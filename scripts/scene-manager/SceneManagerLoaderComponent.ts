import { Component, component, globalEvents } from '@quorvane/stage';
import { SceneEvents } from '../common/SceneEvents';

/**
 * Placed in the scene that loads the game for the first time, where it starts the loading bar and the reports
 * on the loading.
 */
@component('SceneManagerLoaderComponent', { menu: 'scene-manager/SceneManagerLoaderComponent' })
export class SceneManagerLoaderComponent extends Component {
  override onLoad(): void {
    globalEvents.emit(SceneEvents.FIRST_LOAD);
    globalEvents.emit(SceneEvents.FADER_OUT);
  }
}
