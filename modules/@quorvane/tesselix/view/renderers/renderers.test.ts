import { make, type Node, node, Sprite, SpriteFrame, Texture, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Entity, SimpleGoal } from '../../engine';
import { boardFrom } from '../../engine/testing';
import { EntityViewComponent, GoalCollectionViewComponent } from '../entity-views';
import { CellViewComponent, GridViewComponent, viewNodeOf } from '../grid';
import {
  CellRenderDecorator,
  EntityRenderDecorator,
  EntityRenderer,
  GoalsBarRenderer,
  GridRenderer,
  PrefabFactory,
  PrefabRenderDecorator,
  Renderer,
  RenderSystem,
  SpriteGroupHelper,
  WorldRenderer,
} from '.';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const visible = (...decorators: string[]) => ({ components: { render: { decorators } } });
const item = (): Node => node({ name: 'item', components: [make(EntityViewComponent)] });

test('states are rendered in each pass and after the last one, and `render(true)` then removes them', () => {
  const shown: string[] = [];
  class Note extends Renderer {
    override render = ({ data }: { data: unknown }) => shown.push(String(data));
  }
  const board = boardFrom('.', {
    // The plain `Renderer` would throw, but its state is never set.
    rules: ({ world }) => [new RenderSystem(world, { news: new Note(), other: new Renderer() })],
  });
  board.world.setState('unknown', 'nobody');
  board.world.setState('news', 'first');
  board.run();
  expect(shown).toEqual(['first']);
  const system = new RenderSystem(board.world, { news: new Note() });
  board.world.setState('news', 'again');
  system.postProcess();
  system.render(true);
  expect([shown, board.world.hasState('news')]).toEqual([['first', 'again', 'again'], false]);
});

test('loading a board gives world, grid, cells and items their nodes', () => {
  const board = boardFrom('cup . / . #', {
    entities: { cell: visible('cell'), cup: visible('timer'), grid: visible() },
    world: { render: {} },
  });
  const ground = [new SpriteFrame(new Texture()), new SpriteFrame(new Texture())];
  const prefabs = {
    cell: node({ width: 10, height: 10, components: [make(Sprite), make(CellViewComponent)] }),
    entity: item(),
    clock: node({ name: 'clock' }),
  };
  const sprite = prefabs.cell.getComponent(Sprite)!;
  Object.assign(prefabs.cell.getComponent(CellViewComponent)!, {
    _spriteComponent: sprite,
    spriteFrames: ground,
  });
  const factory = new PrefabFactory(prefabs, { defaultPrefab: 'entity' });
  const entityRenderer = new EntityRenderer({
    prefabFactory: factory,
    entityDecorators: {
      cell: new CellRenderDecorator(),
      timer: new PrefabRenderDecorator({ prefab: 'clock', factory }),
    },
  });
  const [cells, entities] = [node(), node()];
  const view = make(GridViewComponent, { cells, entities });
  stage.canvas.addChild(node({ components: [view], children: [cells, entities] }));
  board.world.setState('load', board.world);
  board.world.setState('load.tiles', board.grid);
  new RenderSystem(board.world, {
    load: new WorldRenderer(stage.scene),
    'load.tiles': new GridRenderer(view, entityRenderer),
  }).process();

  expect([viewNodeOf(board.world), viewNodeOf(board.grid)]).toEqual([stage.scene, view.node]);
  const cup = viewNodeOf(board.at(0, 0))!;
  const cupView = cup.getComponent(EntityViewComponent)!;
  expect([cup.parent, cupView.entity, cupView.getDecorator('timer')?.name]).toEqual([
    entities,
    board.at(0, 0),
    'clock',
  ]);
  // Cells take turns with the two pictures, like the squares of a chessboard.
  const frameAt = (row: number, col: number) =>
    viewNodeOf(board.cell(row, col))?.getComponent(Sprite)?.spriteFrame ?? null;
  expect([frameAt(0, 0), frameAt(0, 1), frameAt(1, 0), frameAt(1, 1)]).toEqual([...ground, ground[1], null]);
  // The hole has no picture of the ground, but lies above it.
  expect(viewNodeOf(board.cell(1, 1))!.zIndex).toBe(2);
});

const entityOf = (options: ReturnType<typeof visible>): Entity =>
  boardFrom('cup', { entities: { cup: options } }).at(0, 0);

test('an entity keeps its node until it is destroyed or drawn anew', () => {
  const cup = entityOf(visible());
  const prefabFactory = new PrefabFactory();
  const renderer = new EntityRenderer({ prefabFactory, nodeActivity: false });
  renderer.render(cup);
  const first = viewNodeOf(cup)!;
  first.setPosition(3, 4);
  renderer.render(cup);
  expect([viewNodeOf(cup), first.active]).toEqual([first, false]);
  new EntityRenderer({ prefabFactory, forceRender: true }).render(cup);
  const second = viewNodeOf(cup)!;
  expect([first.isValid, second.position]).toEqual([false, vec2(3, 4)]);
  second.destroy();
  renderer.render(cup);
  expect(viewNodeOf(cup)?.isValid).toBe(true);
  // Without an enabled render component, the entity has no view.
  cup.components.render.enable = false;
  renderer.render(cup);
  expect(viewNodeOf(cup)).toBeNull();
});

test('an unknown decorator is ignored with a warning', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const decorate = vi.fn();
  const known = Object.assign(new EntityRenderDecorator(), { decorate });
  const cup = entityOf(visible('lost', 'known'));
  new EntityRenderer({ prefabFactory: new PrefabFactory(), entityDecorators: { known } }).render(cup);
  expect(warn.mock.calls).toEqual([['Сущность cup использует декоратор lost, которого не существует!']]);
  expect(decorate).toHaveBeenCalledWith('known', cup, viewNodeOf(cup));
  warn.mockRestore();
});

test('a prefab decorator throws if the node has no `EntityViewComponent`', () => {
  const decorator = new PrefabRenderDecorator({ prefab: 'clock', factory: new PrefabFactory() });
  expect(() => decorator.decorate('timer', entityOf(visible()), node())).toThrow(
    'Not found EntityViewComponent for adding decorator: timer',
  );
});

test('goals get the icons of their types', () => {
  const place = node();
  const goalsView = make(GoalCollectionViewComponent, { goalCounterPrefab: node(), placeholders: [place] });
  const prefabFactory = new PrefabFactory();
  // "task-cup" is the type of the goal below.
  prefabFactory.setPrefabs({ 'task-cup': node({ name: 'cup icon' }) });
  const renderer = new GoalsBarRenderer({ goalsView, prefabFactory });
  const goal = new SimpleGoal('cup', 2);
  renderer.render({ type: 'load.goals', data: null });
  renderer.render({ type: 'load.goals', data: [goal] });
  expect(goalsView.getGoals().map(({ iconNode }) => iconNode.name)).toEqual(['cup icon']);
});

test.each([
  ['fruit-3', 'fruit'],
  ['pool-pump-2', 'pool-pump'],
  ['card-set-1', 'card-set'],
  ['box', 'box'],
  ['', ''],
  [null, null],
])('the sprite group of %j is %j', (type, group) => {
  expect(SpriteGroupHelper.getSpriteGroup(type)).toBe(group);
});
