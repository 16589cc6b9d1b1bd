import { type Node, vec2 } from '@quorvane/stage';
import {
  EmitOnTapComponent,
  type EmitRecord,
  type Entity,
  type Grid,
  type MergeRecord,
  type PlaceRecord,
  type SimilarMergeHelp,
  TagComponent,
  type Task,
  TaskPartComponent,
} from '@quorvane/tesselix/engine';
import { EntityViewComponent, SpriteEntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { playSound } from './art';
import { showCharge } from './decorators';
import { bump, glide, halt, jumpOut, nudge, playEffect, shine } from './moves';
import { comeOutOfBox, isInWeb, tearWeb } from './webs';

/** There are seven chimes, each higher than the one before. */
const CHIMES = 7;
const GLOWS = ['default', 'merge', 'star'];

const pictureOf = (entity: Entity): Node | undefined =>
  viewNodeOf(entity)?.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;

/** A dropped or pushed item glides to where it now belongs, unless it has merged. */
export function settle({ cell, entity }: Omit<PlaceRecord, 'grid'>, seconds: number): void {
  const node = viewNodeOf(entity);
  if (node?.isValid && cell.entities.includes(entity)) glide(node, viewNodeOf(cell)!.position, seconds);
}

/** The better the result, the higher the chime and the richer the light. */
export function celebrate({ entity, mergedEntities }: MergeRecord): void {
  const node = viewNodeOf(entity)!;
  const level = Number(entity.getComponent(TagComponent.KEY)?.value ?? 2);
  playEffect(node, 'mergeGlowAnim', GLOWS[Math.min(Math.max(Math.floor((level - 2) / 4), 0), 2)]);
  playSound(`merge${Math.min(Math.max(level - 1, 1), CHIMES)}`);
  for (const merged of mergedEntities) halt(viewNodeOf(merged)!);
  for (const merged of mergedEntities.filter(isInWeb)) {
    tearWeb(merged, node);
    playSound('removeWeb');
  }
  showCharge(entity);
}

/** Something new comes out of a generator, or out of a box that a merge has opened. */
export function appear({ trigger, emitterEntity, newEntity, targetCell }: EmitRecord): void {
  const node = viewNodeOf(newEntity)!;
  const place = viewNodeOf(targetCell)!.position;
  const emitter = viewNodeOf(emitterEntity);
  if (trigger !== EmitOnTapComponent.KEY || !emitter) {
    node.position = place;
    comeOutOfBox(newEntity);
    return;
  }
  jumpOut(node, emitter.position, place);
  playSound('emitEntity');
  showCharge(emitterEntity);
  bump(pictureOf(emitterEntity)!, 1.14);
}

/** Two items that would merge lean towards each other. */
export function pointOut({ cell1, entity1, cell2, entity2 }: SimilarMergeHelp): void {
  const [home1, home2] = [viewNodeOf(cell1)!.position, viewNodeOf(cell2)!.position];
  nudge(viewNodeOf(entity1)!, home1, home2);
  nudge(viewNodeOf(entity2)!, home2, home1);
  for (const entity of [entity1, entity2]) shine(viewNodeOf(entity)!);
}

/** A cushion lies under everything that an order asks for, and a check on what can be handed in. */
export function markWanted(grid: Grid, orders: readonly Task[]): void {
  const ready = new Set(orders.flatMap(({ isActive, parts }) => (isActive ? Object.keys(parts) : [])));
  const show = (entity: Entity, sign: string, isShown: boolean): void => {
    const node = viewNodeOf(entity)?.getComponent(EntityViewComponent)?.getDecorator(sign);
    if (node) node.active = isShown;
  };
  for (const cell of grid.cells.flat()) {
    const item = cell.getEntity();
    const isWanted = item?.getEnabledComponent(TaskPartComponent.KEY)?.isActive === true;
    show(cell, 'cellTask', isWanted);
    if (item) show(item, 'task', isWanted && ready.has(item.type));
  }
}

export const worldPointOf = (entity: Entity) => viewNodeOf(entity)?.toWorld(vec2(0, 0)) ?? vec2(0, 0);
