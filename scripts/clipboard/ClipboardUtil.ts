/** The page's clipboard. */
export const ClipboardUtil = {
  /** True only when the clipboard really holds the text then. */
  async copyText(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return (await ClipboardUtil.readText()) === text;
    } catch (error) {
      console.warn('The text was not copied:', error);
      return false;
    }
  },

  /** Null on a page without a clipboard; fails when the page refuses. */
  async readText(): Promise<string | null> {
    const clipboard: Clipboard | undefined = globalThis.navigator?.clipboard;
    if (clipboard) return clipboard.readText();
    console.error('This page has no clipboard');
    return null;
  },
};
