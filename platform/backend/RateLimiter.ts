import { setTimeout as pause } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { BackendErrorCodes } from '#scripts/backend/BackendConstants';
import { Places } from './Places';
import { refuse } from './Refusal';

const { BACKEND_REQUESTS_DELAYED_ERROR_CODE } = BackendErrorCodes;

export const TOO_MANY_REQUESTS = 429;
const MB = 1_000_000;

interface Allowance {
  /** Bytes, games or lines that may be used at once. `perSecond` refills them. */
  most: number;
  perSecond: number;
}

/** Hundreds of players may share an address, and a game saves some 100 KB every ten seconds. */
const ADDRESS_LIMIT: Allowance = { most: 20 * MB, perSecond: 4 * MB };
/** A whole class may come back at once, and the answer to each finished game costs almost 3 MB. */
const LOADING_LIMIT: Allowance = { most: 60 * MB, perSecond: 4 * MB };
const GAME_LIMIT: Allowance = { most: 6 * MB, perSecond: MB / 2 };
/** Games that an address may begin. Each can fill 2 MB of the disk, and is never deleted. */
const NEW_GAMES_LIMIT: Allowance = { most: 500, perSecond: 0.1 };
/** Lines that the log gets about an address. With one for each refused call, a stranger could fill the disk. */
const LINES_LIMIT: Allowance = { most: 20, perSecond: 1 / 60 };
/** Bytes that each request costs on top of its length. */
const REQUEST_COST = 10_000;
/** Price of a millisecond in which all others have to wait for a request. */
const MILLISECOND_COST = 50_000;
/** Price of a byte in an answer: it is fetched, written and packed, which takes longer than reading one. */
const ANSWER_BYTE_COST = 5;
/** Bytes, unpacked, above which a save counts as large. The rooms of a finished game are half of this. */
const LARGE_SAVE = 800_000;
/**
 * Requests from these addresses are only limited by game: they come from the server's owner, or through a
 * proxy that hides the players' addresses.
 */
const LOCALHOST = ['127.0.0.1', networkOf('::1')];
/** Requests of one address that are handled at once. Its others wait without holding up anybody else. */
const MAX_REQUESTS = 4;
/**
 * Page files that are sent to one address at the same time. Its others wait. A whole class may open the game
 * together.
 */
const MAX_FILES = 300;
/** Page files that are opened at the same time. With hundreds, all other requests would wait for seconds. */
const MAX_OPENINGS = 4;
/** Milliseconds for which a file on a slow line keeps others waiting. */
const SLOW_FILE = 2000;
/** Large answers made at the same time for everybody together. The same limit applies to large saves. */
const MAX_LARGE = 2;
/** Milliseconds for which a large answer lets small requests go first once it is its turn. */
const MAX_WAIT = 1000;
const MINUTE = 60_000;

/** An address, or a running game, and the bytes that it may still use. */
class Visitor {
  readonly places = new Places(MAX_REQUESTS);
  readonly files = new Places(MAX_FILES);
  /** Keeps an address that asks for hundreds of files from holding up the files of others. */
  readonly openings = new Places(MAX_OPENINGS);
  /** When the log last said that this visitor asks too much. */
  private loggedAt = -MINUTE;
  /** When `left` was last refilled. */
  private at = performance.now();
  /** Bytes. Below zero after a large answer, whose length nobody knows beforehand. */
  private left: number;

  constructor(
    readonly name: string,
    private readonly allowance: Allowance,
  ) {
    this.left = allowance.most;
  }

  get isIdle(): boolean {
    return this.refill() === this.allowance.most && this.places.areAllFree && this.files.areAllFree;
  }

  get isOverLimit(): boolean {
    return this.refill() < 0;
  }

  tryPay(bytes: number): boolean {
    const canPay = this.refill() >= bytes;
    if (canPay) this.pay(bytes);
    return canPay;
  }

