import { type Color, Component, component, type Material, Sprite } from '@quorvane/stage';
import { KeySpriteFrame } from '../common/KeySpriteFrame';

/** `a` is the opacity from 0 to 255; without it the colour is opaque. */
export interface ShadowColor extends Color {
  a?: number;
}

/** Shows one of several pictures, chosen by a key. */
@component('IconComponent', { menu: 'UI-Kit/Icons/IconComponent' })
export class IconComponent extends Component {
  /** Emitted on the node with the icon's key, once the icon has been set. Nothing listens yet. */
  static readonly EVENT_CHANGE_ICON = 'changeIcon';

  _iconSprite: Sprite | null = null;
  _icon = '';
  _icons: KeySpriteFrame[] = [];
  /** How it looks without the shadow, while the shadow is on. */
  #original: { material: Material | null; color: ShadowColor } | null = null;

  get icon(): string {
    return this._icon;
  }
  set icon(key: string) {
    this.setIcon(key);
  }

  /**
   * An unknown key clears the icon. Unless `silent`, the node is also shown or hidden to match, and emits
   * `EVENT_CHANGE_ICON`.
   */
  setIcon(key: string, silent = false): void {
    this._icon = key;
    const entry = this._icons.find((icon) => icon.key === key);
    if (this._iconSprite) this._iconSprite.spriteFrame = entry?.spriteFrame ?? null;
    if (silent || !this.node) return;
    this.node.active = entry !== undefined;
    this.node.emit(IconComponent.EVENT_CHANGE_ICON, key);
  }

  /** Adds icons. If a key already exists, its old image is still used. */
  initialize({ icons = [] }: { icons?: readonly KeySpriteFrame[] } = {}): void {
    this._icons.push(...icons.map(({ key, spriteFrame }) => new KeySpriteFrame(key, spriteFrame)));
  }

  /** Makes the icon a square of this size. */
  setSize(size: number): void {
    this.node.setSize(size, size);
  }

  /** Turns the sprite on this node into a shadow of itself, with this material and colour, or back. */
  setShadow(
    on: boolean,
    { material = null, color = null }: { material?: Material | null; color?: ShadowColor | null } = {},
  ): void {
    if (on) this.#original ??= this.#look();
    const look = on ? { material, color } : this.#original;
    if (!on) this.#original = null;
    if (look?.color) {
      this.node.color = look.color;
      this.node.opacity = look.color.a ?? 255;
    }
    const sprite = this.getComponent(Sprite);
    if (!sprite) return;
    if (look?.material) sprite.material = look.material;
    sprite.sourceBlend = on ? 'sourceAlpha' : 'one';
  }

  #look(): { material: Material | null; color: ShadowColor } {
    return {
      material: this._iconSprite?.material ?? null,
      color: { ...this.node.color, a: this.node.opacity },
    };
  }
}
