import { node } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { CursorComponent, DialogComponent } from '../../ui';
import { DialogScenarioBuilder } from '../builders';
import { createRoom, dialogPrefab } from '../room.fixture';
import { DialogScenarioProducer } from './DialogScenarioProducer';
import { InputScenarioProducer } from './InputScenarioProducer';

let room: ReturnType<typeof createRoom>;
beforeEach(() => {
  room = createRoom();
});
afterEach(() => {
  vi.restoreAllMocks();
  room.stage.destroy();
});

const tapAnywhere = () => room.stage.tap({ x: 5, y: 5 });

describe('backdrop, highlight and input', () => {
  it('a shown backdrop is not shown again, and a single hide removes it', async () => {
    const { stage, backdrop, play } = room;
    const shown = play([{ type: 'backdrop', action: 'show' }]);
    await stage.play(0.05);
    expect(shown.ended).toBe(false);
    await stage.play(0.1);
    expect(shown.ended).toBe(true);
    const again = play([{ type: 'backdrop', action: 'show' }]);
    await stage.play(0);
    expect(again.ended).toBe(true);
    play([{ type: 'backdrop', action: 'hide' }]);
    await stage.play(0.2);
    expect([backdrop.isShown(), backdrop.isEnabled()]).toEqual([false, false]);
  });

  it('highlighted nodes can be touched unless their step forbids it, others while they have input attached', async () => {
    const { stage, backdrop, things, play } = room;
    play([
      { type: 'input', action: 'lock' },
      { type: 'highlight', targets: ['kettle'] },
      { type: 'highlight', targets: ['teapot'], input: false, group: 'topCamera' },
      { type: 'input', action: 'attach', targets: ['left'] },
    ]);
    await stage.play(0);
    const { kettle, teapot, left } = things;
    expect([kettle, teapot, left].map((thing) => [thing.group, backdrop.hasInput(thing)])).toEqual([
      ['highlight', true],
      ['topCamera', false],
      [null, true],
    ]);
    play([
      { type: 'highlight', action: 'unhighlight', targets: ['kettle'] },
      { type: 'input', action: 'detach', targets: ['left'] },
    ]);
    await stage.play(0);
    expect([kettle.group, backdrop.hasInput(kettle), backdrop.hasInput(left)]).toEqual([null, false, false]);
    play([{ type: 'input', action: 'unlock' }]);
    await stage.play(0);
    expect(backdrop.isEnabled()).toBe(false);
  });

  it('attaching input to a missing target releases the lock, and the next unlock does nothing', async () => {
    const { stage, backdrop, play } = room;
    const lockExcept = (target: string) =>
      play([{ type: 'input', action: 'lock' }], [{ type: 'input', action: 'attach', targets: [target] }]);
    lockExcept('lost kettle');
    await stage.play(0);
    expect(backdrop.isEnabled()).toBe(false);
    play([{ type: 'input', action: 'unlock' }]);
    await stage.play(0);

    // An open window has locked the screen, too.
    backdrop.enable();
    lockExcept('kettle');
    lockExcept('lost kettle');
    await stage.play(0);
    play([{ type: 'input', action: 'unlock' }]);
    await stage.play(0);
    // Both the window's lock and the one for the kettle are still held.
    backdrop.disable();
    expect(backdrop.isEnabled()).toBe(true);
    play([{ type: 'input', action: 'unlock' }]);
    await stage.play(0);
    expect(backdrop.isEnabled()).toBe(false);
  });

  it('a wait ends with a tap on a target or anywhere, and at once if its targets are missing', async () => {
    const { stage, things, play } = room;
    const wait = (targets?: string[]) => play([{ type: 'input', action: 'wait', targets }]);
    const [onKettle, anywhere, onNothing] = [wait(['kettle', 'teapot']), wait(), wait(['sofa'])];
    const ended = () => [onKettle, anywhere, onNothing].map((state) => state.ended);
    await stage.play(0);
    expect(ended()).toEqual([false, false, true]);
    // Blocked taps still count as taps anywhere.
    room.backdrop.enable();
    tapAnywhere();
    await stage.play(0);
    expect(ended()).toEqual([false, true, true]);
    stage.tap(things.teapot);
    await stage.play(0);
    // The backdrop blocks the tap on the teapot.
    expect(ended()[0]).toBe(false);
    room.backdrop.attachInput(things.teapot);
    stage.tap(things.teapot);
    await stage.play(0);
    expect(ended()[0]).toBe(true);
  });

  it('a wait for a tap ends when all its targets are gone', async () => {
    const { stage, things, play } = room;
    const state = play([{ type: 'input', action: 'wait', targets: ['kettle', 'teapot'] }]);
    await stage.play(0);
    things.kettle.destroy();
    await stage.play(0);
    expect(state.ended).toBe(false);
    things.teapot.destroy();
    await stage.play(0);
    expect(state.ended).toBe(true);
  });

  it('a wait for a tap also ends when everything is undone', async () => {
    const producer = new InputScenarioProducer(room.options);
    const waiting = producer.produce({ type: 'input', action: 'wait', targets: ['kettle'] }).run();
    await room.stage.play(0);
    producer.undoAll();
    await waiting;
  });
});

