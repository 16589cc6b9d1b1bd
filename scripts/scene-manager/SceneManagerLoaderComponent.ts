import { Component, component, globalEvents } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';

/**
 * In the scene that loads the game for the first time. Its events make `LoaderComponent` report the load to
 * analytics. They would also move a loading bar, but this scene has none.
 */
@component('SceneManagerLoaderComponent', { menu: 'scene-manager/SceneManagerLoaderComponent' })
export class SceneManagerLoaderComponent extends Component {
  override onLoad(): void {
    globalEvents.emit(SceneEvents.FIRST_LOAD);
    globalEvents.emit(SceneEvents.FADER_OUT);
  }
}
