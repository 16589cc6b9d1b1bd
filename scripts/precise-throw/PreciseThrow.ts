import { reportError } from '@quorvane/stage';
import {
  ComponentKeys,
  Engine,
  type Input,
  InputSystem,
  LoadSystem,
  type Options,
  type PipelineProcessSystem,
  PipelineSystem,
  SyncStateSystem,
  type System,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import { GameActionSystem } from '@quorvane/tesselix/view';

interface PreciseThrowOptions {
  world: World;
  systems: readonly (readonly [key: SystemKey, system: System])[];
  /** Keys of the rules, in the order in which they run. */
  pipeline: readonly SystemKey<PipelineProcessSystem>[];
  /** Undoes the tutorial's changes to the screen. */
  endLesson?: () => void;
}

/** The board in the window of the throw game, with darts, balloons and what they hide. */
export class PreciseThrow extends Engine {
  readonly world: World;
  private readonly _endLesson: () => void;

  constructor({ world, systems, pipeline, endLesson = () => {} }: PreciseThrowOptions) {
    super();
    this.world = world;
    this._endLesson = endLesson;
    for (const [key, system] of systems) this.addSystem(key, system);
    this.getSystem(PipelineSystem.KEY)!.pipeline = pipeline.map((key) => this.getSystem(key)!);
  }

  /** The saved board, or that of a new level, takes precedence over `data`. `process` then shows it. */
  load(data: Options = {}): void {
    const saved = this.getSystem(SyncStateSystem.KEY)!.load();
    this.getSystem(LoadSystem.KEY)!.load({ ...data, ...saved });
  }

  /** Returns false, and does nothing, while the board is moving, unless `force` is set. */
  input(input: Input, force = false): boolean {
    const isTaken = this.getSystem(InputSystem.KEY)!.process(input, force);
    if (isTaken) this.process().catch(reportError);
    return isTaken;
  }

  /** Runs the rules once. Completes when all animations have ended. */
  async process(): Promise<void> {
    const { events } = this.getSystem(GameActionSystem.KEY)!;
    const end = new Promise<void>((resolve) => {
      events.once(GameActionSystem.EVENT_END, () => resolve());
    });
    this.getSystem(PipelineSystem.KEY)!.process();
    await end;
  }

  /** Called when the window is gone: animations that still play must not throw another dart. */
  release(): void {
    this.world.removeComponent(ComponentKeys.input);
    this._endLesson();
  }
}
