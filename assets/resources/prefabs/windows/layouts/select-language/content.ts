import { definePrefab, make, node } from '@quorvane/stage';
import { SelectLanguageWindowLayoutComponent } from '#scripts/meta/windows/player/SelectLanguageWindowLayoutComponent';
import { filling } from '../../../../../kit/place';
import { RowsComponent } from '../../../../../kit/shop/RowsComponent';

export default definePrefab(() =>
  node({
    name: 'content',
    components: [
      filling(),
      make(SelectLanguageWindowLayoutComponent),
      make(RowsComponent, { columns: 2, spacing: 28 }),
    ],
  }),
);
