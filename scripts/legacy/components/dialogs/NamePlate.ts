import type { Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';

/** Says who speaks. */
export class NamePlate {
  constructor(private readonly node: Node | null) {
    this.hide();
  }

  /** The name is the key of its own text. */
  show(name: TextKey): void {
    localisedLabelOn(this.node?.child('text'))?.setString(name);
    if (this.node) this.node.scale = 1;
  }

  hide(): void {
    if (this.node) this.node.scale = 0;
  }
}
