import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, instantiateFrom, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EventGame } from '../../modules/events/EventGame';

export interface EventTeaserContent {
  eventGame: EventGame;
}

interface TeaserOptions extends LayoutOptions {
  /** The pictures, by what `getTeaserImage` returns. */
  eventImages?: Readonly<Record<string, LayoutOptions | undefined>>;
}

/** An event that hasn't begun: when it will, or which level the player needs for it. */
@component('EventTeaserWindowLayoutComponent', { menu: 'Windows/EventTeaserWindowLayoutComponent' })
export class EventTeaserWindowLayoutComponent extends WindowLayoutComponent {
  _eventImageRoot: Node | null = null;
  _timer: Node | null = null;
  _timerLabel: LocalisedLabel | null = null;
  _level: Node | null = null;
  _levelLabel: LocalisedLabel | null = null;
  #eventGame: EventGame | null = null;

  override setContent({ eventGame }: EventTeaserContent): void {
    this.#eventGame = eventGame;
    const { eventImages = {} } = this._options as TeaserOptions;
    const image = eventImages[eventGame.getTeaserImage()];
    if (image?.prefab) this._eventImageRoot?.addChild(instantiateFrom(image.prefab));
    const { requiredUserLevel } = eventGame.config;
    const level = service('userStorage').getResource(resourcesEnum.experienceLevel);
    if (requiredUserLevel && level < requiredUserLevel) {
      if (this._level) this._level.active = true;
      this._levelLabel?.setFormatData([requiredUserLevel]);
      return;
    }
    if (this._timer) this._timer.active = true;
    this.schedule(this.#countDown, 1);
    this.#countDown();
  }

  readonly #countDown = (): void => {
    const { startDate, getStartDate } = this.#eventGame?.config ?? {};
    const start = startDate ?? getStartDate?.();
    const left = (start?.getTime() ?? 0) - Date.now();
    if (left > 0) showRaw(this._timerLabel, service('timerHelper').format(Math.round(left / 1000)));
  };
}
