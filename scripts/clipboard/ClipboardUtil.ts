/** The page's clipboard. */
export const ClipboardUtil = {
  /** Returns true only if the clipboard holds the text afterwards. */
  async copyText(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return (await ClipboardUtil.readText()) === text;
    } catch (error) {
      console.warn('The text was not copied:', error);
      return false;
    }
  },

  /** Returns null on a page without a clipboard; fails if the page refuses access. */
  async readText(): Promise<string | null> {
    const clipboard: Clipboard | undefined = globalThis.navigator?.clipboard;
    if (clipboard) return clipboard.readText();
    console.error('This page has no clipboard');
    return null;
  },
};
