import type {
  ComponentClass,
  ComponentTemplate,
  EntityClass,
  EntityConfig,
  LockTable,
} from '@quorvane/tesselix/engine';
import type { GameActionPipeline, RenderPipeline } from '@quorvane/tesselix/view';
import type { StartBoard } from '../configs/startBoard';
import type { TutorialsRecord } from '../configs/tutorials/steps';
import type { MergeOrderList } from '../orders/MergeOrder';

type Table<Entry> = Readonly<Record<string, Entry>>;

/** The configuration of a merge board, after events and rooms have changed it. */
export interface BoardConfig {
  /** Everything that can be on the board; "world" is the board itself. */
  entities: Table<EntityConfig>;
  entityClassRegister: Table<EntityClass>;
  componentClassRegister: Table<ComponentClass>;
  componentTemplates: Table<ComponentTemplate>;
  locks: LockTable;
  /** Names of the prefabs, keyed by what they draw on the board. */
  resourcesPrefabs: Table<string>;
  /** Used as long as the player has no saved board. */
  state: StartBoard;
  tutorials: TutorialsRecord;
  /** Keyed by room or event. */
  tasks: Table<MergeOrderList>;
  /** Makes most random draws repeatable, for tests. */
  randomSeed?: string;
  /** The game leaves out both pipelines: the scene sets them later, through `MergeGame`. */
  renderPipeline?: RenderPipeline;
  gameActionPipeline?: GameActionPipeline;
  /** Switches off the messages that tell the player why nothing happens. */
  disablePopUp?: boolean;
}
