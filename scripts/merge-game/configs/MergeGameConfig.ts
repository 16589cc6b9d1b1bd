import { EntityClassRegister } from '@quorvane/tesselix/engine';
import { boardEntities } from './boardEntities';
import { componentClassRegister } from './componentClassRegister';
import { componentTemplates } from './components/componentTemplates';
import { locks } from './locks';
import { MergeEntitiesConfig } from './MergeEntitiesConfig';
import { resourcesPrefabs } from './resourcesPrefabs';

/**
 * What all merge boards have in common. The boards share these tables, so they must not be changed in place.
 */
export const MergeGameConfig = {
  entityClassRegister: EntityClassRegister,
  componentClassRegister,
  locks,
  componentTemplates,
  entities: { ...boardEntities, ...MergeEntitiesConfig },
  resourcesPrefabs,
};
