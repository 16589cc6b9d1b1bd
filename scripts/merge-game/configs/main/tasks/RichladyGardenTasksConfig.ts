import { orders } from './orders';

export const RichladyGardenTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        -     -    -      -     -      -      - design-tool-3
       1        1     -    -      -     -      1      - garden-tool-4
       1        1     1    -      1     1      1      - cleaning-tool-5
       1        1     1    -      1     1      1      1 garden-statue-3 + garden-tool-5
       1        -     -    -      -     -      -      - garden-tool-3
       1        -     -    -      -     -      -      - cleaning-tool-3
       1        1     1    -      1     1      1      - design-tool-5 + design-tool-4
       1        1     1    1      1     1      1      1 design-tool-8
       1        1     1    -      1     1      1      - cleaning-detergent-3 + cleaning-detergent-2
       1        -     -    -      -     -      -      - design-food-2
       1        -     -    -      -     -      -      - design-food-4
       1        1     -    -      -     -      1      - garden-tool-4
       1        1     1    1      1     1      1      1 cleaning-tool-6
       1        -     -    -      -     -      -      - cleaning-tool-4
       2        3     4    3      2     3      3      3 garden-tool-7 + cleaning-detergent-5 + design-tool-8 extra
       1        -     -    -      -     -      -      - cleaning-tool-3
       1        -     -    -      -     -      -      - garden-tool-3
       1        1     1    -      1     -      1      - design-tool-6
       1        -     -    -      -     -      -      - design-food-2
       1        1     -    -      -     -      1      - shop-furniture-3
       1        1     -    -      -     -      1      - garden-statue-3
       1        1     1    -      1     1      1      - garden-tool-6
  cleaning-tool-3 | cleaning-tool-3 + plant-flower-3 extra | design-food-3 | garden-statue-3 |
  plant-flower-4 | cleaning-tool-3 | design-food-3 + cleaning-tool-3 | garden-statue-3 | plant-flower-3 |
  design-food-3 + cleaning-detergent-3 | garden-statue-3 | design-tool-3 | plant-flower-4 | design-food-3 |
  garden-tool-3 | cleaning-tool-3 | design-food-5 | cleaning-tool-3 | plant-flower-3 |
  garden-statue-4 + plant-flower-4 | cleaning-tool-3 | design-food-3 + garden-statue-3 | cleaning-tool-3 |
  plant-flower-3 | garden-statue-3 + garden-tool-3 | design-food-3 | cleaning-detergent-3 |
  plant-flower-3 + design-tool-3 | garden-tool-3 | garden-statue-3 | cleaning-tool-3 | cleaning-tool-5 |
  garden-statue-3 | design-food-3 | garden-tool-5 | design-tool-3 | cleaning-tool-4 | garden-statue-3 |
  cleaning-detergent-3 | design-food-4 | design-tool-3 | design-tool-3 |
  cleaning-tool-3 + cleaning-detergent-3 | garden-tool-3 | garden-statue-3 | cleaning-tool-3 |
  design-tool-4 | cleaning-tool-3 | cleaning-tool-3 | garden-statue-4 + garden-tool-4 | garden-tool-3 |
  design-tool-4 | cleaning-tool-3 | garden-statue-3 | garden-tool-4 | design-food-3 | design-tool-3 |
  cleaning-detergent-3 + garden-tool-3 | garden-statue-3 | design-food-3
`);
