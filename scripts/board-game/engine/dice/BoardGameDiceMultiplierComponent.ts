import { Component, type ComponentKey, DataLoader, type World } from '@quorvane/tesselix/engine';

interface SavedMultiplier {
  multiplier: number;
}

/** What the next throw of the dice costs, and how many times its cells pay. */
export class BoardGameDiceMultiplierComponent extends Component {
  static override readonly KEY: ComponentKey<BoardGameDiceMultiplierComponent> = 'multiplier';

  multiplier = 1;

  override serialize(): SavedMultiplier {
    return { multiplier: this.multiplier };
  }
}

export const multiplierOf = (world: World): number =>
  world.getComponent(BoardGameDiceMultiplierComponent.KEY)?.multiplier || 1;

export class MultiplierDataLoader extends DataLoader {
  constructor(private readonly _options: { world: World }) {
    super();
  }

  override load(key: ComponentKey<BoardGameDiceMultiplierComponent>, record: SavedMultiplier): void {
    const { world } = this._options;
    const component = world.getEnabledComponent(key);
    if (component) component.multiplier = record.multiplier || 1;
    // Tells renderers that this part has been loaded. None reacts to it yet.
    world.setState(`load.${key}`);
  }
}
