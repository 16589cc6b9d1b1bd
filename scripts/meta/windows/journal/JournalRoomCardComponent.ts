import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  type Button,
  component,
  ease,
  fadeOut,
  jumpBy,
  LabelOutline,
  type Node,
  parallel,
  reportError,
  run,
  vec2,
} from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { refuse } from '#scripts/common/refuse';
import { service } from '#scripts/common/services';
import { textKeys } from '#scripts/configs/textKeys';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { RoomInfo } from '#scripts/legacy/components/services/RoomSequence';
import type { GrayscaleComponent } from '../../components/GrayscaleComponent';
import { setShown } from '../../components/helpers/setShown';
import type { CharacterContent, CharacterLayoutComponent } from '../common/CharacterLayoutComponent';
import type { RoomPreviewLayoutComponent } from '../rooms/RoomPreviewLayoutComponent';

export interface JournalRoomCardContent extends RoomInfo {
  /** The characters on the cards, by room. */
  charactersConfig: Readonly<Record<number, CharacterContent>>;
}

export interface JournalRoomCardOptions extends LayoutOptions {
  image: LayoutOptions;
  character: LayoutOptions;
  /** The widths of the bar's filling at 0 and at 100 percent. */
  progressBar: { lerpFrom: number; lerpTo: number };
  /** Seconds. */
  unlockAnimationDuration: number;
}

/** The padlock jumps off the card. */
const LOCK_JUMP = { offset: vec2(150, -400), height: 150 };

/** The card of a room: shows how far the room is, and leads into it. */
@component('JournalRoomCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Journal/JournalRoomCardComponent',
})
export class JournalRoomCardComponent extends WindowLayoutComponent {
  static readonly EVENT_ROOM_CLICK = 'roomClick';

