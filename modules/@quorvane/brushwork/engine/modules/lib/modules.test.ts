import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { scratchCard, toText } from '../../../testing/scratchCard';
import type { Painter } from '../../Painter';
import { Vector2D } from '../../utils/Vector2D';
import { InteractionEvent } from '../InteractionEvent';
import type { PainterModule } from '../PainterModule';
import { ProgressModule } from './ProgressModule';
import { ResourceModule } from './ResourceModule';
import { StateModule } from './StateModule';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
});

function record(module: PainterModule, event: string): unknown[][] {
  const seen: unknown[][] = [];
  module.on(event, (...args: unknown[]) => {
    seen.push(args);
  });
  return seen;
}

const reveal = (painter: Painter, x: number): Promise<void> => painter.useTool('needle', new Vector2D(x, 0));

test('a save is requested after some changes and after 10 s without one, but never by a disabled module', async () => {
  const { painter, progress } = await scratchCard({ width: 10, height: 1, syncChangesCount: 3 });
  const syncs = record(progress, ProgressModule.EVENT_SYNC);
  await painter.start();
  // Pixel 1 changes only the first time.
  for (const x of [0, 1, 1, 1, 2]) await reveal(painter, x);
  expect(syncs).toEqual([[0.3, false, 'counter']]);
  await reveal(painter, 3);
  vi.advanceTimersByTime(9000);
  await reveal(painter, 4);
  vi.advanceTimersByTime(5000);
  // Already revealed, so the pause goes on.
  await reveal(painter, 4);
  expect(syncs).toHaveLength(1);
  vi.advanceTimersByTime(5000);
  expect(syncs.slice(1)).toEqual([[0.5, false, 'noActivity']]);
  await reveal(painter, 5);
  await progress.disable();
  vi.advanceTimersByTime(60_000);
  expect(syncs).toHaveLength(2);
});

test('a save that fails does not stop the later ones', async () => {
  const { painter, progress } = await scratchCard({ width: 10, height: 1, syncChangesCount: 1 });
  progress.once(ProgressModule.EVENT_SYNC, async () => {
    throw new Error('storage full');
  });
  await expect(reveal(painter, 0)).rejects.toThrow('storage full');
  const syncs = record(progress, ProgressModule.EVENT_SYNC);
  await reveal(painter, 1);
  expect(syncs).toEqual([[0.2, false, 'counter']]);
});

test('the progress of a loaded picture is counted at the start, and again after a reset', async () => {
  const { painter, progress } = await scratchCard({ width: 4, height: 1 });
  const changes = record(progress, 'change');
  // Any value except 0 is revealed. A store that the painter doesn't have is ignored.
  painter.loadStores({ progress: [1, 7, 0, 1], nonsense: [1] });
  await painter.start();
  progress.resetProgress();
  // The second time there is nothing to report.
  progress.resetProgress();
  painter.loadStores({ progress: [0, 0, 0, 1] });
  await painter.start();
  expect(changes).toEqual([
    [0.75, false],
    [0, false],
    [0.25, false],
  ]);
});

test.each(['a stroke', 'the start'])(
  'at the threshold the picture is completed for free after %s',
  async (moment) => {
    const { painter, progress, resource } = await scratchCard({ width: 10, height: 1, autoWinProgress: 0.8 });
    const reports = record(progress, 'change');
    const revealed = moment === 'a stroke' ? 7 : 8;
    painter.loadStores({ progress: new Array(revealed).fill(1) });
    await painter.start();
    if (revealed === 7) await reveal(painter, 7);
    expect(toText(painter)).toEqual(['..........']);
    expect([progress.progress, progress.isComplete]).toEqual([1, true]);
    expect(reports).toContainEqual([1, true]);
    expect(resource.getResource()).toBe(1000);
  },
);

test('the player is told about missing points when a gesture begins, moves and ends', async () => {
  // The circle costs 52 points, and the half that is left isn't enough for another pixel.
  const { painter, resource, interaction } = await scratchCard({ width: 20, height: 8, points: 52.5 });
  const reasons = record(resource, ResourceModule.EVENT_OUT_OF_RESOURCE);
  const changes = record(resource, 'change');
  await interaction.emit(InteractionEvent.GESTURE_END);
  expect(reasons).toEqual([]);
  await painter.useTool('scratch', new Vector2D(4, 4));
  await painter.useTool('scratch', new Vector2D(4, 4));
  expect(changes).toHaveLength(1);
  await interaction.emit(InteractionEvent.CANT_USE_TOOL);
  await interaction.emit(InteractionEvent.GESTURE_END);
  expect(reasons).toEqual([['outOfResourceOnMove'], ['outOfResourceOnStart'], ['outOfResourceOnEnd']]);
  resource.setResource(1);
  await interaction.emit(InteractionEvent.GESTURE_END);
  expect([reasons.length, changes.length]).toEqual([3, 2]);
});

test('a stroke that costs exactly the points gained since the last one is reported, too', async () => {
  const { painter, resource } = await scratchCard({ width: 20, height: 8, points: 60 });
  const shown: number[] = [];
  resource.on('change', () => void shown.push(resource.getResource()));
  await painter.useTool('scratch', new Vector2D(4, 4));
  resource.setResource(60);
  await painter.useTool('scratch', new Vector2D(14, 4));
  expect(shown).toEqual([8, 60, 8]);
});

test('a state takes no value before it is initialised', async () => {
  const state = new StateModule({ value: 'scratch' });
  await state.setValue('win');
  expect(state.getValue()).toBe('scratch');
});
