// Finds what tutorials can point at, by the type of the target.

import { NodesFilter, ScenarioTargetResolver, type WindowManager } from '@quorvane/playrig';
import { type Component, findNode, type Node } from '@quorvane/stage';
import type { ComponentKey, Entity, GridComponent, World } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import type { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import { TutorialTargetComponent } from './TutorialTargetComponent';

/** Whether a target is a record of the given type. */
export const isTargetOf = <T extends object>(target: unknown, type: string): target is T =>
  typeof target === 'object' && target !== null && 'type' in target && target.type === type;

interface TaskTarget {
  taskType?: string;
  /** If no card has that type, takes the oldest one in sight whose order can be handed in. */
  topVisible?: boolean;
}

/** Finds the cards of orders. */
export class TaskTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    const card = isTargetOf<TaskTarget>(target, 'task') && this._findCard(target);
    return card ? [card.node] : super.resolveTarget(target);
  }

  private _findCard({ taskType, topVisible }: TaskTarget) {
    const named = taskType ? this._orderList.getTaskViewByType(taskType) : null;
    return named ?? (topVisible ? this._orderList.getTopVisibleTaskView() : null);
  }
}

interface TaskPartTarget {
  taskType: string;
  /** Item type. */
  taskPart: string;
}

/** Finds an item that is drawn on an order's card: the first of its type. */
export class TaskPartTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _orderList: TaskCollectionViewComponent) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<TaskPartTarget>(target, 'taskPart')) return super.resolveTarget(target);
    const [part] = this._orderList.getTaskViewByType(target.taskType)?.getTaskParts(target.taskPart) ?? [];
    return part ? [part.node] : [];
  }
}

interface TutorialTarget {
  grid: ComponentKey<GridComponent>;
  targetName: string;
}

/** Finds the item to which a tutorial has given a name: the first, if there are several. */
export class TutorialTargetEntityResolver extends ScenarioTargetResolver {
  constructor(private readonly _world: World) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<TutorialTarget>(target, 'tutorialTarget')) return super.resolveTarget(target);
    const isNamed = (entity: Entity): boolean =>
      entity.getComponent(TutorialTargetComponent.KEY)?.name === target.targetName;
    const [entity] = this._world.getEnabledComponent(target.grid)?.grid.filterEntities(isNamed) ?? [];
    const node = entity ? viewNodeOf(entity) : null;
    return node ? [node] : [];
  }
}

/** A list of named places, somewhere on the screen. */
interface Places extends Component {
  getHolder(key: string): Node | null | undefined;
}

/** Finds the places that windows and panels have named. */
export class TargetComponentTargetResolver extends ScenarioTargetResolver {
  override resolveTarget(target: unknown): Node[] {
    if (!isTargetOf<{ holder: string }>(target, 'targetComponent')) return super.resolveTarget(target);
    const places = findNode('Canvas')?.getComponentsInChildren<Places>('TargetComponent') ?? [];
    for (const place of places) {
      const node = place.getHolder(target.holder);
      if (node) return [node];
    }
    return [];
  }
}

/** Finds the window in front. */
export class CurrentWindowTargetResolver extends ScenarioTargetResolver {
  constructor(private readonly _windowManager: Pick<WindowManager, 'getCurrentWindow'>) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    const window = isTargetOf(target, 'currentWindow') && this._windowManager.getCurrentWindow();
    return window ? [window.node] : super.resolveTarget(target);
  }
}

/** Keeps only the nodes that are shown now. The bag, for example, has two places, of which one is shown. */
export class ActiveInHierarchyHolderNodesFilter extends NodesFilter {
  override filter(nodes: readonly Node[]): Node[] {
    return nodes.filter((node) => node.activeInHierarchy);
  }
}
