import { type PresenterManager, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, record, reportRejection } from '@quorvane/stage';
import type { PreciseThrow } from './PreciseThrow';

/** A prefab of the throw game, and where it is put. */
export class PrefabNode {
  constructor(
    public prefabName = '',
    public node: Node | null = null,
  ) {}
}
record(PrefabNode);

export interface PreciseThrowContent {
  engine: PreciseThrow;
  presenterManager: PresenterManager;
  /** The key of the throw game's presenter in `presenterManager`. */
  presenterName: string;
  /** Milliseconds; false when the event doesn't run. */
  timeLeft: number | false;
}

/** The throw game as the content of a window. */
@component('PreciseThrowWindowLayoutComponent', { menu: 'Windows/Layouts/PreciseThrowWindowLayoutComponent' })
export class PreciseThrowWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INFO_CLICK = Symbol('PreciseThrowWindowLayoutComponent.EVENT_INFO_CLICK');
  static readonly EVENT_OFFER_CLICK = Symbol('PreciseThrowWindowLayoutComponent.EVENT_OFFER_CLICK');

  _prefabNodes: PrefabNode[] = [];
  _offerButton: Node | null = null;
  private _content: PreciseThrowContent | null = null;

  override setContent(content: PreciseThrowContent): void {
    this._content = content;
  }

  showOfferButton(isShown: boolean): void {
    if (this._offerButton) this._offerButton.active = isShown;
  }

  /** Called once, when the window is first shown. */
  init(): void {
    const { engine, presenterManager, presenterName, timeLeft } = this._content!;
    const options = { prefabNodes: this._prefabNodes, engine, parentNode: this.node, timeLeft };
    reportRejection(presenterManager.init({ [presenterName]: options }));
  }

  override onDestroy(): void {
    this._content?.presenterManager.release();
  }

  /** The buttons call this method and the next one by name. */
  handleInfoClick(): void {
    this.tellWindow(PreciseThrowWindowLayoutComponent.EVENT_INFO_CLICK);
  }

  handleOfferClick(): void {
    this.tellWindow(PreciseThrowWindowLayoutComponent.EVENT_OFFER_CLICK);
  }
}
