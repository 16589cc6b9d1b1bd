import { BaseFader } from './BaseFader';
import { CrossSceneFader } from './CrossSceneFader';
import type * as Looks from './FaderConfigType';
import { FaderManagerAssetsResolver } from './FaderManagerAssetsResolver';
import { FaderManagerAssetsStrategy } from './FaderManagerAssetsStrategy';
import { FaderManagerController } from './FaderManagerController';
import { FaderManagerDIConfig } from './FaderManagerDIConfig';
import { FaderManagerUIConfig } from './FaderManagerUIConfig';
import { FaderManagerUIRoomConfig } from './FaderManagerUIRoomConfig';
import { FaderStateType } from './FaderStateType';

/** The public parts of this folder under one name. Not used yet. */
export const FaderManager = {
  Controller: FaderManagerController,
  Config: { DI: FaderManagerDIConfig, UI: FaderManagerUIConfig, UIRoom: FaderManagerUIRoomConfig },
  Assets: { Resolver: FaderManagerAssetsResolver, Strategy: FaderManagerAssetsStrategy },
  BaseFader,
  CrossSceneFader,
  Types: { FaderStateType },
} as const;

export declare namespace FaderManager {
  namespace Types {
    type FaderConfigType = Looks.FaderConfigType;
    type FaderShowCondition = Looks.FaderShowCondition;
    type FaderConfigContentType = Looks.FaderConfigContentType;
    type FaderContentType = Looks.FaderContentType;
    type FaderAvailableResourceType = Looks.FaderAvailableResourceType;
  }
}
