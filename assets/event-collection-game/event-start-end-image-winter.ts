import { scenePrefab } from '../kit/album/scene';

export default scenePrefab('winter');
