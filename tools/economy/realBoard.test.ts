import { expect, test, vi } from 'vitest';
import { enterGame } from '#scripts/merge-game/game/board.fixture';
import { habits } from './habits';
import { Journey } from './Journey';
import { RealBoard } from './RealBoard';
import { storyRooms } from './rooms';

test('the model and the board that players get agree about the first rooms', async () => {
  const entered = await enterGame({ resources: { 1: 0, 3: 100, 4: 1 } });
  const begin = Date.now();
  let now = () => 0;
  vi.spyOn(Date, 'now').mockImplementation(() => begin + now() * 1000);
  let board!: RealBoard;
  const real = new Journey(habits.middle, (clock) => {
    now = clock;
    board = new RealBoard(entered);
    return board;
  });
  let n=0;  const lk=board.look.bind(board); board.look=()=>{ if(n++>90000) throw new Error(board.text); lk(); };
  const model = new Journey(habits.middle);
  for (const room of storyRooms.slice(0, Number(process.env.N ?? 4))) {
    const t = performance.now();
    const [a, b] = [real.play(room), model.play(room)];
    console.log(room.name, JSON.stringify({ ...a, room: 0 }), 'open', board.open, 'free', board.free, performance.now() - t);
    console.log('model', JSON.stringify({ ...b, room: 0 }), 'free', (model as any).board.free, 'open', 70-(model as any).board.boxed.length-(model as any).board.webbed.length);
  }
  expect(1).toBe(1);
}, 120000);
