import { Component, component, director, globalEvents, globals, type Node, NodeEvent } from '@quorvane/stage';

interface DisableState {
  activated: boolean;
  /** Taps and events so far. */
  clicks: number;
}

/** The key of `store` in `globals`, where nothing reads it yet. */
const STORAGE_KEY = Symbol('DisableNodeByClick.STORAGE_KEY');
const store = new Map<string, DisableState>();
Reflect.set(globals, STORAGE_KEY, store);

/** Hides its node after some taps or events, until the game is started again. Not used yet. */
@component('DisableNodeByConditions', { menu: 'UI-Kit/Custom/DisableNodeByConditions' })
export class DisableNodeByConditions extends Component {
  static readonly STORAGE_KEY = STORAGE_KEY;
  /** By scene and path of the node. */
  static readonly STORAGE: ReadonlyMap<string, DisableState> = store;

  /** Whether taps count. */
  _clicksAffected = false;
  /** How many taps or events are needed. */
  _clicksRequire = 1;
  /** Where the taps are counted: on the node itself, else on its parent, else on `_targetClickNode`. */
  _isTargetSelf = true;
  _isTargetParent = true;
  _targetClickNode: Node | null = null;
  /** Whether `_targetEvents` count. */
  _eventAffected = false;
  _targetEvents: string[] = [];
  #state: DisableState = { activated: false, clicks: 0 };
  #ends: (() => void)[] = [];

  override onEnable(): void {
    if (this._clicksAffected) this.#listenToClicks();
    if (this._eventAffected) this.#listenToEvents();
  }

  override start(): void {
    const key = this.#key;
    this.#state = store.get(key) ?? this.#state;
    store.set(key, this.#state);
    this.node.active = !this.#state.activated;
  }

  override onDisable(): void {
    for (const end of this.#ends.splice(0)) end();
  }

  #listenToClicks(): void {
    if (this._clicksRequire <= 0) {
      this.#warn('clicks', 'any clicks number', 'at least one click number');
      return;
    }
    const other = this._isTargetParent ? this.node.parent : this._targetClickNode;
    const target = this._isTargetSelf ? this.node : other;
    if (!target) {
      this.#warn('clicks', 'a target node', 'a target node');
      return;
    }
    target.on(NodeEvent.TOUCH_END, this.#count, this);
    this.#ends.push(() => target.off(NodeEvent.TOUCH_END, this.#count, this));
  }

  #listenToEvents(): void {
    if (this._targetEvents.length === 0) {
      this.#warn('game events', 'any events', 'at least one event name');
      return;
    }
    for (const event of this._targetEvents) globalEvents.on(event, this.#count, this);
    this.#ends.push(() => globalEvents.offOwner(this));
  }

  #count(): void {
    this.#state.clicks++;
    if (this.#state.clicks < this._clicksRequire) return;
    this.#state.activated = true;
    this.node.active = false;
  }

  #warn(what: string, missing: string, wanted: string): void {
    console.warn(
      `You enabled ${what} for DisableNodeByConditions, but did not specify ${missing}. Please, specify ${wanted} in the Inspector.`,
      this.#key,
    );
  }

  get #key(): string {
    const names: string[] = [];
    for (let at: Node | null = this.node; at; at = at.parent) names.unshift(at.name);
    return `${director.scene?.name ?? ''}:${names.join('/')}`;
  }
}
