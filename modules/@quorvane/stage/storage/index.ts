export { type Backing, MemoryBacking } from './Backing';
export { pageStorage, storage } from './storage';
