import { orders } from './orders';

/** One order for `design-tool-3` pays 13 in place of the usual 12. That is no slip, so keep it. */
export const OfficeFrontYardTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        -     -    -      -     -      -      - design-tool-3

       1        -     -    -      -     -      -      - design-tool-4

       1        -     -    -      -     -      -      - design-tool-3

       1        1     2    1      1     1      1      1 design-tool-8
       1        -     -    -      -     -      -      - design-tool-2

       1        -     -    -      -     -      1      - design-food-3
       1        -     -    -      -     -      -      - design-tool-4

       1        -     -    -      -     -      -      - design-tool-3
       1        -     -    -      -     -      1      - design-food-2 + design-tool-2
       1        -     -    -      -     -      -      - design-tool-4

       1        -     -    -      -     -      1      - design-tool-5
       1        -     -    -      -     -      1      - design-food-3
       1        -     -    -      -     -      -      - design-tool-3 = 13

       1        1     1    -      1     1      1      - design-food-5
       1        -     -    -      -     -      -      - design-tool-4
       1        -     -    -      -     -      1      - design-tool-3 + design-food-2
       1        -     -    -      -     -      1      - design-tool-5
       1        -     -    -      -     -      -      - design-tool-2
       1        1     1    -      1     -      1      - design-food-4
       1        1     1    -      1     -      1      - design-tool-6
`);
