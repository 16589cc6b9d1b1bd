import type { EditBox } from './EditBox';
import type { WebView } from './WebView';

/** What only a page can put on the screen. Each call returns a function that removes it again. */
export interface PageParts {
  /** Lets the player type. The text field reports to the box by its `typed`, `returned` and `blur`. */
  openTextField(box: EditBox): () => void;
  openWebFrame(view: WebView): () => void;
}

const NOOP = (): void => {};

const noPage: PageParts = { openTextField: () => NOOP, openWebFrame: () => NOOP };

let parts = noPage;

export function pageParts(): PageParts {
  return parts;
}

export function setPageParts(next: PageParts | null): void {
  parts = next ?? noPage;
}
