export { type Backing, MemoryBacking } from './Backing';
export { storage } from './storage';
export { tabFlags } from './tabFlags';
