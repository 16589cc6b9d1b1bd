import { orders } from '../main/tasks/orders';

export const ChristmasCourtyardTasksConfig = orders(
  `
  ny-decor-3

  ny-decor-2 + ny-light-2 | ny-decor-4

  ny-light-3 | ny-decor-5 | ny-light-4

  ny-decor-7 | ny-decor-5 + ny-light-3 | ny-decor-5 | ny-light-6 | ny-light-3 + ny-decor-3 | ny-decor-6 |
  ny-light-4 + ny-decor-5 | ny-light-3

  ny-decor-4 | ny-light-3 + ny-decor-3 | ny-decor-3 + ny-light-3 | ny-light-4 + ny-decor-6 |
  ny-decor-3 + ny-light-3 | ny-light-5 + ny-decor-4 | ny-light-4 | ny-decor-3 + ny-light-4

  ny-decor-6 | ny-snowglobe-2 | ny-light-4 | ny-clothes-5 | ny-snowglobe-3 | ny-postcards-4 |
  ny-clothes-4 + ny-decor-4 | ny-snowglobe-3

  ny-lollipop-3 | ny-lollipop-5 | ny-light-5 | ny-clothes-5 | ny-postcards-4 | ny-postcards-4 |
  ny-clothes-4 | ny-lollipop-3

  ny-decor-7 | ny-snowglobe-4 | ny-decor-6 | ny-postcards-4 | ny-decor-8 | ny-postcards-3 | ny-light-7 |
  ny-postcards-5

  ny-lollipop-5 | ny-postcards-4 | ny-snowglobe-2 + ny-cookies-1 | ny-cookies-4 | ny-cookies-2 |
  ny-light-7 | ny-clothes-3 | ny-postcards-3 + ny-cocoa-5

  ny-lollipop-6 | ny-postcards-4 | ny-decor-8 | ny-light-7 | ny-lollipop-4 |
  ny-cookies-1 + ny-lollipop-4 | ny-postcards-5 | ny-clothes-4

  ny-postcards-6 | ny-clothes-4 | ny-snowglobe-3 | ny-clothes-4 + ny-snowglobe-2 |
  ny-snowglobe-3 + ny-light-4 | ny-postcards-4 | ny-light-6 | ny-light-7

  ny-decor-8 | ny-lollipop-4 | ny-cookies-2 + ny-snowglobe-4 | ny-cookies-3 | ny-decor-8 |
  ny-postcards-4 | ny-cocoa-5 | ny-decor-7

  ny-lollipop-4 + ny-clothes-5 | ny-decor-9 | ny-lollipop-6 | ny-snowglobe-4 | ny-clothes-4 |
  ny-snowglobe-3 | ny-lollipop-6 | ny-dough-5 + ny-light-5

  ny-postcards-4 | ny-postcards-3 + ny-snowglobe-4 | ny-decor-9 | ny-lollipop-5 | ny-snowglobe-3 |
  ny-lollipop-7 + ny-clothes-4 | ny-clothes-5 | ny-lollipop-6

  ny-cookies-3 | ny-light-6 | ny-cookies-4 | ny-cookies-4 | ny-light-6 | ny-light-6 | ny-postcards-6 |
  ny-postcards-6

  ny-cocoa-6 + ny-lollipop-6 | ny-decor-7 + ny-postcards-6 | ny-decor-9 | ny-light-6 | ny-lollipop-6 |
  ny-clothes-5 + ny-lollipop-5 | ny-decor-7 + ny-clothes-5 | ny-clothes-5

  ny-postcards-5 + ny-light-5 | ny-clothes-5 | ny-decor-9 | ny-lollipop-7 | ny-postcards-6 |
  ny-lollipop-6 | ny-postcards-5 | ny-clothes-4 + ny-cocoa-6

  ny-light-7 | ny-decor-8 | ny-light-5 + ny-cocoa-5 | ny-postcards-4 + ny-light-7 |
  ny-decor-8 + ny-cookies-2 | ny-cocoa-6 + ny-clothes-4 | ny-light-7 + ny-lollipop-7 | ny-postcards-6

  ny-decor-10 | ny-light-6 | ny-decor-6 + ny-postcards-4 | ny-lollipop-6 | ny-postcards-5 | ny-decor-8 |
  ny-light-7 | ny-decor-7

  ny-light-6 | ny-decor-8 | ny-postcards-6 | ny-cocoa-6 | ny-lollipop-7 | ny-cookies-3 |
  ny-cookies-3 + ny-clothes-4 | ny-decor-6 + ny-lollipop-6

  ny-lollipop-6 | ny-decor-7 | ny-lollipop-6 | ny-light-7 | ny-clothes-5 | ny-lollipop-7 | ny-decor-7 |
  ny-lollipop-5

  ny-cocoa-6 | ny-lollipop-6 + ny-cookies-3 | ny-lollipop-5 | ny-clothes-5 | ny-snowglobe-4 |
  ny-clothes-5 | ny-lollipop-5 | ny-decor-10

  ny-decor-8 | ny-decor-9 | ny-decor-9 + ny-cookies-2 | ny-decor-10 | ny-light-6 | ny-cookies-3 |
  ny-postcards-5 + ny-clothes-5 | ny-light-7 + ny-lollipop-5

  ny-clothes-5 | ny-clothes-5 + ny-lollipop-6 | ny-snowglobe-4 | ny-postcards-6 | ny-decor-8 |
  ny-decor-10 | ny-snowglobe-4 | ny-decor-9

  ny-light-7 | ny-snowglobe-4 | ny-decor-7 | ny-cocoa-5 + ny-postcards-4 | ny-light-6 | ny-postcards-5 |
  ny-light-5 + ny-decor-6 | ny-cookies-4

  ny-postcards-6 | ny-snowglobe-4 | ny-decor-7 | ny-decor-10 | ny-clothes-5 | ny-lollipop-7 | ny-light-6 |
  ny-cocoa-6

  ny-decor-7 | ny-cookies-4 | ny-decor-9 + ny-postcards-4 | ny-decor-6 + ny-cocoa-5 | ny-cocoa-6 |
  ny-decor-8 | ny-light-7 | ny-postcards-5
`,
  'snowflake',
);
