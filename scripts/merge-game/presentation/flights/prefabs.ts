// Prefabs that appear over a cell, play once and are removed.

import type { Getter } from '@quorvane/corebits';
import {
  type Color,
  Component,
  component,
  instantiateFrom,
  type Label,
  type LabelOutline,
  type Node,
  type Prefab,
  record,
  reportRejection,
  tween,
  type Vec2,
  vec2,
  WHITE,
} from '@quorvane/stage';
import {
  type Entity,
  MultipleResourcesComponent,
  type PlaceRecord,
  type State,
} from '@quorvane/tesselix/engine';
import {
  AnimationControllerComponent,
  AnimationData,
  type EntityViewComponent,
  FunctionAnimation,
  GameActionBuilder,
} from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import { itemNode, itemView } from '../toolkit/itemViews';

export interface PrefabAnimationContext {
  entity: Entity;
  entityView: EntityViewComponent | null;
  /** Parent of the prefab while it plays. */
  parentNode: Node;
  /** In world coordinates. The prefab plays at each of several points. */
  position: Vec2 | readonly Vec2[];
}

/** Fills in what a prefab shows, before it plays. */
export interface PrefabConfigurator {
  configure(node: Node, context: PrefabAnimationContext): void;
}

export interface PrefabAnimationOptions {
  /** A loaded prefab, or its address. */
  prefab: Prefab | Node | string;
  animationKey: string;
  prefabConfigurator?: PrefabConfigurator | null;
  /** Seconds that others wait for it, however long it plays. */
  resolveDelay?: number;
  scaleFactor?: number;
}

/** Creates animations that show a prefab, play it once and remove it. */
export class PrefabAnimationCreator {
  constructor(private readonly _options: PrefabAnimationOptions) {}

  create(context: PrefabAnimationContext): FunctionAnimation {
    const { resolveDelay = 0 } = this._options;
    return new FunctionAnimation(async () => {
      for (const point of [context.position].flat()) reportRejection(this._play(context, point));
      if (resolveDelay > 0) await tween(context.parentNode).delay(resolveDelay).start().finished;
    });
  }

  private async _play(context: PrefabAnimationContext, point: Vec2): Promise<void> {
    const { prefab, animationKey, prefabConfigurator, scaleFactor = 1 } = this._options;
    const { parentNode } = context;
    const node = instantiateFrom(prefab);
    const controller = node.getComponent(AnimationControllerComponent);
    if (!controller || !parentNode.isValid) return;
    parentNode.addChild(node);
    node.position = parentNode.toLocal(point);
    node.setScale(node.scaleX * scaleFactor, node.scaleY * scaleFactor);
    prefabConfigurator?.configure(node, context);
    await controller.run(animationKey);
    node.destroy();
  }
}

/** Makes the animation for one item. */
export class PrefabAnimationBuilderHandler {
  constructor(private readonly _options: { animationCreator: Pick<PrefabAnimationCreator, 'create'> }) {}

  handle(context: PrefabAnimationContext): AnimationData[] {
    return [new AnimationData(context.entity, this._options.animationCreator.create(context))];
  }
}

type Place = Partial<PlaceRecord>;

/** Plays a prefab over the cells of a state. */
export class PrefabAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _handler: PrefabAnimationBuilderHandler,
    private readonly _gridNodeGetter: Getter<Node | null> | null = null,
  ) {
    super();
  }

  override build(state: State<Place | readonly Place[]> | null): AnimationData[][] {
    return [[state?.data ?? []].flat().flatMap((place) => this._playAt(place))];
  }

  private _playAt({ entity, cell, grid }: Place): AnimationData[] {
    const cellNode = itemNode(cell);
    const parentNode = itemNode(grid) ?? this._gridNodeGetter?.get() ?? cellNode?.parent;
    if (!entity || !cellNode || !parentNode) return [];
    const position = cellNode.toWorld(vec2(0, 0));
    return this._handler.handle({ entity, entityView: itemView(entity), parentNode, position });
  }
}

/** The colours of a text about one resource. */
@record
export class LabelColorSettings {
  /** The resource's id. */
  colorKey = '';
  labelColor: Color = WHITE;
  outlineColor: Color = WHITE;

  constructor(fields: Partial<LabelColorSettings> = {}) {
    Object.assign(this, fields);
  }
}

/** The text of something that pops up over the board. */
@component('LabelPrefabAnimationViewComponent')
export class LabelPrefabAnimationViewComponent extends Component {
  _label: Label | null = null;
  _labelOutline: LabelOutline | null = null;
  _colorSettings: LabelColorSettings[] = [];

  setLabelValue(text: string): void {
    if (this._label) this._label.string = text;
  }

  /** Resources are numbers, but the keys in the settings are strings. */
  setColor(key: string | number): void {
    const colors = this._colorSettings.find(({ colorKey }) => colorKey === String(key));
    if (!colors) return;
    if (this._label) this._label.node.color = colors.labelColor;
    if (this._labelOutline) this._labelOutline.color = colors.outlineColor;
  }
}

/** Shows how much the player has received. Of several resources, only the first is shown. */
export class CollectResourcePrefabAnimationConfigurator implements PrefabConfigurator {
  configure(node: Node, { entity }: Pick<PrefabAnimationContext, 'entity'>): void {
    const label = node.getComponent(LabelPrefabAnimationViewComponent);
    const pack = entity.getEnabledComponent(MultipleResourcesComponent.KEY);
    const [resource] = Object.values(pack?.resources ?? {});
    if (!label || !resource) return;
    if (!service('StylePreferences').collectResourceLabelEnabled) return;
    label.setLabelValue(`+${resource.amount}`);
    label.setColor(resource.type);
  }
}
