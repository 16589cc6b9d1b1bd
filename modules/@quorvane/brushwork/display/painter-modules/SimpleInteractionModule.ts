import { type Node, reportError } from '@quorvane/stage';
import { InteractionEvent } from '../../engine/modules/InteractionEvent';
import type { StateModule } from '../../engine/modules/lib/StateModule';
import { PainterModule, type PainterModuleOptions } from '../../engine/modules/PainterModule';
import { Geometry } from '../../engine/utils/Geometry';
import type { Vector2D } from '../../engine/utils/Vector2D';
import { DragEvent } from './gestures/DragEvent';
import type { GestureController } from './gestures/GestureController';
import type { TargetResolver } from './target-resolvers/TargetResolver';

export interface SimpleInteractionOptions extends PainterModuleOptions {
  controller: GestureController;
  /** Called in order; each gets the targets that the previous ones returned. */
  targetResolvers: readonly TargetResolver[];
}

export interface SimpleInteractionInitOptions {
  interactionNode: Node;
}

/** Turns strokes on a node into uses of the active tool. The option `imports` must name `activeTool`. */
export class SimpleInteractionModule extends PainterModule {
  static readonly EVENT_CANT_USE_TOOL = InteractionEvent.CANT_USE_TOOL;
  static readonly EVENT_GESTURE_END = InteractionEvent.GESTURE_END;

  private readonly controller: GestureController;
  private readonly targetResolvers: readonly TargetResolver[];
  private resolversActive = false;
  /** The side of a pixel, in node units. */
  private pixelSize = 0;

  constructor({ controller, targetResolvers, ...options }: SimpleInteractionOptions) {
    super(options);
    this.controller = controller;
    this.targetResolvers = targetResolvers;
  }

  protected override _init(options: object): void {
    const { interactionNode } = options as SimpleInteractionInitOptions;
    this.controller.init({ node: interactionNode });
    this.pixelSize = interactionNode.width / this._world.width;
    for (const resolver of this.targetResolvers) resolver.init(this._painter);
    const { events } = this.controller;
    events.on(DragEvent.START, (drag: DragEvent) => this.onDragStart(drag));
    events.on(DragEvent.DRAG, (drag: DragEvent) => this.onDrag(drag));
    events.on(DragEvent.END, (drag: DragEvent) => this.onDragEnd(drag));
    // An abandoned stroke has no end, but the mouse moves on.
    events.on(DragEvent.MOVE, () => this.resetResolvers());
  }

  private get toolKey(): string {
    return String(this._getModule<StateModule>('activeTool').getValue());
  }

  private onDragStart(drag: DragEvent): void {
    if (drag.behavior !== DragEvent.BEHAVIOR_DRAW) return;
    if (this._painter.checkTool(this.toolKey, this.pixelAt(this.pointOf(drag))))
      this.useTool(drag, DragEvent.START);
    else void this.emit(SimpleInteractionModule.EVENT_CANT_USE_TOOL);
  }

  private onDrag(drag: DragEvent): void {
    if (drag.behavior === DragEvent.BEHAVIOR_DRAW) this.useTool(drag, DragEvent.DRAG);
  }

  /**
   * Uses the tool after every gesture: also after a tap, which never became a stroke, and after one with a
   * mouse button that doesn't draw.
   */
  private onDragEnd(drag: DragEvent): void {
    this.useTool(drag, DragEvent.END);
    this.resetResolvers();
    void this.emit(SimpleInteractionModule.EVENT_GESTURE_END);
  }

  private useTool(drag: DragEvent, event: string): void {
    const { toolKey } = this;
    const point = this.pointOf(drag);
    const logicPoint = this.pixelAt(point);
    this.resolversActive = true;
    let targets: readonly Vector2D[] = [];
    for (const resolver of this.targetResolvers)
      targets = resolver.getTargets({ toolKey, point, logicPoint, event, resolved: targets });
    for (const target of targets) this._painter.useTool(toolKey, target).catch(reportError);
  }

  private resetResolvers(): void {
    if (!this.resolversActive) return;
    for (const resolver of this.targetResolvers) resolver.reset();
    this.resolversActive = false;
  }

  private pointOf(drag: DragEvent): Vector2D {
    return this.controller.convertToFieldCoordinates(drag.event.location);
  }

  private pixelAt(point: Vector2D): Vector2D {
    return Geometry.convertPoint(point, this.pixelSize);
  }
}
