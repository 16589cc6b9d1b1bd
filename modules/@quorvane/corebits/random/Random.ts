import { seededGenerator } from './seededGenerator';

const LETTERS = 'qwertyuiopasdfghjklzxcvbnm';
const UID_ALPHABET = `0123456789${LETTERS}${LETTERS.toUpperCase()}`;

/** Random numbers, choices and ids. The same seed and calls give the same results. */
export class Random {
  private readonly next: () => number;

  /** Without a seed, or with '' or 0, the draws can't be repeated. */
  constructor(seed?: string | number | null) {
    this.next = seed ? seededGenerator(String(seed)) : Math.random;
  }

  /** A number from 0 up to, but not including, 1. */
  getNumber(): number {
    return this.next();
  }

  /** A whole number from `min` up to, but not including, `max`. */
  getInteger(min: number, max: number): number {
    return Math.floor(this.next() * (max - min)) + min;
  }

  /** Rounded to 1 / (10 × precision): 1 gives tenths, 10 hundredths, 0 leaves the number as drawn. */
  getFloat(min: number, max: number, precision = 1): number {
    const value = this.next() * (max - min) + min;
    const steps = 10 * precision;
    return precision > 0 ? Math.round(value * steps) / steps : value;
  }

  /** Picks a name by weight. Returns '' if all weights are 0. */
  getProbability<Name extends string>(weights: Readonly<Record<Name, number>>): Name | '' {
    const names = Object.keys(weights) as Name[];
    const sum = names.reduce((total, name) => total + weights[name], 0);
    const threshold = this.next() * sum;
    let total = 0;
    for (const name of names) {
      total += weights[name];
      if (total > threshold) return name;
    }
    return '';
  }

  /** Shuffles the list itself and returns it. */
  shuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      const j = this.getInteger(0, i + 1);
      [list[i], list[j]] = [list[j]!, list[i]!];
    }
    return list;
  }

  sample<T>(collection: Iterable<T>): T | undefined {
    const list = [...collection];
    return list[this.getInteger(0, list.length)];
  }

  uid(length = 8, alphabet = UID_ALPHABET): string {
    let id = '';
    while (id.length < length) id += alphabet.charAt(this.getInteger(0, alphabet.length));
    return id;
  }

  uuid(): string {
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
      (place === 'x' ? Math.floor(16 * this.next()) : 8 | Math.floor(4 * this.next())).toString(16),
    );
  }
}
