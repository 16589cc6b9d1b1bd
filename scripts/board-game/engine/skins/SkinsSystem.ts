import {
  Component,
  type ComponentKey,
  type Entity,
  LoadSystem,
  PipelineProcessSystem,
  type ResourceAdapter,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import { entitiesWith } from '../graph/EntityRepositoryComponent';

const DEFAULT_SKIN = 'default';

interface SavedSkins {
  currentSkin?: string;
  ownedSkins: readonly string[];
}

/** The skin that an entity wears, and all that the player owned when it was put on. */
export class SkinsComponent extends Component {
  static override readonly KEY: ComponentKey<SkinsComponent> = 'skins';

  private _current: string | undefined;
  private _owned: ReadonlySet<string>;

  constructor({ currentSkin, ownedSkins = [] }: Partial<SavedSkins> = {}) {
    super();
    this._current = currentSkin;
    this._owned = new Set(ownedSkins);
  }

  get currentSkin(): string {
    return this._current ?? DEFAULT_SKIN;
  }
  set currentSkin(name: string) {
    this._current = name;
  }

  set ownedSkins(names: readonly string[]) {
    this._owned = new Set(names);
  }

  hasSkin(name: string): boolean {
    return this._owned.has(name);
  }

  override serialize(): SavedSkins {
    return { currentSkin: this._current, ownedSkins: [...this._owned] };
  }
}

export const skinOf = (entity: Entity): string =>
  entity.getEnabledComponentByClass(SkinsComponent)?.currentSkin ?? DEFAULT_SKIN;

/** The player owns a skin by holding its resource. */
export class ResourceSkinsAdapter {
  constructor(
    private readonly _resources: Pick<ResourceAdapter, 'has'>,
    private readonly _skinsByResource: Readonly<Record<number, string>>,
  ) {}

  getOwnedSkins(): string[] {
    return Object.entries(this._skinsByResource).flatMap(([resource, skin]) =>
      this._resources.has(Number(resource)) ? [skin] : [],
    );
  }
}

export interface SkinChange {
  entity: Entity;
  from: string;
  to: string;
}

/** Puts on a skin that the player has just come to own. Losing it later doesn't take it off. */
export class SkinsSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<SkinsSystem> = 'SkinsSystem';
  /** The player may own other skins now. */
  static readonly STATE_DO_SYNC: StateKey = 'SkinsSystemStateDoSync';
  /** Entities have put on other skins. */
  static readonly STATE_CHANGED: StateKey<SkinChange[]> = 'SkinsSystemStateChanged';

  constructor(
    private readonly _world: World,
    private readonly _adapter: Pick<ResourceSkinsAdapter, 'getOwnedSkins'>,
    private readonly _updateStates: readonly StateKey[] = [LoadSystem.STATE, SkinsSystem.STATE_DO_SYNC],
  ) {
    super();
  }

  override process(): boolean {
    if (!this._updateStates.some((state) => this._world.hasState(state))) return false;
    for (const entity of entitiesWith(this._world, SkinsComponent)) this._applySkin(entity);
    // No other rule depends on the skin, so they needn't run again.
    return false;
  }

  private _applySkin(entity: Entity): void {
    const component = entity.getEnabledComponentByClass(SkinsComponent)!;
    const owned = this._adapter.getOwnedSkins();
    const to = owned.find((skin) => !component.hasSkin(skin));
    if (!to) return;
    this._world.pushState(SkinsSystem.STATE_CHANGED, { entity, from: component.currentSkin, to });
    component.ownedSkins = owned;
    component.currentSkin = to;
  }
}
