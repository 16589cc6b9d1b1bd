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

/** What a merge board is made of, once events and rooms have had their say. */
export interface BoardConfig {
  /** Of everything that can stand on the board; "world" is the board itself. */
  entities: Table<EntityConfig>;
  entityClassRegister: Table<EntityClass>;
  componentClassRegister: Table<ComponentClass>;
  componentTemplates: Table<ComponentTemplate>;
  locks: LockTable;
  /** Prefabs of the scene by the names that the board gives them. */
  resourcesPrefabs: Table<string>;
  state: StartBoard;
  tutorials: TutorialsRecord;
  /** By tasks key. */
  tasks: Table<MergeOrderList>;
  randomSeed?: string;
  renderPipeline?: RenderPipeline;
  gameActionPipeline?: GameActionPipeline;
  disablePopUp?: boolean;
}
