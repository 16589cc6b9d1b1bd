import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { build, type Rolldown } from 'vite';
import type * as game from './game';
import { Time } from './Time';
import { World } from './World';

const root = join(import.meta.dirname, '..', '..');

type Exports = typeof game;

/** The whole game as one script. Each `run` creates fresh modules, as when a player starts the game again. */
export class GameCode {
  private constructor(private readonly script: Script) {}

  static async build(): Promise<GameCode> {
    process.env['VITE_BACKEND_URL'] ??= '/api/v1/';
    const output = (await build({
      root,
      configFile: false,
      publicDir: false,
      logLevel: 'warn',
      ssr: { noExternal: true },
      build: {
        ssr: join(import.meta.dirname, 'game.ts'),
        write: false,
        minify: false,
        rolldownOptions: { output: { format: 'cjs', codeSplitting: false } },
      },
    })) as Rolldown.RolldownOutput;
    const [{ code }] = output.output;
    const parameters = ['exports', ...Object.keys(surroundings(new Time(0), () => 0, new World()))];
    return new GameCode(new Script(`(function (${parameters}) {${code}\n})`, { filename: 'game.js' }));
  }

  /** Loads the game with this world around it, and returns its exports. */
  run(world: World, time: Time, random: () => number): Exports {
    const exports = {};
    const around = surroundings(time, random, world);
    this.script.runInThisContext()(exports, ...Object.values(around));
    return exports as Exports;
  }

  /** Puts a saved game on the world's empty phone: that of a player who has come as far as this room. */
  settleIn(world: World, now: number, room: number, settlement: game.Settlement): void {
    this.run(world, new Time(now), Math.random).settleIn(world.phone, room, settlement);
  }
}

const ignore = (): void => {};
const console = Object.fromEntries(
  Object.keys(globalThis.console).map((name) => [name, ignore]),
) as unknown as Console;

/** Returns what the game gets in place of the machine's own globals. */
function surroundings(time: Time, random: () => number, world: World) {
  const own = {
    ...time.globals,
    console,
    // The world has to read what the game sends, and packing would take time that doesn't pass here.
    CompressionStream: undefined,
    Math: Object.create(Math, { random: { value: random } }) as Math,
    fetch: (url: string, options: RequestInit = {}) => {
      if (url.startsWith('/art/')) return art(url);
      const answer = async () =>
        reply(200, JSON.stringify(world.answer(options.method!, url, `${options.body}`)));
      return world.connection === 'silent' ? waitForAbort(options.signal) : answer();
    },
  };
  return { ...own, globalThis: Object.create(globalThis, Object.getOwnPropertyDescriptors(own)) as object };
}

function reply(status: number, text = '') {
  const ok = status === 200;
  const content = {
    text: async () => text,
    arrayBuffer: async () => new TextEncoder().encode(text).buffer,
  };
  return {
    ...content,
    ok,
    status,
    headers: new Map(),
    json: async () => JSON.parse(text),
    blob: async () => ({ ...content, type: '' }),
  };
}

async function art(url: string) {
  const file = join(root, 'public', url);
  return existsSync(file) ? reply(200, readFileSync(file, 'utf8')) : reply(404);
}

const waitForAbort = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
