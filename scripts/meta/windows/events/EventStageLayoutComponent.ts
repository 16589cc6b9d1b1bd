import { type IconComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { type Color, component, reportError } from '@quorvane/stage';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import type { Season } from '#scripts/configs/windows/emblems';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import type { CharacterSpriteViewComponent } from '../../components/characters/CharacterSpriteViewComponent';

interface StageOptions extends LayoutOptions {
  season?: Season;
  /** The event is over: it gets dark, and the host is calm instead of happy. */
  isOver?: boolean;
}

/** The place of an event, and the character who invites the player. */
@component('EventStageLayoutComponent')
export class EventStageLayoutComponent extends WindowLayoutComponent {
  _place: IconComponent | null = null;
  _host: CharacterSpriteViewComponent | null = null;
  _dusk: Color | null = null;

  override initialize(options: StageOptions = {}): void {
    super.initialize(options);
    const { season, isOver = false } = options;
    if (!season) return;
    this._place?.setIcon(season);
    if (isOver && this._dusk && this._place) this._place.node.color = this._dusk;
    const host = dialogCharacters[eventScenes[season].host];
    this._host?.setCharacter(host, isOver ? 'calm' : 'happy').catch(reportError);
  }
}
