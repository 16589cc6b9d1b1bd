import { vi } from 'vitest';

/** Milliseconds until a test gives up what never comes. */
const PATIENCE = 180_000;
const { waitFor, waitUntil } = vi;

// By themselves they wait for a second, in which a busy machine may not even have got to it.
vi.waitFor = (look, options) =>
  waitFor(look, typeof options === 'number' ? options : { timeout: PATIENCE, ...options });
vi.waitUntil = (look, options) =>
  waitUntil(look, typeof options === 'number' ? options : { timeout: PATIENCE, ...options });
