import { Random } from '@quorvane/corebits';
import { GridComponent } from '../components/GridComponent';
import type { Cell } from '../entities/Cell';
import type { Entity } from '../entities/Entity';
import {
  type ComponentClass,
  type ComponentConfigs,
  ComponentFactory,
  type ComponentTemplate,
  EntityClassRegister,
  type EntityConfig,
  EntityFactory,
} from '../entities/EntityFactory';
import type { Grid } from '../entities/Grid';
import type { World } from '../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey } from '../keys';
import { CleanStateSystem, EntitySystem } from '../systems/entity-system/EntitySystem';
import { Input, type InputOptions } from '../systems/input-system/Input';
import { InputHandler, InputSystem } from '../systems/input-system/InputSystem';
import { GridDataLoader } from '../systems/load-system/GridDataLoader';
import { type PipelineProcessSystem, PipelineSystem } from '../systems/pipeline-system/PipelineSystem';
import { gridFromText, gridToText } from './boardText';
import { engineComponentClasses } from './componentClasses';
import { ManualClock } from './ManualClock';
import { StateRecorder } from './StateRecorder';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface TestBoardOptions {
  /** Entity types with components. A type that only occurs in the text has none. */
  entities?: Record<string, EntityConfig>;
  templates?: Record<string, ComponentTemplate>;
  /** Component classes of a game, in addition to the engine's own. */
  components?: Record<string, ComponentClass>;
  /** Further components of the world. */
  world?: ComponentConfigs;
  /** The rules under test, in order. */
  rules?: (board: TestBoard) => PipelineProcessSystem[];
  /** Without handlers, every input is noted but never consumed. */
  handlers?: (board: TestBoard) => InputHandler[];
  seed?: string;
}

/** A small board for testing rules: created from text, played with inputs, and printed as text. */
export class TestBoard {
  readonly clock = new ManualClock();
  readonly world: World;
  readonly entitySystem: EntitySystem;
  readonly inputSystem: InputSystem;
  readonly random: Random;
  private readonly _pipeline: PipelineSystem;
  private readonly _recorder: StateRecorder;
  private _ids = 0;

  constructor(text: string, options: TestBoardOptions = {}) {
    const record = gridFromText(text);
    const plain = (record.cells ?? []).map(({ entity }) => [entity?.type, {}]);
    const factory = new EntityFactory(
      new ComponentFactory(
        { ...engineComponentClasses(), tiles: GridComponent, ...options.components },
        {},
        this.clock,
      ),
      EntityClassRegister,
      { world: {}, grid: {}, cell: {}, ...Object.fromEntries(plain), ...options.entities },
      options.templates,
      () => `id-${++this._ids}`,
    );
    const components = { input: {}, inputQueue: {}, state: {}, tiles: {}, ...options.world };
    this.world = factory.create('world', { components }) as World;
    this.random = new Random(options.seed ?? 'board');
    this.entitySystem = new EntitySystem({ world: this.world, factory, random: this.random });
    new GridDataLoader({ world: this.world, entitySystem: this.entitySystem }).load(TILES, record);
    // What is on the board from the start isn't news to the first run.
    this.world.resetState();

    this.inputSystem = new InputSystem(this.world, options.handlers?.(this) ?? [new InputHandler()]);
    this._recorder = new StateRecorder(this.world);
    const rules = options.rules?.(this) ?? [];
    const pipeline = [...rules, this._recorder, new CleanStateSystem(this.world)];
    this._pipeline = new PipelineSystem({ pipeline, world: this.world });
  }

  get grid(): Grid {
    return this.world.getComponent(TILES)!.grid;
  }

  /** Rows are separated by " / ". */
  get text(): string {
    return gridToText(this.grid);
  }

  cell(row: number, col: number): Cell {
    return this.grid.getCell(row, col);
  }

  /** Returns the entity on the cell's default layer; throws if there is none. */
  at(row: number, col: number): Entity {
    const entity = this.cell(row, col).getEntity();
    if (!entity) throw new Error(`No entity at ${row}, ${col}: ${this.text}`);
    return entity;
  }

  /** Runs the rules once, as after a tick. Returns whether anything changed. */
  run(): boolean {
    return this._pipeline.process();
  }

  /**
   * Offers an input to the handlers, and runs the rules if one of them takes note of it. While the input is
   * locked, only one with `force` is accepted.
   */
  input(input: Input | InputOptions, force = false): boolean {
    const accepted = this.inputSystem.process(input instanceof Input ? input : new Input(input), force);
    if (accepted) this.run();
    return accepted;
  }

  touch(row: number, col: number): boolean {
    return this.input({ type: Input.TYPE_RAW, data: this._dataAt(row, col) });
  }

  /** Two touches: the first selects, the second taps. */
  tap(row: number, col: number): boolean {
    this.touch(row, col);
    return this.touch(row, col);
  }

  /** Drags the entity in one cell to another and drops it. */
  drop([fromRow, fromCol]: [number, number], [toRow, toCol]: [number, number]): boolean {
    const startCell = this.cell(fromRow, fromCol);
    const data = { grid: this.grid, startCell, cell: startCell, entity: this.at(fromRow, fromCol) };
    this.input({ type: Input.TYPE_DRAG_START, data });
    return this.input({ type: Input.TYPE_DROP, data: { ...data, cell: this.cell(toRow, toCol) } });
  }

  /**
   * Returns what the last run wrote under the key: the record that was set, or the list that was pushed. If
   * several passes did so, the last one counts.
   */
  state<Data>(key: StateKey<Data>): Data | null {
    const pass = this._recorder.passes.findLast((each) => each.has(key));
    return (pass?.get(key) as Data | undefined) ?? null;
  }

  /** How many passes the last run took. */
  get passes(): number {
    // The recorder's last entry isn't a pass: it has what was written after them.
    return this._recorder.passes.length - 1;
  }

  private _dataAt(row: number, col: number): InputOptions['data'] {
    const cell = this.cell(row, col);
    return { grid: this.grid, cell, entity: cell.getEntity() ?? undefined };
  }
}

/** `boardFrom('cup cup / . .', { entities: { cup: { components: { drag: {} } } } })` */
export const boardFrom = (text: string, options?: TestBoardOptions): TestBoard =>
  new TestBoard(text, options);
