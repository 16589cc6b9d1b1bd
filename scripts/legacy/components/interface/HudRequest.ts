/** What "interface:hide" and "interface:show" may carry. Items are given by name. */
export interface HideRequest {
  /** Also while characters talk. */
  force?: boolean;
  /** Only these; empty means all. */
  items?: readonly string[];
  except?: readonly string[];
  withoutAnimation?: boolean;
  /** The request doesn't change which items a later `showPreviousItems` brings back. */
  silent?: boolean;
  /** Also hides at once the items that can stand above a window but that no open window wants. */
  checkWindows?: boolean;
  /** Called once, when everything has come to rest. */
  onEnd?(): void;
}

export interface ShowRequest extends Omit<HideRequest, 'checkWindows'> {
  /** Hides what is in sight and not named. */
  hideOther?: boolean;
  /** Brings back what was in sight at the end of the last request that was not silent. */
  showPreviousItems?: boolean;
  /** Left out of those previous items, before `items` are added. */
  removePreviousItems?: readonly string[];
}
