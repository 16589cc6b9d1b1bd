import { Inject } from '@quorvane/corebits';
import { bundles, globals, MemoryBacking, storage } from '@quorvane/stage';
import { vi } from 'vitest';
import './patience';

// Tests that share a process don't find what an earlier one has left behind.
vi.restoreAllMocks();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.useRealTimers();
storage.setBacking(new MemoryBacking());
bundles.setSource(null);
Inject.setRegistry(null);
for (const name of Object.keys(globals)) Reflect.deleteProperty(globals, name);
