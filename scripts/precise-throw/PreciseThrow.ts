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
  /** Keys of the rules, in their order. */
  pipeline: readonly SystemKey<PipelineProcessSystem>[];
  /** Undoes what the lesson holds of the screen. */
  endLesson?: () => void;
}

/** Darts, balloons and what they hide: the board in the window of the throw game. */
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

  /** What was saved, or a new level, goes before the given record. Nothing is shown before the next run. */
  load(data: Options = {}): void {
    const saved = this.getSystem(SyncStateSystem.KEY)!.load();
    this.getSystem(LoadSystem.KEY)!.load({ ...data, ...saved });
  }

  /** False while the board moves, and then nothing happens. */
  input(input: Input, force = false): boolean {
    const isTaken = this.getSystem(InputSystem.KEY)!.process(input, force);
    if (isTaken) this.process().catch(reportError);
    return isTaken;
  }

  /** One run of the rules. Ends when all that it shows has been seen. */
  async process(): Promise<void> {
    const { events } = this.getSystem(GameActionSystem.KEY)!;
    const end = new Promise<void>((resolve) => {
      events.once(GameActionSystem.EVENT_END, () => resolve());
    });
    this.getSystem(PipelineSystem.KEY)!.process();
    await end;
  }

  /** Its window is gone. What still plays must not throw another dart. */
  release(): void {
    this.world.removeComponent(ComponentKeys.input);
    this._endLesson();
  }
}
