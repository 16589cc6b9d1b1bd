import { director, errorHook, Scene } from '@quorvane/stage';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { BackdropManager } from '../ui/backdrop';
import { DialogComponent } from '../ui/dialogs';
import { createRoom, dialogPrefab } from './room.fixture';

let room: ReturnType<typeof createRoom>;
let faults: unknown[];
let forget: () => void;
beforeEach(() => {
  room = createRoom();
  faults = [];
  forget = errorHook.on((fault) => faults.push(fault));
});
afterEach(() => {
  forget();
  room.stage.destroy();
});

const dialog = { type: 'dialog', holder: 'left', prefab: dialogPrefab, state: 'skip' };
/** Leaves a change of every kind on the screen. */
const allChanges = [
  [{ type: 'backdrop', action: 'show' }],
  [
    { type: 'highlight', targets: ['kettle'] },
    { type: 'input', action: 'lock' },
    { type: 'input', action: 'attach', targets: ['teapot'] },
    { type: 'cursor', cursor: 'hand', path: [['kettle']] },
    { ...dialog, dialog: { translation: 'tea', speech: 'rosa' } },
  ],
];
const leftovers = () => ({
  isDim: room.backdrop.isShown(),
  isBlocked: room.backdrop.isEnabled(),
  highlights: room.layer.getHighlightedNodes().size,
  kettle: room.things.kettle.group,
  hand: room.things.hand.active,
  box: room.box(),
});
/** The values of `leftovers` once everything is undone. */
const NOTHING = { isDim: false, isBlocked: false, highlights: 0, kettle: null, hand: false, box: null };

/** Fails when it is played, because it has no targets. */
const failing = { type: 'highlight' };

it.each([
  ['can’t be made', [[{ type: 'unknown' }]]],
  ['fails', [[failing]]],
  ['fails while another step of the group goes on', [[failing, { ...dialog, holder: 'top' }]]],
])('a scenario that %s undoes what the previous one has left on the screen', async (_how, groups) => {
  const { stage, play } = room;
  const first = play(...allChanges);
  await stage.play(1.5);
  expect(first).toEqual({ ended: true, fault: null });
  expect(leftovers()).toMatchObject({ isDim: true, isBlocked: true, highlights: 2, hand: true });
  expect(room.box()).not.toBeNull();

  // A scenario that can't be made fails already here.
  try {
    play(...groups);
  } catch {}
  await stage.play(0.5);
  expect(leftovers()).toEqual(NOTHING);
});

it('a failed scenario takes neither backdrop nor highlight nor touches from an open window', async () => {
  const { stage, backdrop, things, play } = room;
  const window = things.left;
  void backdrop.show();
  backdrop.highlight(window);
  play(
    [{ type: 'backdrop', action: 'show' }],
    [
      { type: 'highlight', targets: ['left'] },
      { type: 'input', action: 'detach', targets: ['left'] },
    ],
    [failing],
  );
  await stage.play(0.5);
  expect([backdrop.isShown(), window.group, backdrop.hasInput(window)]).toEqual([true, 'highlight', true]);
});

it('a faulty listener stops neither dialog nor backdrop', async () => {
  const { stage, events, backdrop, play } = room;
  const fail = (): never => {
    throw new Error('deaf');
  };
  for (const event of Object.values(DialogComponent.Events)) events.on(event, fail);
  backdrop.on(BackdropManager.EVENT_SHOW, fail);
  const state = play(
    [{ type: 'backdrop', action: 'show' }],
    [{ ...dialog, dialog: { translation: 'a', speech: 'rosa' } }],
    [{ type: 'dialog', holder: 'left' }],
    [{ type: 'backdrop', action: 'hide' }],
  );
  await stage.play(1.5);
  expect(state).toEqual({ ended: true, fault: null });
  // The backdrop is shown once. The first dialog step emits SHOW and SPEECH, the second SHOW and HIDE.
  expect([leftovers(), faults.length]).toEqual([NOTHING, 5]);
});

it('a tutorial doesn’t go on in the next scene', async () => {
  const { stage, backdrop, play } = room;
  const state = play([{ type: 'input', action: 'wait' }], [{ type: 'backdrop', action: 'show' }]);
  await stage.play(0);
  director.runScene(new Scene('Next'));
  await stage.play(0.2);
  expect([state.ended, backdrop.isShown()]).toEqual([true, false]);
});
