import { type Color, Component, component, Graphics, Label, Node, NodeEvent } from '@quorvane/stage';

const clamp = (value: number, min: number, max: number): number => Math.min(max, Math.max(min, value));

/** Draws a line through a label. Thickness and offset are fractions of its font size. */
@component('StrikethroughTextComponent', { menu: 'UI-Kit/StrikethroughText/StrikethroughTextComponent' })
export class StrikethroughTextComponent extends Component {
  /** If null, the label beside this component. */
  _targetLabel: Label | null = null;
  /** If null when the component loads, the label's colour at that time. */
  _strikethroughColor: Readonly<Color> | null = null;
  _strikethroughThickness = 0.08;
  /** Distance above the node's anchor, as a share of the font size. */
  _verticalOffset = 0;
  /** The node that the line is drawn on. If null, a new child. */
  _graphicsNode: Node | null = null;
  #graphics: Graphics | null = null;

  get targetLabel(): Label | null {
    return this._targetLabel;
  }
  set targetLabel(label: Label | null) {
    this._targetLabel = label;
    this.updateStrikethrough();
  }

  get strikethroughColor(): Readonly<Color> | null {
    return this._strikethroughColor;
  }
  set strikethroughColor(color: Readonly<Color> | null) {
    this._strikethroughColor = color;
    this.updateStrikethrough();
  }

  get strikethroughThickness(): number {
    return this._strikethroughThickness;
  }
  set strikethroughThickness(share: number) {
    this._strikethroughThickness = clamp(share, 0.01, 0.3);
    this.updateStrikethrough();
  }

  get verticalOffset(): number {
    return this._verticalOffset;
  }
  set verticalOffset(share: number) {
    this._verticalOffset = clamp(share, -0.5, 0.5);
    this.updateStrikethrough();
  }

  override onLoad(): void {
    const { node } = this;
    this._targetLabel ??= this.getComponent(Label);
    if (!this._targetLabel) {
      console.debug(
        `[StrikethroughText] Label component not found on node "${node.name}". Please assign targetLabel manually.`,
      );
    }
    this._strikethroughColor ??= this._targetLabel?.node.color ?? null;
    this.#graphics = this._graphicsNode?.getComponent(Graphics) ?? this.#addGraphics();
  }

  override start(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this.#resize, this);
    this.updateStrikethrough();
  }

  updateStrikethrough(): void {
    const graphics = this.#graphics;
    const label = this._targetLabel;
    if (!graphics?.isValid) {
      console.debug('[StrikethroughText] Graphics component not initialized');
      return;
    }
    if (!label?.isValid) {
      console.debug('[StrikethroughText] Target label not found');
      return;
    }
    graphics.clear();
    if (!label.node.activeInHierarchy) return;
    const { fontSize } = label;
    // The line extends a quarter of the font size beyond each end.
    const half = (this.node.width + fontSize / 2) / 2;
    const y = fontSize * this._verticalOffset;
    graphics.lineWidth = fontSize * this._strikethroughThickness;
    if (this._strikethroughColor) graphics.strokeColor = this._strikethroughColor;
    graphics.moveTo(-half, y).lineTo(half, y).stroke();
  }

  clearStrikethrough(): void {
    this.#graphics?.clear();
  }

  #addGraphics(): Graphics {
    const child = new Node('Strikethrough_Graphics');
    child.setAnchor(this.node.anchorX, this.node.anchorY);
    child.size = this.node.size;
    this.node.addChild(child);
    this._graphicsNode = child;
    return child.addComponent(Graphics);
  }

  #resize(): void {
    if (this._graphicsNode) this._graphicsNode.size = this.node.size;
    this.updateStrikethrough();
  }
}
