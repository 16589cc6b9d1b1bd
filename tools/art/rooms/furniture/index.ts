import type { FurnitureLook, Kinds } from '#assets/rooms/art/look';
import type { Ink } from '../../ui/draw';
import { bathtub, hanging, mirror, painting, shower, sink, toilet, wallLamp } from './bathroom';
import { type Build, type Builds, type Kit, kitOf } from './build';
import { facade, facadeDoor, facadeWindows } from './facade';
import { fountain, gardenFigure, gardenPath, lantern, parasol, shrub } from './garden';
import { houseplant } from './houseplants';
import { chandelier, floorLamp } from './lights';
import { aquarium, catBed, catToy, catTree, fireplace, tv } from './lounge';
import { armchair, chair, sofa, workChair } from './seats';
import { desk, shelves, table } from './tables';
import { carpet, curtains } from './textiles';

/**
 * Furniture as flat drawings, seen from the front. The story's first five rooms use all of it, other rooms
 * mostly plants: their other furniture is in `rooms/builds`.
 */
const furniture: { [Shape in keyof Kinds]: Builds<Shape> } = {
  sofa,
  armchair,
  chair,
  workChair,
  desk,
  table,
  shelves,
  facade,
  facadeWindows,
  facadeDoor,
  gardenPath,
  fountain,
  parasol,
  gardenFigure,
  lantern,
  shrub,
  fireplace,
  tv,
  aquarium,
  catBed,
  catTree,
  catToy,
  bathtub,
  shower,
  sink,
  mirror,
  toilet,
  painting,
  hanging,
  wallLamp,
  curtains,
  carpet,
  chandelier,
  floorLamp,
  houseplant,
};

export function drawBuild(shape: keyof Kinds, kind: string, kit: Kit): string {
  const builds: Record<string, Build> = furniture[shape];
  return [builds[kind]!(kit)].flat().join('');
}

export const drawFurniture = (ink: Ink, look: FurnitureLook): string =>
  drawBuild(look.shape, look.kind, kitOf(ink, look));
