import { PainterModule, type PainterModuleOptions } from '../PainterModule';

/** Null or undefined when nothing has been set. */
export type StateValue = number | string | boolean | null | undefined;

export interface StateModuleOptions extends PainterModuleOptions {
  value?: StateValue;
}

/** One value that tools and other modules read and write. */
export class StateModule extends PainterModule {
  private value: StateValue;

  constructor(options: StateModuleOptions = {}) {
    super(options);
    this.value = options.value;
  }

  getValue(): StateValue {
    return this.value;
  }

  /** Does nothing while the module is disabled. */
  async setValue(value: StateValue): Promise<void> {
    if (!this._isEnabled) return;
    this.value = value;
    await this._emitChange(value);
  }

  override rememberState(): () => void {
    const { value } = this;
    return () => {
      if (this.value !== value) void this.setValue(value);
    };
  }
}
