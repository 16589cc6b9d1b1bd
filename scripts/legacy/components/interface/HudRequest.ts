/** What "interface:hide" and "interface:show" may carry. Items are given by name. */
export interface HideRequest {
  /** Works even while characters talk. Other requests then leave the items as they are. */
  force?: boolean;
  /** Hides or shows only these. Empty means all or, with `showPreviousItems`, only the previous ones. */
  items?: readonly string[];
  except?: readonly string[];
  withoutAnimation?: boolean;
  /** What is in sight afterwards isn't remembered for a later `showPreviousItems`. */
  silent?: boolean;
  /** If a window is open, also hides at once the items that stand above other windows but not this one. */
  checkWindows?: boolean;
  /** Called once: when everything has come to rest, or when the scene ends before. */
  onEnd?(): void;
}

export interface ShowRequest extends Omit<HideRequest, 'checkWindows'> {
  /** Hides what is in sight and not named. */
  hideOther?: boolean;
  /** Brings back what was in sight at the end of the last request that was not silent, and shows `items`. */
  showPreviousItems?: boolean;
  /** Left out of those previous items, now and when they are brought back again. */
  removePreviousItems?: readonly string[];
}
