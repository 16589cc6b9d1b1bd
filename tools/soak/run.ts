import { GameCode } from './GameCode';
import { habits } from './habits';
import { Soak } from './Soak';

/** How many moves are printed before an error. */
const LAST_MOVES = 25;

/** The minutes for which games are played one after another, or the seeds of some games. */
const args = process.argv.length > 2 ? process.argv.slice(2) : ['10'];
const minutes = Number(args[0]);
const end = Date.now() + minutes * 60_000;

/** Every second player is a curious one, who tries everything. */
function* habitsInTurn(): Generator<string> {
  const { curious: _, ...others } = habits;
  for (;;) for (const habit of Object.keys(others)) yield* ['curious', habit];
}

function* seeds(): Generator<string> {
  if (Number.isNaN(minutes)) {
    yield* args;
    return;
  }
  for (const habit of habitsInTurn()) {
    if (Date.now() >= end) return;
    yield `${habit}-${Date.now().toString(36)}`;
  }
}

const code = await GameCode.build();
let faults = 0;
for (const seed of seeds()) {
  const soak = new Soak(code, { seed });
  const fault = await soak.play();
  console.log(`${seed}, ${soak.moves.length} moves, killed ${soak.kills} times: ${fault ?? 'nothing lost'}`);
  if (process.env.MOVES) console.log(soak.moves.join('\n'));
  if (!fault) continue;
  faults++;
  // The first moves tell how the game began.
  const excerpt = [...soak.moves.slice(0, 2), '...', ...soak.moves.slice(-LAST_MOVES)];
  console.log(`  ${excerpt.join('\n  ')}\nTo repeat this game: npm run soak -- ${seed}`);
}
process.exitCode = faults > 0 ? 1 : 0;
