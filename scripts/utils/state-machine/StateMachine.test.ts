import { expect, test, vi } from 'vitest';
import type { StateType } from './BaseState';
import { StateMachine } from './StateMachine';
import { StateMachineController } from './StateMachineController';

let log: string[];
let refusing: string[];
let failing: string[];

class Journal extends StateMachine.Context {
  override reset(): void {
    log.push('reset');
  }
}

class Step extends StateMachine.State.Base<Journal> {
  override async guard(): Promise<boolean> {
    return !refusing.includes(this.constructor.name);
  }
  override async enter(): Promise<void> {
    if (failing.includes(this.constructor.name)) throw new Error(`${this.constructor.name} failed`);
    log.push(`+${this.constructor.name}`);
  }
  override async exit(): Promise<void> {
    log.push(`-${this.constructor.name}`);
  }
  override update(): void {
    log.push('update');
  }
}
class Home extends Step {}
class Door extends Step {}
class Road extends Step {}
class Shop extends Step {}

/**
 * Asynchronous, so that `Home` has been entered when the caller goes on. The machine waits there; from `Door`
 * on, everything follows automatically.
 */
async function openMachine() {
  log = [];
  refusing = [];
  failing = [];
  const route: StateType<Journal>[] = [Home, Door, Road, Home];
  const transitions = route.slice(1).map((to, i) => ({ from: route[i]!, to, isAutomatic: i > 0 }));
  const machine = new StateMachineController({
    context: new Journal(),
    config: new StateMachine.Config.Transitions({ initialState: Home, transitions }),
  });
  machine.start();
  return machine;
}

const nameOf = (machine: StateMachineController<Journal>) => machine.getCurrentState()?.constructor.name;

test('"next" goes through all states and ends in the first one', async () => {
  const machine = await openMachine();
  await machine.next();
  expect(log.join(' ')).toBe('+Home -Home +Door -Door +Road -Road +Home');
});

test('refused changes only cause warnings, and a refusing guard leads back to the first state', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const machine = await openMachine();
  refusing = ['Road'];
  const first = machine.next();
  await machine.next();
  await first;
  await machine.changeState({ newStateType: Shop });
  machine.start();
  expect(log.join(' ')).toBe('+Home -Home +Door -Door +Home');
  expect(warn.mock.calls.flat()).toEqual([
    'State transition already in progress',
    'Guard check failed for state Road, returning to InitialState',
    'Invalid state transition from Home to Shop',
    'State machine already started',
  ]);
  warn.mockRestore();
});

test('a state that fails on entry stays current, and `recover` starts over without exiting it', async () => {
  const machine = await openMachine();
  failing = ['Road'];
  await expect(machine.next()).rejects.toThrow('Road failed');
  expect(nameOf(machine)).toBe('Road');
  log = [];
  await machine.recover();
  failing = [];
  await machine.next();
  expect(log.join(' ')).toBe('+Home -Home +Door -Door +Road -Road +Home');
});

test('a reset clears the context and enters any state; a forced change can enter it again', async () => {
  const machine = await openMachine();
  await machine.resetToState(Shop);
  await machine.changeState({ newStateType: Shop, force: true });
  expect(log.join(' ')).toBe('+Home -Home reset +Shop -Shop +Shop');
});

test('a paused machine changes its state without entering or updating it', async () => {
  const machine = await openMachine();
  await machine.resetToState(Home);
  log = [];
  machine.pause();
  machine.update(1);
  await machine.next();
  expect([log.join(' '), nameOf(machine)]).toEqual(['-Home', 'Door']);
  machine.resume();
  machine.update(1);
  expect(log.at(-1)).toBe('update');
});
