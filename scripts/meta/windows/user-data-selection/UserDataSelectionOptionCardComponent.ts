import {
  ButtonControlComponent,
  type ControlComponent,
  type ControlOptions,
  type LayoutOptions,
  WindowLayoutComponent,
} from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { MergeOption } from '#scripts/user/handlers/MergeUserManagerHandler';
import type { ResourceValuesViewComponent } from '../../components/value-views/ResourceValuesViewComponent';

interface CardOptions {
  /** The heading, which is the same for every card. */
  label?: TextKey;
  control?: ControlOptions;
}

/** One of several saved games, and the button that keeps it. */
@component('UserDataSelectionOptionCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/UserDataSelection/UserDataSelectionOptionCardComponent',
})
export class UserDataSelectionOptionCardComponent extends WindowLayoutComponent {
  static readonly EVENT_SELECT_USER_DATA = Symbol(
    'UserDataSelectionOptionCardComponent.EVENT_SELECT_USER_DATA',
  );

  _label: LocalisedLabel | null = null;
  _labelRoom: LocalisedLabel | null = null;
  _resources: ResourceValuesViewComponent | null = null;
  _controlRoot: Node | null = null;
  #control: ControlComponent | null = null;

  override initialize(options?: LayoutOptions): void {
    super.initialize(options);
    const { label, control } = this.getOptions() as CardOptions;
    if (label) this._label?.setString(label);
    if (control && this._controlRoot) {
      this.#control = this._instantiateControl(this._controlRoot, control);
    }
  }

  override setContent({ id, roomLabel, resources }: MergeOption): void {
    this._resources?.setContent(resources ?? {});
    this._labelRoom?.setString(roomLabel);
    this.#control?.events.on(ButtonControlComponent.EVENT_CLICK, () =>
      this.emitWindowEvent(id, UserDataSelectionOptionCardComponent.EVENT_SELECT_USER_DATA),
    );
  }
}
