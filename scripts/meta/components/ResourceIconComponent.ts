import { Component, component, getAsset, type Node, Sprite, SpriteFrame } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { textKeys } from '#scripts/configs/textKeys';
import { ResourceIconMode } from './ResourceIconMode';
import type { ResourceIconNode } from './ResourceIconNode';

/** Resources whose amounts keep `_amountFormat` even if `_simpleNumberForResources` is set. */
const COUNTED_RESOURCES: readonly number[] = [resourcesEnum.mergeItem, resourcesEnum.inventorySlot];

/** Shows a resource or a reward: its picture, how much of it and what it is called. */
@component('ResourceIconComponent', { menu: 'Ruzid/Common/Components/ResourceIconComponent' })
export class ResourceIconComponent extends Component {
  _sendIconNode: Node | null = null;
  _requestIconNode: Node | null = null;
  _amountLabel: LocalisedLabel | null = null;
  _resourceNameLabel: LocalisedLabel | null = null;
  _resourceIconNodes: ResourceIconNode[] = [];
  /** Shows the picture of any resource that has no node of its own. */
  _pictureNode: Node | null = null;
  /** Writes "5" instead of "x5". */
  _simpleNumberForResources = false;
  /** Writes "+5 coins". */
  _isPluralStringAmount = false;
  _resource: number = resourcesEnum.energy;
  _mode = ResourceIconMode.Amount;
  _amount = 1;
  _amountDivider = 1;
  _amountFormat = 'x{0}';
  _dontShowAmount = false;
  #reward: ShownReward | null = null;

  get resource(): number {
    return this._resource;
  }
  set resource(resource: number) {
    this._resource = resource;
    this.#refresh();
  }

  get mode(): ResourceIconMode {
    return this._mode;
  }
  set mode(mode: ResourceIconMode) {
    this._mode = mode;
    this.#refresh();
  }

  get amount(): number {
    return this._amount;
  }
  set amount(amount: number) {
    this._amount = amount;
    this.#refresh();
  }

  get amountDivider(): number {
    return this._amountDivider;
  }
  set amountDivider(divider: number) {
    this._amountDivider = divider;
    this.#refresh();
  }

  get amountFormat(): string {
    return this._amountFormat;
  }
  set amountFormat(format: string) {
    this._amountFormat = format;
    this.#refresh();
  }

  get resourceNameLabel(): LocalisedLabel | null {
    return this._resourceNameLabel;
  }
  set resourceNameLabel(label: LocalisedLabel | null) {
    this._resourceNameLabel = label;
  }

  setReward(reward: ShownReward): void {
    this.#reward = reward;
    this._mode = ResourceIconMode.Amount;
    this._resource = reward.type;
    this._amount = reward.amount;
    const look = this.#look;
    if (look) {
      // What the entry leaves open stays as it is, even if an earlier reward has changed it.
      if (look.amountDivider) this._amountDivider = look.amountDivider;
      if (look.overrideMode) this._mode = look.mode;
      if (look.amountFormat) this._amountFormat = look.amountFormat;
      if (look.dontShowAmount) this._dontShowAmount = true;
    }
    this.#showMergeItem(reward);
    this.#showName(reward);
    this.#refresh();
  }

  /** Returns the node that shows the current resource's picture. */
  getIconNode(): Node | null {
    return this.#look?.node ?? this._pictureNode;
  }

  /** Returns the reward with the node that flies to its counter: only the picture, or the whole icon. */
  getAnimatedReward(isPrioritized = true, isWhole = false): AnimatedReward {
    const reward = this.#reward ?? { type: this._resource, amount: this._amount };
    return { ...reward, animatedNode: isWhole ? this.node : this.getIconNode(), isPrioritized };
  }

  get #look(): ResourceIconNode | undefined {
    return this._resourceIconNodes.find(({ resource }) => resource === this._resource);
  }

  #showMergeItem({ type, mergeItemId, size }: ShownReward): void {
    if (type !== resourcesEnum.mergeItem || mergeItemId === undefined) return;
    const sprite = this.getIconNode()?.getComponent(Sprite);
    if (sprite) sprite.spriteFrame = service('metaHelper').getMergeItemView(mergeItemId, size);
  }

  #showName({ type, amount, mergeItemId }: ShownReward): void {
    const label = this._resourceNameLabel;
    if (!label) return;
    if (type === resourcesEnum.mergeItem && mergeItemId !== undefined) {
      label.setString(textKeys.item(String(config.merge.items[mergeItemId])));
    } else showRaw(label, `${amount} ${this.#pluralOf(amount)}`);
  }

  #refresh(): void {
    // Several entries may share a node.
    const shown = this.#look?.node;
    for (const { node } of this._resourceIconNodes) if (node) node.active = node === shown;
    if (!shown) this.#showPicture();
    if (this._sendIconNode) this._sendIconNode.active = this._mode === ResourceIconMode.Send;
    if (this._requestIconNode) this._requestIconNode.active = this._mode === ResourceIconMode.Request;
    const label = this._amountLabel;
    if (!label) return;
    const isCounted = this._mode === ResourceIconMode.Amount && !this._dontShowAmount;
    if (label.node) label.node.active = isCounted && this._amount > 0;
    showRaw(label, this.#amountText);
  }

  #showPicture(): void {
    const sprite = this._pictureNode?.getComponent(Sprite);
    if (!sprite) return;
    // The picture of a merge item is set by `#showMergeItem`.
    if (this._resource !== resourcesEnum.mergeItem)
      sprite.spriteFrame = getAsset(
        SpriteFrame,
        `resources/ui/resources/${config.general.resources[this._resource]}`,
      );
    this._pictureNode!.active = sprite.spriteFrame !== null;
  }

  get #amountText(): string {
    const amount = Math.floor(this._amount / this._amountDivider);
    if (this._isPluralStringAmount) return `+${amount} ${this.#pluralOf(amount)}`;
    if (this._simpleNumberForResources && !COUNTED_RESOURCES.includes(this._resource)) return String(amount);
    return this._amountFormat.replaceAll('{0}', String(amount));
  }

  #pluralOf(amount: number): string {
    const languageHelper = service('languageHelper');
    const forms = languageHelper.get(textKeys.resourceForms(this._resource));
    return (Array.isArray(forms) && languageHelper.pluralize(amount, forms)) || '';
  }
}
