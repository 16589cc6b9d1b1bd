import { definePrefab, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { RowsComponent } from '#assets/kit/shop/RowsComponent';
import { SelectLanguageWindowLayoutComponent } from '#scripts/meta/windows/player/SelectLanguageWindowLayoutComponent';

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
