import { EntityClassRegister } from '@quorvane/tesselix/engine';
import { boardEntities } from './boardEntities';
import { componentClassRegister } from './componentClassRegister';
import { componentTemplates } from './components/componentTemplates';
import { locks } from './locks';
import { MergeEntitiesConfig } from './MergeEntitiesConfig';
import { resourcesPrefabs } from './resourcesPrefabs';

/** The tables that all merge boards share. They must not be changed in place. */
export const MergeGameConfig = {
  entityClassRegister: EntityClassRegister,
  componentClassRegister,
  locks,
  componentTemplates,
  entities: { ...boardEntities, ...MergeEntitiesConfig },
  resourcesPrefabs,
};
