import { type IconComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

interface StageOptions extends LayoutOptions {
  scene?: string;
  /** Without one the stage is free. */
  emblem?: string;
}

/** What an event is about, in its scene. */
@component('EventStageLayoutComponent')
export class EventStageLayoutComponent extends WindowLayoutComponent {
  _scene: IconComponent | null = null;
  _emblem: IconComponent | null = null;

  override initialize(options: StageOptions = {}): void {
    super.initialize(options);
    const { scene = '', emblem = '' } = options;
    this._scene?.setIcon(scene);
    this._emblem?.setIcon(emblem);
  }
}
