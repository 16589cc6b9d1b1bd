import { GameLoaderContext } from './GameLoaderContext';
import { GameLoaderController } from './GameLoaderController';
import { GameLoaderDIConfig } from './GameLoaderDIConfig';
import { AdditionalState } from './states/AdditionalState';
import { DialogsState } from './states/DialogsState';
import { IdleState } from './states/IdleState';
import { InterfaceState } from './states/InterfaceState';
import { LogoState } from './states/LogoState';
import { PlayrigState } from './states/PlayrigState';
import { PreciseThrowState } from './states/PreciseThrowState';
import { ResourcesState } from './states/ResourcesState';
import { RoomState } from './states/RoomState';
import { SoundsState } from './states/SoundsState';

/** The public parts of this folder under one name. Not used yet. */
export const GameLoader = {
  Context: GameLoaderContext,
  Controller: GameLoaderController,
  Config: { DI: GameLoaderDIConfig },
  State: {
    Base: { Additional: AdditionalState, Idle: IdleState },
    Loading: {
      Dialogs: DialogsState,
      Logo: LogoState,
      PreciseThrow: PreciseThrowState,
      Resources: ResourcesState,
      Room: RoomState,
    },
    Preload: { Playrig: PlayrigState, Interface: InterfaceState, Sounds: SoundsState },
  },
} as const;
