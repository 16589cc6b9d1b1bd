import { orders } from './orders';

export const EmberShopTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
       1        1     -    -      -     -      - cleaning-tool-5
       1        -     -    -      -     -      - plant-flower-3
       1        1     1    -      1     -      - design-food-4 + cabinet-transport-4
       1        -     -    -      -     -      - design-tool-6
       1        -     -    -      -     -      - cleaning-tool-4
       1        1     1    -      1     -      - sewing-curtains-4 + cleaning-detergent-4
       1        1     1    1      1     -      - tree-apple-3
       1        -     -    -      -     -      - shop-furniture-3
       1        1     1    1      1     1      1 garden-tool-6 + shop-storage-4
       1        -     -    -      -     -      - garden-statue-3
       1        1     2    2      1     2      1 cabinet-transport-5 + shop-furniture-5 + repair-tool-4
       2        3     4    4      2     2      2 crane-plumbing-6
       1        1     1    1      1     -      - repair-lighting-4
       1        1     1    -      1     -      - garden-tool-5
       1        1     1    1      1     -      - design-tool-7 + design-food-5
       1        1     1    -      1     -      - repair-tool-3
       1        1     1    1      1     -      1 toilet-paper-4
       1        1     1    1      1     -      1 crane-plumbing-4
       1        -     -    -      -     -      - sewing-curtains-3
       1        -     -    -      -     -      - design-food-3 + design-food-2 + design-tool-5
  pinata-candy-4 | tree-apple-4 extra | sewing-curtains-4 | repair-tool-4 |
  tree-apple-4 + pinata-candy-5 + garden-statue-4 extra | sewing-curtains-4 |
  plant-flower-5 + tree-apple-4 | garden-tool-4 | design-food-4 | repair-tool-5 + plant-flower-4 |
  tree-apple-4 | repair-lighting-4 | garden-tool-4 + garden-statue-4 + plant-flower-3 | design-food-4 |
  sewing-curtains-4 | pinata-candy-4 | tree-apple-4 + sewing-curtains-4 | cabinet-transport-4 |
  tree-apple-4 | garden-statue-6 + garden-tool-6 extra | garden-tool-6 extra |
  plant-flower-5 + pinata-candy-4 | tree-apple-4 | sewing-curtains-4 | cabinet-transport-5 |
  plant-flower-4 | garden-tool-5 | repair-tool-5 + tree-apple-4 | plant-flower-4 | repair-lighting-4 |
  design-tool-5 | tree-apple-4 | plant-flower-4 | garden-tool-4 | tree-apple-4 | design-tool-4 |
  repair-tool-5 | pinata-candy-4 | plant-flower-4 | garden-tool-5 | tree-apple-4 | garden-statue-4 |
  sewing-curtains-5 | pinata-candy-4 | cabinet-transport-4 | plant-flower-4 | tree-apple-4 | garden-tool-4 |
  sewing-curtains-4 | design-tool-7 extra | design-food-4 | tree-apple-4 + pinata-candy-4 + plant-flower-3 |
  garden-tool-4 | design-food-4 | tree-apple-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 |
  cabinet-transport-5 | tree-apple-4 + pinata-candy-4 + plant-flower-3 | sewing-curtains-4 | repair-tool-4
`);
