import {
  type ControlComponent,
  type ControlOptions,
  FooterWindowLayoutComponent,
  type LayoutOptions,
} from '@quorvane/playrig';
import { component } from '@quorvane/stage';

export interface LocalFooterOptions extends LayoutOptions {
  spacing?: number;
  padding?: Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>;
  controls?: Readonly<Record<string, ControlOptions>>;
  /** The scale of the row of controls. */
  scale?: number;
  offsetY?: number;
  /** What `createAttachments` puts on every control. */
  controlAttachment?: LayoutOptions;
}

/** The buttons of a window. */
@component('LocalFooterWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/LocalFooterWindowLayoutComponent',
})
export class LocalFooterWindowLayoutComponent extends FooterWindowLayoutComponent {
  override initialize(options: LocalFooterOptions = {}): void {
    super.initialize(options);
    const { scale, offsetY } = options;
    if (scale && this._controlHolder) this._controlHolder.scale = scale;
    if (offsetY) this.node.y = offsetY;
  }

  getControlsKeys(): string[] {
    return Object.keys((this.getOptions() as LocalFooterOptions).controls ?? {});
  }

  createAttachments(): void {
    const { controlAttachment } = this.getOptions() as LocalFooterOptions;
    if (!controlAttachment) return;
    for (const { node } of this.#controls) this._instantiateLayout(node, controlAttachment);
  }

  /** Gives the named controls further options. */
  updateControls(options: Readonly<Record<string, ControlOptions>>): void {
    for (const [key, changes] of Object.entries(options)) this.getControl(key)?.initialize(changes);
  }

  get #controls(): ControlComponent[] {
    return this.getControlsKeys().flatMap((key) => this.getControl(key) ?? []);
  }
}
