export type { Particle } from './Particle';
export { ParticleSystem } from './ParticleSystem';