  /** True once a minute, as a line for each refusal would fill the disk. */
  shouldLog(): boolean {
    const isNews = this.at - this.loggedAt >= MINUTE;
    if (isNews) this.loggedAt = this.at;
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

/** Limits what each visitor can ask of the backend, so that nobody slows it down for the others. */
export class RateLimiter {
  private readonly visitors = new Map<string, Visitor>();
  /** Who pays for a request: the address from which it comes. Requests from this machine have none. */
  private readonly senders = new WeakMap<FastifyRequest, Visitor>();
  /** Unpacked lengths, in bytes, of the requests that came packed. */
  private readonly unpacked = new WeakMap<FastifyRequest, number>();
  /** To be called when the requested file is open. */
  private readonly whenOpen = new WeakMap<FastifyRequest, () => void>();
  /** Requests in progress, except the large ones, which let these go first. */
  private readonly small = new Set<FastifyRequest>();
  private readonly openings = new Places(MAX_OPENINGS);
  private readonly largeAnswers = new Places(MAX_LARGE);
  private readonly largeSaves = new Places(MAX_LARGE);

  constructor(
    /** Bytes that a request without a stated length counts as. */
    private readonly unknownLength: number,
    private readonly log: (line: string) => void,
  ) {}

  /** Limits the requests to all routes that are added afterwards. */
  watch(app: FastifyInstance): void {
    const cleaning = setInterval(() => this.forget(), MINUTE).unref();
    app.addHook('onClose', async () => clearInterval(cleaning));
    app.addHook('onRequest', async (request) => {
      const network = networkOf(request.ip);
      if (!LOCALHOST.includes(network))
        this.senders.set(request, this.charge(network, ADDRESS_LIMIT, request));
    });
    app.addHook('onRoute', (route) => {
      const work = route.handler;
      route.handler = (request, reply) => {
        const sender = this.senders.get(request);
        if (!sender) return work.call(app, request, reply);
        return sender.places.inTurn(async () => {
          // Nobody waits for the answer. While the database is silent, such requests would fill the memory.
          if (reply.raw.destroyed) return;
          this.checkLimit(request);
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
      if (typeof payload === 'string') this.senders.get(request)?.pay(ANSWER_BYTE_COST * payload.length);
      return payload;
    });
  }

  /**
   * Queues the requests to all routes that are added afterwards, which serve files. None is refused:
   * hundreds of players may share an address.
   */
  queueFiles(app: FastifyInstance): void {
    app.addHook('onRequest', (request, { raw }, next) => {
      const network = networkOf(request.ip);
      if (LOCALHOST.includes(network)) return next();
      const { files, openings } = this.visitorOf(network, ADDRESS_LIMIT);
      const isClosed = new Promise<void>((resolve) => raw.once('close', resolve));
      const isOpen = new Promise<void>((resolve) => this.whenOpen.set(request, resolve));
      void files.inTurn(async () => {
        const open = async () => {
          // A client that hung up while it waited gives its place away at once.
          if (raw.destroyed) return;
          next();
          await Promise.race([isOpen, isClosed]);
        };
        await openings.inTurn(() => this.openings.inTurn(open));
        const isSlow = new Promise((resolve) => setTimeout(resolve, SLOW_FILE).unref());
        await Promise.race([isClosed, isSlow]);
      });
    });
    app.addHook('onSend', async (request) => this.whenOpen.get(request)?.());
  }

  /** A game that is signed in has limits of its own, wherever it asks from. */
  limitGame(game: string, request: FastifyRequest): void {
    this.charge(game, GAME_LIMIT, request);
  }

  /** Refuses the request if its address has begun too many games lately. */
  limitNewGames(request: FastifyRequest): void {
    if (!this.senders.has(request)) return;
    const visitor = this.visitorOf(`${networkOf(request.ip)}, beginning games,`, NEW_GAMES_LIMIT);
    if (!visitor.tryPay(1)) this.reject(visitor);
  }

  /**
   * To be called before records are sent. They cost so much that the address gets into debt, so it pays for them from a
   * second allowance: the debt must not keep its other players from saving and paying.
   */
  limitLoading(request: FastifyRequest): void {
    const sender = this.senders.get(request);
    if (!sender) return;
    this.senders.set(request, this.visitorOf(`${sender.name}, loading games,`, LOADING_LIMIT));
    this.checkLimit(request);
  }

  /** Whether the log may get another line about this address. */
  mayLog(address: string): boolean {
    return this.visitorOf(`${networkOf(address)}, in the log`, LINES_LIMIT).tryPay(1);
  }

  /** Charges a packed request for its unpacked length, and a large save as much as an answer. */
  chargeUnpacked(unpacked: number, request: FastifyRequest): void {
    const price = unpacked > LARGE_SAVE ? ANSWER_BYTE_COST * unpacked : unpacked;
    const extraCost = price - this.lengthOf(request);
    this.unpacked.set(request, unpacked);
    const sender = this.senders.get(request);
    if (sender && extraCost > 0 && !sender.tryPay(extraCost)) this.reject(sender);
  }

  /** Parses a request's body, unless its sender is over the limit by now. */
  parse<T>(request: FastifyRequest, work: () => T): T {
    this.checkLimit(request);
    return this.chargeTime(request, work);
  }

  /** Stores large saves in turn, which leaves the database time for the others. */
  store<T>(request: FastifyRequest, save: () => Promise<T>): Promise<T> {
    // Writing a record as JSON can take longer than parsing it.
    const work = () => this.chargeTime(request, save);
    if (this.lengthOf(request) <= LARGE_SAVE) return work();
    this.small.delete(request);
    return this.largeSaves.inTurn(work);
  }

  /** Charges a save for what the database has written: a few bytes can make it write a whole record anew. */
  chargeWritten(written: number, request: FastifyRequest): void {
    // Ordinary saves get up to a half longer in the database.
    const extraCost = written - 2 * this.lengthOf(request);
    if (extraCost > 0) this.senders.get(request)?.pay(extraCost);
  }

  /**
   * Makes an answer that takes as long as a hundred others, which go first. The next large answer is made
   * while this one is still being sent.
   */
  queueLargeAnswer<T>(request: FastifyRequest, make: () => Promise<T>): Promise<T> {
    this.small.delete(request);
    return this.largeAnswers.inTurn(async () => {
      const start = performance.now();
      do await pause(1);
      while (this.small.size > 0 && performance.now() - start < MAX_WAIT);
      this.checkLimit(request);
      return make();
    });
  }

  /**
   * Does work for which all others have to wait. If it takes longer than usual for the request's length, the
   * sender pays for the time.
   */
  private chargeTime<T>(request: FastifyRequest, work: () => T): T {
    const start = performance.now();
    const before = process.cpuUsage();
    const result = work();
    const { user, system } = process.cpuUsage(before);
    // On a busy machine the backend also waits for a processor, which isn't the sender's fault.
    const time = Math.min(performance.now() - start, (user + system) / 1000);
    const extraCost = MILLISECOND_COST * time - this.lengthOf(request);
    if (extraCost > 0) this.senders.get(request)?.pay(extraCost);
    return result;
  }

  /** Other requests may have put the sender into debt while this one waited. */
  private checkLimit(request: FastifyRequest): void {
    const sender = this.senders.get(request);
    if (sender?.isOverLimit) this.reject(sender);
  }

  private lengthOf(request: FastifyRequest): number {
    const { headers } = request;
    if (headers['transfer-encoding']) return this.unknownLength;
    return this.unpacked.get(request) ?? Number(headers['content-length'] ?? 0);
  }

  /** Charges the visitor for a request, or refuses it. */
  private charge(name: string, allowance: Allowance, request: FastifyRequest): Visitor {
    const visitor = this.visitorOf(name, allowance);
    return visitor.tryPay(REQUEST_COST + this.lengthOf(request)) ? visitor : this.reject(visitor);
  }

  private visitorOf(name: string, allowance: Allowance): Visitor {
    const visitor = this.visitors.get(name) ?? new Visitor(name, allowance);
    this.visitors.set(name, visitor);
    return visitor;
  }

  private reject(visitor: Visitor): never {
    if (visitor.shouldLog()) this.log(`${visitor.name} sends too many requests and has to wait`);
    return refuse(BACKEND_REQUESTS_DELAYED_ERROR_CODE, TOO_MANY_REQUESTS);
  }

  private forget(): void {
    for (const [name, visitor] of this.visitors) if (visitor.isIdle) this.visitors.delete(name);
  }
}

/**
 * Returns the IPv4 address, or the first 48 bits of the IPv6 address: anybody can get all addresses that begin with the
 * same 48 bits. At most 65,536 phones share them. Some proxies add brackets and a port.
 */
function networkOf(address: string): string {
  // Looks only where digits begin: a forged address of 15,000 digits would hold up everybody.
  const ipv4 = /(?<![\d.])[\d.]*\.[\d.]*/.exec(address);
  if (ipv4) return ipv4[0];
  // `::` stands for groups of zeros.
  const [start = ''] = address.replace('[', '').split('::');
  return [...start.split(':'), '0', '0', '0'].slice(0, 3).join(':');
}
