import { setTimeout as pause } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { Places } from './Places';
import { refuse } from './Refusal';

const { BACKEND_REQUESTS_DELAYED_ERROR_CODE } = BackendErrorCodes;

export const TOO_MANY_REQUESTS = 429;
const MB = 1_000_000;

interface Allowance {
  /** Bytes at once, and per second ever after. */
  most: number;
  perSecond: number;
}

/** Hundreds of players may share an address, and a game saves some 100 KB every ten seconds. */
const ADDRESS: Allowance = { most: 20 * MB, perSecond: 4 * MB };
const GAME: Allowance = { most: 6 * MB, perSecond: MB / 2 };
/** What a request costs beside its bytes. */
const REQUEST = 10_000;
/** Each byte of an answer is fetched, written and packed: that takes longer than to read one. */
const ANSWER_BYTE = 5;
/** Bytes. Whoever has finished the story saves half of them; a kilobyte may have been enough to pack more. */
const LARGE_SAVE = 800_000;
/** Its owner asks from there, or a proxy that doesn't say for whom: all players would have to share. */
const OWN_MACHINE = ['127.0.0.1', networkOf('::1')];
/** Requests of one address that are worked on together. Its others wait, and nobody else does. */
const AT_ONCE = 4;
/** Files of the page that are on their way to one address. Its others wait. A class may open the game together. */
const FILES_AT_ONCE = 300;
/** Milliseconds for which a file on a slow line keeps others waiting. */
const SLOW_FILE = 2000;
/** Large answers that are made together, whoever has asked for them, and large saves that are stored. */
const LARGE_AT_ONCE = 2;
/** Milliseconds for which others may come before a large answer whose turn it is. */
const LONGEST_WAIT = 1000;
/** Milliseconds. */
const MINUTE = 60_000;

class Visitor {
  readonly places = new Places(AT_ONCE);
  readonly files = new Places(FILES_AT_ONCE);
  /** When the log was last told that it asks too much. */
  private toldAt = -MINUTE;
  private at = performance.now();
  /** Below zero after a large answer, whose length nobody knows beforehand. */
  private left: number;

  constructor(
    readonly name: string,
    private readonly allowance: Allowance,
  ) {
    this.left = allowance.most;
  }

  get isForgettable(): boolean {
    return this.refill() === this.allowance.most && this.places.areFree && this.files.areFree;
  }

  get isInDebt(): boolean {
    return this.refill() < 0;
  }

  mayPay(bytes: number): boolean {
    const canPay = this.refill() >= bytes;
    if (canPay) this.pay(bytes);
    return canPay;
  }

  /** Once a minute: a line for each refusal would fill the disk. */
  isWorthALine(): boolean {
    const isNews = this.at - this.toldAt >= MINUTE;
    if (isNews) this.toldAt = this.at;
    return isNews;
  }

  pay(bytes: number): void {
    this.left -= bytes;
  }

  private refill(): number {
    const now = performance.now();
    const { most, perSecond } = this.allowance;
    this.left = Math.min(most, this.left + ((now - this.at) / 1000) * perSecond);
    this.at = now;
    return this.left;
  }
}

/** Nobody can ask so much of the backend that others notice. */
export class Traffic {
  private readonly visitors = new Map<string, Visitor>();
  private readonly senders = new WeakMap<FastifyRequest, Visitor>();
  /** Bytes of those that came packed. */
  private readonly unpacked = new WeakMap<FastifyRequest, number>();
  /** Requests that are being worked on, but for the large ones, which let them go first. */
  private readonly small = new Set<FastifyRequest>();
  private readonly largeAnswers = new Places(LARGE_AT_ONCE);
  private readonly largeSaves = new Places(LARGE_AT_ONCE);

  constructor(
    /** Bytes that a request without a length is taken for. */
    private readonly unknownLength: number,
    private readonly log: (line: string) => void,
  ) {}

