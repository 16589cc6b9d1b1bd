import { createServer, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { parseArgs } from 'node:util';
import { MoveQueue } from './MoveQueue';
import { startSession } from './startSession';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    date: { type: 'string', default: '' },
    size: { type: 'string', default: '844x390' },
  },
});
const [move] = positionals;

/** A file instead of a port, so that no page in a browser on this machine can reach it. */
const SOCKET_PATH =
  process.platform === 'win32'
    ? `\\\\.\\pipe\\${process.cwd().replaceAll('\\', '/')}/play`
    : '.cache/play/door';
const NOT_RUNNING_CODES = ['ENOENT', 'ECONNREFUSED'];
/** Methods of `Hand` that a move may call. */
const MOVES = [
  'open',
  'run',
  'look',
  'listen',
  'tap',
  'answer',
  'drag',
  'hear',
  'board',
  'change',
  'tapFirst',
  'find',
  'travelTo',
] as const;
const AsyncFunction = Object.getPrototypeOf(async () => {}).constructor;

async function serve(): Promise<void> {
  // Even while its game isn't open, a session answers something.
  if (await say('board()').catch(() => null))
    throw new Error('A session is already running. To end it: npm run play "close()"');
  const [width, height] = values.size.split('x').map(Number) as [number, number];
  const { hand, ...session } = await startSession({ date: values.date, width, height });
  const queue = new MoveQueue();
  const onceOpen =
    <Options extends unknown[], Result>(act: (...options: Options) => Result) =>
    async (...options: Options) => {
      if (!(await hand.hasGame())) throw new Error('The game is not open yet: call "open()" first');
      return act(...options);
    };
  const moves = MOVES.map((name) => {
    const move = (hand[name] as () => unknown).bind(hand);
    return queue.inTurn(name === 'open' ? move : onceOpen(move));
  });
  const shot = queue.inTurn(onceOpen(session.shot));
  let isOpen = true;
  const close = async () => {
    await session.close();
    isOpen = false;
  };

  async function play(code: string): Promise<string> {
    const steps = code.includes(';') ? code : `return ${code}`;
    try {
      const run = new AsyncFunction('page', 'shot', 'close', ...MOVES, steps);
      const answer = await run(hand.page, shot, close, ...moves).finally(() => queue.end());
      return typeof answer === 'string' ? answer : JSON.stringify(answer, null, 1);
    } catch (error) {
      return String(error);
    }
  }

  // The browser's driver listens, too, and only closes the browser.
  process.once('SIGTERM', () => process.exit());
  // An error that nobody waits for must not end the session.
  process.on('unhandledRejection', (error) => console.error(error));
  const server = createServer(async (message, response) => {
    const answer = await play(await text(message));
    const faults = hand.faults.splice(0).map((fault) => `The page says: ${fault}`);
    response.end([answer ?? '', ...faults].join('\n'), () => isOpen || process.exit());
  });
  server.listen(SOCKET_PATH, () =>
    console.log('The session is ready. In another shell: npm run -s play "open()"'),
  );
}

/** Sends a move to the running session, and returns its answer. */
function say(move: string): Promise<string> {
  return new Promise((resolve, reject) => {
    const clientRequest = request({ socketPath: SOCKET_PATH, method: 'POST' }, (answer) =>
      resolve(text(answer)),
    );
    clientRequest.on('error', reject).end(move);
  });
}

if (move === undefined) await serve();
else
  try {
    console.log(await say(move));
  } catch (error) {
    const { code = '' } = error as NodeJS.ErrnoException;
    if (!NOT_RUNNING_CODES.includes(code)) throw error;
    console.error('No session is running. Start one with `npm run play` and wait until it is ready.');
    process.exitCode = 1;
  }