describe('hand', () => {
  it('takes all options of the step, and returns to its defaults when hidden', async () => {
    const { stage, things, play } = room;
    const hand = things.hand.getComponent(CursorComponent)!;
    const calls: unknown[][] = [];
    for (const name of ['setInputTargets', 'setMovePath', 'setState', 'setDefaultState', 'show'] as const) {
      vi.spyOn(hand, name).mockImplementation(
        (...args: unknown[]) => void calls.push([name, ...args]) as never,
      );
    }
    play([
      {
        type: 'cursor',
        cursor: 'hand',
        input: ['kettle'],
        path: [['kettle', 'teapot'], ['left']],
        state: 'tap',
        waitDuration: 0,
        scale: 2,
      },
    ]);
    await stage.play(0);
    expect(calls).toEqual([
      ['setInputTargets', [things.kettle]],
      ['setMovePath', [[things.kettle, things.teapot], [things.left]]],
      ['setState', 'tap'],
      ['show', undefined, undefined, 0],
    ]);
    expect(things.hand.scale).toBe(2);
    play([{ type: 'cursor', cursor: 'hand', action: 'hide' }]);
    await stage.play(0);
    expect([calls.at(-1), things.hand.scale]).toEqual([['setDefaultState'], 1]);
  });

  it('must exist, but may point at a missing target', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { stage, things, play } = room;
    expect(() => play([{ type: 'cursor', cursor: 'kettle' }])).toThrow('Not found Cursor by target: kettle');
    play([{ type: 'cursor', cursor: 'hand', path: [['sofa']], animate: false, waitDuration: 0 }]);
    await stage.play(0.1);
    expect(warn.mock.calls).toEqual([[`Not resolved targets by '${JSON.stringify([['sofa']], null, 2)}'`]]);
    expect(things.hand.active).toBe(true);
  });
});

