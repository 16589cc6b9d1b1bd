import { Inject } from '@quorvane/corebits';
import { bundles, EventTarget, globals, MemoryBacking, resetWorld, storage, system } from '@quorvane/stage';
import { beforeEach, vi } from 'vitest';
import { watchTest } from './reportWaiting';
import { stopTimers } from './timers';

// Runs before each file of tests, so that it doesn't find what an earlier one in its process has left behind.
vi.restoreAllMocks();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.useRealTimers();
stopTimers();
resetWorld();
system.events = new EventTarget();
storage.setBacking(new MemoryBacking());
bundles.setSource(null);
Inject.setRegistry(null);
for (const name of Object.keys(globals)) Reflect.deleteProperty(globals, name);

beforeEach(({ task, onTestFinished }) => onTestFinished(watchTest(task.name, task.file.name)));
