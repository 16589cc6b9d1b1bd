import { expect, test } from 'vitest';
import { boardFrom, type TestBoard } from '../../testing';
import { TimerComponent, TimerSystem, UpdateTimerHandler } from './TimerSystem';

const entities = {
  short: { components: { timer: { duration: 1000 } } },
  long: { components: { timer: { duration: 5000 } } },
};

const timerAt = (board: TestBoard, row: number, col: number) =>
  board.at(row, col).getComponent(TimerComponent.KEY);

test('expired timers are removed from their entities and reported row by row, except disabled ones', () => {
  const board = boardFrom('long short / short stone', { entities });
  const timers = new TimerSystem(board.world);
  const expired = () => board.world.getRecords(TimerSystem.STATE_TIMER_EXPIRED).map(({ cell }) => cell);
  expect([timers.tick(), expired()]).toEqual([false, []]);
  timerAt(board, 1, 0)!.enable = false;
  timerAt(board, 0, 0)!.skipDuration = 9000;
  board.clock.advance(1000);
  expect(timers.tick()).toBe(true);
  expect(expired()).toEqual([board.cell(0, 0), board.cell(0, 1)]);
  expect([timerAt(board, 0, 0), timerAt(board, 0, 1)]).toEqual([null, null]);
  expect(timerAt(board, 1, 0)?.isExpired).toBe(true);
  expect(timers.tick()).toBe(false);
});

test('timer handlers are called on every tick, also the last one, and can report a change', () => {
  const board = boardFrom('short', { entities });
  const seen: number[] = [];
  /** Reports a change on its first call only. */
  class Handler extends UpdateTimerHandler {
    override handle(timer: TimerComponent) {
      return seen.push(timer.timeLeft) === 1;
    }
  }
  const timers = new TimerSystem(board.world, [new Handler()]);
  const ticks = [0, 600, 600, 600].map((ms) => {
    board.clock.advance(ms);
    return timers.tick();
  });
  // The third tick reports the end of the timer.
  expect(ticks).toEqual([true, false, true, false]);
  expect(seen).toEqual([1000, 400, 0]);
});

test('a saved timer runs on while the game is closed, and begins again if the clock is set back', () => {
  const { clock } = boardFrom('.');
  const saved = new TimerComponent({ duration: 1000 }, clock).serialize();
  clock.advance(700);
  expect(new TimerComponent(saved, clock).timeLeft).toBe(300);
  clock.advance(-5000);
  // What the player has skipped still counts.
  expect(new TimerComponent({ ...saved, skipDuration: 100 }, clock).timeLeft).toBe(900);
});

test('a timer started on a clock that was ahead goes on normally when the clock is set back', () => {
  const board = boardFrom('long', { entities });
  const timers = new TimerSystem(board.world);
  board.clock.advance(-365 * 86_400_000);
  timers.tick();
  board.clock.advance(3000);
  expect(timerAt(board, 0, 0)!.timeLeft).toBe(2000);
});
