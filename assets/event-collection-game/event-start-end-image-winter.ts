import { scenePrefab } from '#assets/kit/album/scene';

export default scenePrefab('winter');