describe('dialog', () => {
  // The room translates each key by writing it in capitals: "tea" becomes "TEA".

  const dialog = (more: object) => ({ type: 'dialog', holder: 'left', prefab: dialogPrefab, ...more });

  it('types each speech, waits for a tap after it, and then removes the box', async () => {
    const { stage, backdrop, box, text, play } = room;
    const state = play([
      dialog({ dialog: { translation: 'tea', speech: [{ speaker: 'rosa' }, { speaker: 'rosa' }] } }),
    ]);
    await stage.play(0.45);
    expect([text(), stage.canvas.find('left/box/rosa')?.active]).toEqual(['TE', true]);
    expect(backdrop.getController()?.getHighlightedNodes().has(box()!.node)).toBe(true);
    // This tap only speeds up the typing.
    tapAnywhere();
    await stage.play(0.5);
    expect(text()).toBe('TEA.0');
    tapAnywhere();
    await stage.play(1);
    expect([text(), state.ended]).toEqual(['TEA.1', false]);
    tapAnywhere();
    await stage.play(0);
    expect([box(), state.ended]).toEqual([null, true]);
  });

  it.each([
    ['show', 1],
    ['stay', 1],
    ['end', 1],
    ['skip', 0],
  ])('in state "%s" leaves the box for the next step (taps needed: %i)', async (name, taps) => {
    const { stage, box, play } = room;
    const state = play([dialog({ state: name, dialog: { translation: 'a', speech: 'rosa' } })]);
    await stage.play(1);
    expect(state.ended).toBe(taps === 0);
    if (taps) tapAnywhere();
    await stage.play(0);
    const firstBox = box();
    expect([state.ended, firstBox?.node.active]).toEqual([true, true]);

    play([dialog({ state: 'skip' })]);
    await stage.play(0);
    expect(box()).toBe(firstBox);
    const shown = { type: 'filtering', filter: 'shownDialog', targets: ['top', 'left'] };
    // Without a state, a step closes the box.
    play([{ type: 'dialog', holder: shown }]);
    await stage.play(0);
    expect(box()).toBeNull();
  });

  it('plays the records from one id to another, and waits for taps only from a third id on', async () => {
    const { stage, text, play } = room;
    const records = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, translation: id, speech: 'rosa' }));
    const range = { dialogBegin: 'b', dialogStart: 'c', dialogEnd: 'd' };
    const heard: unknown[] = [];
    room.events.on(DialogComponent.Events.SPEECH, (box: DialogComponent) => heard.push(box.speeches.current));
    const state = play([dialog({ dialog: records, ...range })]);
    await stage.play(0.6);
    expect([text(), heard]).toEqual(['C', [1, 2]]);
    tapAnywhere();
    await stage.play(0.3);
    expect([text(), state.ended]).toEqual(['D', false]);
    tapAnywhere();
    await stage.play(0);
    expect(state.ended).toBe(true);
  });

  it('shows the emotions of the entry, or else of the speaker, during and after a speech', async () => {
    const { stage, play } = room;
    const calls: unknown[] = [];
    for (const name of ['setHeroes', 'setHeroEmotion', 'setEmotion', 'setSpeech'] as const) {
      vi.spyOn(DialogComponent.prototype, name).mockImplementation(
        async (...args: unknown[]) => void calls.push([name, ...args]),
      );
    }
    const prefab = node({ components: [new DialogComponent()] });
    const speakers = { rosa: { emotion: { speech: 'happy', complete: 'calm' } }, tom: {} };
    const entries = ['rosa', { speaker: 'rosa', emotion: { speech: 'sad' } }];
    play([dialog({ prefab, dialog: { speakers, translation: 'a', speech: entries } })]);
    await stage.play(0.5);
    tapAnywhere();
    await stage.play(0);
    expect(calls).toEqual([
      // Before the box appears, and again with the record.
      ['setHeroes', ['rosa', 'tom']],
      ['setHeroes', ['rosa', 'tom']],
      ['setHeroEmotion', 'rosa', 'happy'],
      ['setEmotion', 'happy'],
      ['setSpeech', 'A.0'],
      ['setEmotion', 'calm'],
      ['setHeroEmotion', 'rosa', 'calm'],
      ['setHeroEmotion', 'rosa', 'happy'],
      // This speech has its own emotion, but none for when it is complete.
      ['setEmotion', 'sad'],
      ['setSpeech', 'A.1'],
      ['setHeroEmotion', 'rosa', 'calm'],
    ]);
  });

  it('shows no further speech once the player skips it, and the next dialog plays normally', async () => {
    const { stage, events, options, box, text, play } = room;
    const received: string[] = [];
    for (const [name, key] of Object.entries(DialogComponent.Events))
      events.on(key, () => received.push(name));
    const shared = new DialogScenarioProducer({ ...options, builder: new DialogScenarioBuilder(options) });
    const records = ['a', 'b', 'c', 'd'].map((id) => ({ translation: id, speech: 'rosa' }));
    const step = dialog({ dialog: records, state: 'end' });

    for (const make of [() => play([step]), () => void shared.produce(step).run()]) {
      received.length = 0;
      make();
      await stage.play(0.5);
      tapAnywhere();
      await stage.play(0.05);
      box()!.skipAll();
      tapAnywhere();
      await stage.play(0.2);
      // The skipped speeches are counted, but not shown.
      expect([text(), box()!.speeches.current]).toEqual(['B', 3]);
      // In the state "end", a dialog ends twice: after the last speech and after the last tap.
      expect(received).toEqual(['SHOW', 'SPEECH', 'SPEECH', 'SKIP', 'SKIP']);
    }
    void shared.produce(dialog({ dialog: { translation: 'new', speech: 'rosa' } })).run();
    await stage.play(0.6);
    expect(text()).toBe('NEW');
    box()!.skipAll();
    tapAnywhere();
    await stage.play(0);
    expect(box()).toBeNull();
  });

  it('can be closed by two steps at once without an error', async () => {
    const { stage, play, box } = room;
    const end = dialog({ prefab: undefined, dialog: undefined, state: 'close' });
    play([dialog({ state: 'skip' })]);
    await stage.play(0.5);
    expect(box()).not.toBeNull();
    const ends = [play([end]), play([end])];
    await stage.play(0.5);
    expect(box()).toBeNull();
    expect(ends.map(({ fault }) => fault)).toEqual([null, null]);
  });

  it('fails if its holder is missing, or if there is neither a box nor a prefab', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { stage, play } = room;
    const homeless = play([dialog({ holder: 'attic' })]);
    const boxless = play([dialog({ prefab: undefined })]);
    await stage.play(0);
    expect([homeless.fault, boxless.fault]).toEqual([
      new Error('Not found Dialog'),
      new Error('Not found Dialog'),
    ]);
    expect(warn.mock.calls).toEqual([[`Not resolved holder by target '"attic"'`]]);
  });
});