  _roomTitleLabel: LocalisedLabel | null = null;
  _descriptionLabel: LocalisedLabel | null = null;
  _roomNumberLabel: LocalisedLabel | null = null;
  _lockDescriptionLabel: LocalisedLabel | null = null;
  _roomButtonLabel: LocalisedLabel | null = null;
  _progressLabel: LocalisedLabel | null = null;
  _tasksIconNode: Node | null = null;
  _roomNumberNode: Node | null = null;
  /** Shown when the room isn't available, such as before its date. */
  _blockedNode: Node | null = null;
  /** Holds the padlock. Shown until the player can enter the room. */
  _lockedNode: Node | null = null;
  _lockIconNode: Node | null = null;
  _enterButtonNode: Node | null = null;
  _progressBarNode: Node | null = null;
  _progressBarFillingNode: Node | null = null;
  _roomImageRoot: Node | null = null;
  _characterRoot: Node | null = null;
  _roomButton: Button | null = null;
  _grayscale: GrayscaleComponent | null = null;
  #content: JournalRoomCardContent | null = null;
  #image: RoomPreviewLayoutComponent | null = null;
  #character: CharacterLayoutComponent | null = null;
  /** Whether the padlock has come off since the journal was opened. */
  #isUnlocked = false;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    const { image, character } = this.getOptions() as JournalRoomCardOptions;
    if (this._roomImageRoot) this.#image = this._instantiateLayout(this._roomImageRoot, image, {});
    if (this._characterRoot) this.#character = this._instantiateLayout(this._characterRoot, character, {});
  }

  override setContent(content: JournalRoomCardContent): void {
    if (content.isAvailable) this.#fill(content);
    else {
      setShown(true, this._blockedNode);
      for (const node of [this._descriptionLabel?.node, this._enterButtonNode, this._roomNumberNode])
        setShown(false, node);
    }
    this.#content = content;
    this.#refresh(false);
  }

  beforeSelect(): void {
    this.#refresh(true);
  }
  beforeDeselect(): void {
    this.#refresh(false);
  }

  onSelect(): void {
    if (this.#content?.isReadyToOpen && this.#isLocked && !this.#isUnlocked)
      this.#unlock().catch(reportError);
  }

  handleClick(): void {
    if (!this.#content?.isAvailable) return;
    if (this.#isInteractable)
      this.tellWindow(JournalRoomCardComponent.EVENT_ROOM_CLICK, this.#content.roomId);
    else if (!this.#content.isReadyToOpen && this._enterButtonNode)
      refuse(this._enterButtonNode, this.#isNext ? 'journalOpenByTasks' : 'journalRoomLocked');
  }

  /** Rooms with `lockRemoved` count as unlocked. So far `isLocked` is false for all of them anyway. */
  get #isLocked(): boolean {
    if (!this.#content) return true;
    const { isLocked, roomInStorage } = this.#content;
    const { lockRemoved }: Partial<RoomState> = roomInStorage || {};
    return isLocked && !lockRemoved;
  }

  /** Whether the previous room is done, so that the player only has to move on to this one. */
  get #isNext(): boolean {
    return service('metaHelper').getAvailableRoomToOpen().nextOpenRoom?.roomId === this.#content?.roomId;
  }

  get #isInteractable(): boolean {
    return !this.#isLocked || this.#isUnlocked;
  }

  #fill({ roomId, rank, isReadyToOpen, tasksProgress, charactersConfig }: JournalRoomCardContent) {
    const { lerpFrom, lerpTo } = (this.getOptions() as JournalRoomCardOptions).progressBar;
    this._roomTitleLabel?.setString(textKeys.roomTitle(roomId));
    this._descriptionLabel?.setString(textKeys.roomTasks(roomId));
    this._roomButtonLabel?.setString(isReadyToOpen ? 'openRoom' : 'enterRoom');
    this.#image?.setContent({ roomId });
    this.#character?.setContent(charactersConfig[roomId] ?? {});
    showRaw(this._roomNumberLabel, rank ?? 1);
    showRaw(this._progressLabel, `${tasksProgress}%`);
    if (this._progressBarFillingNode)
      this._progressBarFillingNode.width = lerpFrom + ((lerpTo - lerpFrom) * tasksProgress) / 100;
  }

  #refresh(isSelected: boolean): void {
    if (!this.#content?.isAvailable) return;
    const { isLocked, isReadyToOpen, tasksComplete } = this.#content;
    const isInteractable = this.#isInteractable;
    setShown(!isInteractable, this._lockedNode);
    setShown(!this.#isLocked && isSelected, this._progressBarNode);
    setShown(isInteractable && isSelected, this._descriptionLabel?.node);
    setShown(!isInteractable && isSelected, this._lockDescriptionLabel?.node);
    if (!isInteractable && isSelected) this.#explainLock(this.#content);
    setShown(isSelected, this._enterButtonNode);
    if (this._roomButton) this._roomButton.interactable = isInteractable;
    const outline = this._roomButtonLabel?.node.getComponent(LabelOutline);
    if (outline) outline.enabled = isInteractable;
    this.#character?.toggle(isSelected);
    setShown(!tasksComplete && isInteractable, this._tasksIconNode);
    if (!isLocked || isReadyToOpen) return;
    this.#paintGray();
    this._roomButtonLabel?.setString('journalLocked');
  }

  /** Tells the player what to do in the previous room, by its number. */
  #explainLock({ rank = 1 }: JournalRoomCardContent): void {
    const key = this.#isNext ? 'journalGoOn' : 'journalCompleteEpisode';
    const previousRank = Math.max(1, rank - 1);
    this._lockDescriptionLabel?.setString(key, [previousRank]);
  }

  #paintGray(): void {
    if (!this._grayscale || this._grayscale.grayscale) return;
    const pictures = [this.#image?._roomPreview?._sprite, ...(this.#character?.characterView?.sprites ?? [])];
    this._grayscale.addNodes(pictures.flatMap((sprite) => sprite?.node ?? []));
    this._grayscale.grayscale = true;
  }

  /** Played each time the journal is opened; nothing is stored until the player enters the room. */
  async #unlock(): Promise<void> {
    const lock = this._lockIconNode;
    if (lock) {
      const { unlockAnimationDuration: seconds } = this.getOptions() as JournalRoomCardOptions;
      const wiggle = service('metaHelper').wiggleIcon(lock, { initScale: lock.scale, dontRun: true });
      if (wiggle) await run(lock, wiggle);
      const jump = ease(jumpBy(seconds, LOCK_JUMP.offset, LOCK_JUMP.height, 1), 'sineIn');
      if (lock.isValid) await run(lock, parallel(jump, fadeOut(seconds)));
    }
    if (!this.isValid) return;
    this.#isUnlocked = true;
    this.#refresh(true);
  }
}
