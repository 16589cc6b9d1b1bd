import { MemoryBacking, storage } from '@quorvane/stage';

// Tests that share a process don't find what an earlier one has stored.
storage.setBacking(new MemoryBacking());
