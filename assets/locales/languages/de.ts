import { byFolder } from '../byFolder';

export default byFolder(
  import.meta.glob(['../*/de.json', '../dialogs/de/*.json'], { eager: true, import: 'default' }),
);
