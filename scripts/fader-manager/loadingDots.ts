import { call, delay, forever, type Label, run, sequence, stopAllActions } from '@quorvane/stage';

interface DotsStyle {
  symbol: string;
  /** The largest number of dots. */
  count: number;
  /** Between two steps. */
  seconds: number;
}

/** Shows one more dot at each step, then starts again with one. */
export function startDots(label: Label | null, { symbol, count, seconds }: DotsStyle): void {
  if (!label?.isValid) return;
  stopDots(label);
  let shown = 0;
  const step = (): void => {
    shown = (shown % count) + 1;
    label.string = symbol.repeat(shown);
  };
  void run(label.node, forever(sequence(call(step), delay(seconds))));
}

export function stopDots(label: Label | null): void {
  if (!label?.isValid) return;
  stopAllActions(label.node);
  label.string = '';
}
