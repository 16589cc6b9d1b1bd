import { byFolder } from '../byFolder';

export default byFolder(
  import.meta.glob(['../*/es.json', '../dialogs/es/*.json'], { eager: true, import: 'default' }),
);
