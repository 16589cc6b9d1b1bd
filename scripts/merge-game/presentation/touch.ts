// How items respond to a touch.

import {
  type AbstractComponentClass,
  type Component,
  ease,
  type Node,
  run,
  runningAction,
  scaleTo,
  sequence,
} from '@quorvane/stage';
import {
  type Cell,
  type CellRecord,
  type Entity,
  Input,
  type InputState,
  type State,
  type StateKey,
  type World,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  type SelectionViewComponent,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import { EmitChargeBarViewComponent } from './marks/chargeBar';
import { UnlockByEntityViewComponent, UnlockByFuelBarViewComponent } from './marks/waiting';
import { restingScale } from './toolkit/boardPlaces';
import { itemNode, markOf } from './toolkit/itemViews';
import { AudioEffectsHelper } from './toolkit/sounds';

export interface TouchFeedbackOptions {
  world: World;
  /** The builder ignores a touch if the same pass of the board's rules has set any of these states. */
  skipOnStates?: readonly StateKey[];
}

export interface TouchedItem {
  item: Entity;
  /** "raw" is a tap. */
  type: 'raw' | 'drop' | 'drag';
}

const TOUCHES = [Input.TYPE_RAW, Input.TYPE_DROP, Input.TYPE_DRAG] as const;

/**
 * Returns the item in the cell of a tap, a drop or a dragging finger. Null if there is none, or if one of the
 * `skipOnStates` is set.
 */
function touchedItem(
  state: State<Partial<InputState>> | null,
  { world, skipOnStates = [] }: TouchFeedbackOptions,
): TouchedItem | null {
  const input = state?.data?.input?.currentInput;
  const type = TOUCHES.find((touch) => touch === input?.type);
  const item = input?.data.cell?.getEntity();
  if (!type || !item || skipOnStates.some((key) => world.hasState(key))) return null;
  return { item, type };
}

const BOUNCE = 'bounce';
const STEP_SECONDS = 0.125;

/** Makes the node shrink, swell and settle. A bounce that is already running goes on. */
export function bounceOnce(node: Node): void {
  if (runningAction(node, BOUNCE)) return;
  const baseScale = restingScale(node);
  const steps = [0.8, 1.2, 1].map((scale) => scaleTo(STEP_SECONDS, scale * baseScale));
  run(node, ease(sequence(...steps), 'sineInOut'), BOUNCE);
}

/** Makes a tapped item bounce. */
export class BounceSelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: TouchFeedbackOptions) {
    super();
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    if (touched?.type !== 'raw') return [];
    const { item } = touched;
    const bounce = (): void => {
      const node = itemNode(item);
      if (node) bounceOnce(node);
    };
    return [[new AnimationData(item, new FunctionAnimation(bounce))]];
  }
}

/** Plays a sound when an item is tapped. */
export class TouchSoundActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: TouchFeedbackOptions) {
    super();
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    return touched?.type === 'raw' ? [[new AnimationData(null, AudioEffectsHelper.create('select'))]] : [];
  }
}

export interface EntitySelectionOptions {
  entityInfoView?: EntityInfoComponent | null;
  cellSelectionView?: SelectionViewComponent | null;
}

/**
 * Shows the panel and the marker for the item on a cell, or hides them for an empty cell. Not used yet: the
 * merge board has `EntityInfoAnimationBuilder` for the panel and `SelectionAnimationBuilder` for the marker.
 */
export class EntitySelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: EntitySelectionOptions) {
    super();
  }

  override build(state: State<readonly Partial<CellRecord>[]> | null): AnimationData[][] {
    return (state?.data ?? []).flatMap(({ cell, entity }) => {
      const steps = entity ? this._select(entity, cell) : this._deselect();
      return steps.map((step) => [new AnimationData(entity, new FunctionAnimation(step))]);
    });
  }

  private _select(entity: Entity, cell: Cell | undefined): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker } = this._options;
    const steps: (() => unknown)[] = [];
    if (panel && cell) steps.push(() => panel.isValid && panel.showEntityInfo(entity, cell));
    const node = cell && viewNodeOf(cell);
    if (marker && node) {
      const place = node.toWorld({ x: 0, y: 0 });
      steps.push(() => marker.isValid && marker.show(place));
    }
    return steps;
  }

  private _deselect(): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker } = this._options;
    return [() => panel?.isValid && panel.hideEntityInfo(), () => marker?.isValid && marker.hide()];
  }
}

interface StateMark extends Component {
  updateState(item: Entity): void;
  hide(fade?: boolean): unknown;
}

/**
 * Updates the mark on the item in the cell of a tap or a drop. Hides the mark when this item is dragged, or
 * another one is dragged over it.
 */
abstract class TouchedMarkAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _options: TouchFeedbackOptions,
    private readonly _decorator: string,
    private readonly _view: AbstractComponentClass<StateMark>,
  ) {
    super();
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    const mark = markOf(touched?.item, this._decorator, this._view);
    if (!touched || !mark) return [];
    const { item, type } = touched;
    // A drag event comes with every move of the finger. A hidden mark needs no animation.
    if (type === 'drag' && !mark.node.active) return [];
    const respond = (): void => {
      if (type === 'drag') mark.hide(true);
      else mark.updateState(item);
    };
    return [[new AnimationData(item, new FunctionAnimation(respond))]];
  }
}

/** Shows how much a touched generator can still give. No item has this bar yet. */
export class EntityChargeBarAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchFeedbackOptions) {
    super(options, 'emitChargeBar', EmitChargeBarViewComponent);
  }
}

/** Shows what a touched locked item is waiting for. */
export class UnlockByEntityAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchFeedbackOptions) {
    super(options, 'lockByEntity', UnlockByEntityViewComponent);
  }
}

/** Shows how much of its fuel a touched locked item has. */
export class UnlockByFuelAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchFeedbackOptions) {
    super(options, 'lockByFuel', UnlockByFuelBarViewComponent);
  }
}
