import { boardFromRows, type StartBoard } from '../startBoard';

export const NewYearStateConfig: StartBoard = {
  // This board has no lesson with this key, so it counts as complete, and `new-year-start` follows at once.
  tutorial: { key: 'start' },
  // biome-ignore format: it is a map
  tiles: boardFromRows('ny-box', [
    '2:ny-decor-9     2:ny-cocoa-3     3:ny-postcards-1 1:ny-light-3 2:ny-decor-4      1:ny-decor-3     1:ny-snowglobe-2 2:ny-sleigh-3    1:ny-postcards-5',
    '2:ny-dough-4     1:ny-dough-2     1:ny-decor-5     3:ny-decor-3 2:ny-light-1      3:ny-light-2     1:ny-cookies-3   2:ny-decor-7     2:ny-dough-4',
    '1:ny-clothes-4   1:ny-cookies-3   3:ny-light-2     3:ny-decor-1 ny-decorbox-1     2:ny-light-1     1:ny-cocoa-2     1:ny-socks-3     1:ny-lollipop-5',
    '1:ny-lollipop-6  1:ny-postcards-4 3:ny-light-1     1:ny-decor-2 web:ny-decorbox-1 1:ny-decorbox-2  3:ny-dough-1     3:ny-clothes-3   3:ny-decor-4',
    '1:ny-snowglobe-3 1:ny-sleigh-2    3:ny-sleigh-1    2:ny-decor-3 1:ny-decor-1      2:ny-snowglobe-1 1:ny-sleigh-3    3:ny-socks-3     1:ny-cocoa-5',
    '3:ny-socks-3     3:ny-cocoa-5     2:ny-decor-8     1:ny-cocoa-4 3:ny-postcards-3  3:ny-cookies-2   1:ny-snowman-5   1:ny-postcards-3 2:ny-lollipop-6',
  ]),
};