  /** For all routes that are added afterwards. */
  watch(app: FastifyInstance): void {
    const cleaning = setInterval(() => this.forget(), MINUTE).unref();
    app.addHook('onClose', async () => clearInterval(cleaning));
    app.addHook('onRequest', async (request) => {
      const network = networkOf(request.ip ?? '');
      if (!OWN_MACHINE.includes(network)) this.senders.set(request, this.ask(network, ADDRESS, request));
    });
    app.addHook('onRoute', (route) => {
      const work = route.handler;
      route.handler = (request, reply) => {
        const sender = this.senders.get(request);
        if (!sender) return work.call(app, request, reply);
        return sender.places.inTurn(async () => {
          this.checkDebt(request);
          this.small.add(request);
          try {
            return await work.call(app, request, reply);
          } finally {
            this.small.delete(request);
          }
        });
      };
    });
    app.addHook('onSend', async (request, _reply, payload) => {
      if (typeof payload === 'string') this.senders.get(request)?.pay(ANSWER_BYTE * payload.length);
      return payload;
    });
  }

  /** For all files that are added afterwards. None is refused: hundreds of players may share an address. */
  spreadFiles(app: FastifyInstance): void {
    app.addHook('onRequest', (request, { raw }, next) => {
      const network = networkOf(request.ip ?? '');
      if (OWN_MACHINE.includes(network)) return next();
      void this.visitorOf(network, ADDRESS).files.inTurn(async () => {
        // Who hung up while he waited holds nobody up.
        if (raw.destroyed) return;
        next();
        await new Promise<void>((resolve) => {
          raw.once('close', resolve);
          setTimeout(resolve, SLOW_FILE).unref();
        });
      });
    });
  }

  /** A game that is signed in has limits of its own, wherever it asks from. */
  askAs(game: string, request: FastifyRequest): void {
    this.ask(game, GAME, request);
  }

  /** What came packed costs as much as if it had come as it is, and a large save as much as an answer. */
  payFor(unpacked: number, request: FastifyRequest): void {
    const price = unpacked > LARGE_SAVE ? ANSWER_BYTE * unpacked : unpacked;
    const more = price - this.lengthOf(request);
    this.unpacked.set(request, unpacked);
    const sender = this.senders.get(request);
    if (sender && more > 0 && !sender.mayPay(more)) this.turnAway(sender);
  }

  /** Large saves leave the database time for the others. */
  store<T>(request: FastifyRequest, save: () => Promise<T>): Promise<T> {
    if (this.lengthOf(request) <= LARGE_SAVE) return save();
    this.small.delete(request);
    return this.largeSaves.inTurn(save);
  }

  /** For an answer that takes as long as a hundred others, which come first. It waits for nobody to read it. */
  makeLarge<T>(request: FastifyRequest, make: () => Promise<T>): Promise<T> {
    this.small.delete(request);
    return this.largeAnswers.inTurn(async () => {
      const start = performance.now();
      do await pause(1);
      while (this.small.size > 0 && performance.now() - start < LONGEST_WAIT);
      this.checkDebt(request);
      return make();
    });
  }

  /** Whoever had to wait may have got large answers meanwhile. */
  private checkDebt(request: FastifyRequest): void {
    const sender = this.senders.get(request);
    if (sender?.isInDebt) this.turnAway(sender);
  }

  private lengthOf(request: FastifyRequest): number {
    const { headers } = request;
    if (headers['transfer-encoding']) return this.unknownLength;
    return this.unpacked.get(request) ?? Number(headers['content-length'] ?? 0);
  }

  private ask(name: string, allowance: Allowance, request: FastifyRequest): Visitor {
    const visitor = this.visitorOf(name, allowance);
    return visitor.mayPay(REQUEST + this.lengthOf(request)) ? visitor : this.turnAway(visitor);
  }

  private visitorOf(name: string, allowance: Allowance): Visitor {
    const visitor = this.visitors.get(name) ?? new Visitor(name, allowance);
    this.visitors.set(name, visitor);
    return visitor;
  }

  private turnAway(visitor: Visitor): never {
    if (visitor.isWorthALine()) this.log(`${visitor.name} asks too much and has to wait`);
    return refuse(BACKEND_REQUESTS_DELAYED_ERROR_CODE, TOO_MANY_REQUESTS);
  }

  private forget(): void {
    for (const [name, visitor] of this.visitors) if (visitor.isForgettable) this.visitors.delete(name);
  }
}

/** A household has up to 2^72 addresses of the newer kind. Some proxies add the port, and brackets before it. */
function networkOf(address: string): string {
  const older = /[\d.]*\.[\d.]*/.exec(address);
  if (older) return older[0];
  const [start = ''] = address.replace('[', '').split('::');
  const [first, second, third, fourth = ''] = [...start.split(':'), '0', '0', '0'];
  return [first, second, third, fourth.padStart(4, '0').slice(0, 2)].join(':');
}
