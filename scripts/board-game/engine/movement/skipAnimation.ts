import {
  Component,
  type ComponentKey,
  DataLoader,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';

interface SavedSkip {
  isSkipEnabled: boolean;
}

/** Whether the player's piece skips to the end of its way instead of hopping there. */
export class BoardGameSkipPlayerAnimationComponent extends Component {
  static override readonly KEY: ComponentKey<BoardGameSkipPlayerAnimationComponent> = 'skipPlayerAnimation';

  isSkipEnabled = false;

  toggleSkipPlayerAnimation(): void {
    this.isSkipEnabled = !this.isSkipEnabled;
  }

  override serialize(): SavedSkip {
    return { isSkipEnabled: this.isSkipEnabled };
  }
}

export abstract class BoardGameSkipPlayerAnimationHandler {
  /** Returns true if it has changed something. */
  abstract handle(world: World, component: BoardGameSkipPlayerAnimationComponent): boolean;
}

export class BoardGameSkipPlayerAnimationSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<BoardGameSkipPlayerAnimationSystem> = 'BoardGameSkipPlayerAnimationSystem';
  /** The player has pressed the switch. */
  static readonly STATE_TOGGLE_SKIP_PLAYER_ANIMATION: StateKey =
    'BoardGameSkipPlayerAnimationSystemStateToggleSkipPlayerAnimation';
  /** The setting has changed. */
  static readonly STATE_PROCESS: StateKey<{ component: BoardGameSkipPlayerAnimationComponent }> =
    'BoardGameSkipPlayerAnimationSystemStateProcess';

  constructor(
    private readonly _world: World,
    private readonly _handlers: readonly BoardGameSkipPlayerAnimationHandler[],
  ) {
    super();
  }

  override process(): boolean {
    const component = this._world.getComponent(BoardGameSkipPlayerAnimationComponent.KEY);
    if (!component) return false;
    const changes = this._handlers.map((handler) => handler.handle(this._world, component));
    if (!changes.includes(true)) return false;
    this._world.setState(BoardGameSkipPlayerAnimationSystem.STATE_PROCESS, { component });
    return true;
  }
}

export class ToggleBoardGameSkipPlayerAnimationHandler extends BoardGameSkipPlayerAnimationHandler {
  override handle(world: World, component: BoardGameSkipPlayerAnimationComponent): boolean {
    const isAsked = world.hasState(BoardGameSkipPlayerAnimationSystem.STATE_TOGGLE_SKIP_PLAYER_ANIMATION);
    if (isAsked) component.toggleSkipPlayerAnimation();
    return isAsked;
  }
}

export class SkipPlayerAnimationDataLoader extends DataLoader {
  constructor(private readonly _options: { world: World }) {
    super();
  }

  override load(key: ComponentKey<BoardGameSkipPlayerAnimationComponent>, record: SavedSkip): void {
    const { world } = this._options;
    const component = world.getEnabledComponent(key);
    if (component) component.isSkipEnabled = Boolean(record.isSkipEnabled);
    // Tells renderers that this part has been loaded. None reacts to it yet.
    world.setState(`load.${key}`);
  }
}
