export { BaseServer } from './client/BaseServer';
export {
  ChampionshipClient,
  type ChampionshipData,
  type ChampionshipResult,
} from './client/ChampionshipClient';
export { HttpServer } from './client/HttpServer';
export { BaseMiddleware } from './client/middlewares/BaseMiddleware';
export { type Participant, Participants } from './client/middlewares/Participants';
export { HttpError } from './utils/HttpError';
