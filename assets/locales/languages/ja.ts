import { byFolder } from '../byFolder';

export default byFolder(
  import.meta.glob(['../*/ja.json', '../dialogs/ja/*.json'], { eager: true, import: 'default' }),
);
