export { type Backing, MemoryBacking } from './Backing';
export { storage } from './storage';
