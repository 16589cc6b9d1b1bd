import { PainterModule, type PainterModuleOptions } from '../PainterModule';
import type { ProgressModule } from './ProgressModule';

export interface AutoWinModuleOptions extends PainterModuleOptions {
  /** The tool that finishes the picture. */
  winToolKey: string;
  /** The progress, from 0 to 1, at which the picture is finished for the player. */
  autoWinProgress: number;
}

/** Finishes a picture that is nearly complete. The option `imports` must name `progress`. */
export class AutoWinModule extends PainterModule {
  constructor(private readonly options: AutoWinModuleOptions) {
    super(options);
  }

  getAutoWinProgress(): number {
    return this.options.autoWinProgress;
  }

  protected override _init(): void {
    this._getModule<ProgressModule>('progress').subscribeToChanges(
      (progress: number, isComplete: boolean) => {
        if (isComplete || progress < this.options.autoWinProgress) return;
        void this._painter.useTool(this.options.winToolKey);
      },
    );
  }
}
