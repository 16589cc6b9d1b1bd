/** What "interface:hide" and "interface:show" may carry. Items are meant by their names. */
export interface HideRequest {
  /** Also while characters talk. */
  force?: boolean;
  /** Only these; empty means all. */
  items?: readonly string[];
  except?: readonly string[];
  withoutAnimation?: boolean;
  /** What is in sight afterwards is not what a later `showPreviousItems` brings back. */
  silent?: boolean;
  /** Items that could stand above a window, but that no open window wants, go at once. */
  checkWindows?: boolean;
  /** Called once, when everything has come to rest. */
  onEnd?(): void;
}

export interface ShowRequest extends Omit<HideRequest, 'checkWindows'> {
  /** What is in sight and not named goes. */
  hideOther?: boolean;
  /** Brings back what was in sight at the end of the last request that was not silent. */
  showPreviousItems?: boolean;
  /** Taken from those first; `items` are added to them. */
  removePreviousItems?: readonly string[];
}
