import { orders } from './orders';

export const MargoBedroomTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     1    1      1     -      -      1 cleaning-tool-7
       1        1     -    -      -     -      -      - repair-lighting-3
       1        1     1    1      1     -      -      1 design-food-6
       1        1     1    1      1     -      -      - garden-tool-6
       1        1     1    -      1     -      -      - cleaning-detergent-3 + shop-furniture-3
       1        1     2    1      1     -      -      1 cabinet-transport-6
       1        -     -    -      -     -      -      - cleaning-tool-4
       1        1     2    2      1     1      1      1 design-tool-8 + garden-statue-6
       1        -     -    -      -     -      -      - sewing-curtains-4
       2        3     4    4      2     2      3      2 cabinet-transport-5 + shop-furniture-6 + repair-tool-6
       5        8     6    8      4     4      4      8 crane-plumbing-8
       2        2     3    3      2     2      2      2 tree-apple-5
       1        1     1    1      1     -      -      1 plant-flower-4
       1        1     2    1      1     1      2      1 garden-tool-5 + shop-storage-5
       1        1     1    1      1     -      -      - garden-statue-5
  shop-furniture-5 | shop-storage-5 + cleaning-detergent-5 extra | toilet-paper-4 extra | design-food-4 |
  toilet-paper-5 + shop-furniture-5 extra | shop-storage-4 extra |
  cleaning-detergent-4 + repair-lighting-4 | toilet-paper-4 extra | design-food-4 extra |
  repair-tool-4 + shop-furniture-4 | repair-lighting-4 extra | toilet-paper-4 extra |
  repair-tool-4 + shop-storage-3 + cleaning-detergent-3 | repair-lighting-4 extra | repair-tool-5 extra |
  toilet-paper-4 | toilet-paper-4 + repair-tool-4 extra | shop-storage-4 extra | shop-furniture-4 |
  toilet-paper-5 + design-food-5 extra | cleaning-detergent-4 extra | repair-tool-4 + shop-furniture-4 |
  toilet-paper-4 extra | shop-storage-4 extra | design-food-4 + repair-lighting-4 | repair-tool-4 extra |
  shop-furniture-4 | cleaning-detergent-4 + shop-storage-4 | shop-furniture-5 | repair-lighting-4 |
  garden-tool-5 | design-tool-6 + repair-tool-5 extra | pinata-candy-4 | design-tool-5 |
  plant-flower-5 + tree-apple-4 | garden-tool-4 | sewing-curtains-5 | pinata-candy-4 | plant-flower-4 |
  tree-apple-4 + repair-tool-4 | design-tool-4 | sewing-curtains-4 | plant-flower-4 + tree-apple-4 |
  garden-tool-4 | design-food-4 | design-tool-5 | plant-flower-5 | tree-apple-4 | tree-apple-4 |
  pinata-candy-5 + sewing-curtains-5 extra | design-tool-4 |
  cabinet-transport-4 + plant-flower-3 + pinata-candy-3 | tree-apple-4 | sewing-curtains-4 | garden-tool-5 |
  repair-tool-4 | design-tool-4 | pinata-candy-4 + tree-apple-3 + sewing-curtains-3 | repair-lighting-4 |
  repair-tool-4 | repair-tool-4 | tree-apple-4 + plant-flower-4 | plant-flower-4 | tree-apple-4 |
  design-tool-6 + design-food-4 extra | garden-statue-4 | garden-tool-4 + plant-flower-3 + tree-apple-3 |
  sewing-curtains-4 | cabinet-transport-4 | pinata-candy-4 + cabinet-transport-3 + repair-tool-3 |
  sewing-curtains-4 | garden-tool-4 | pinata-candy-5 | cabinet-transport-4 | design-food-4 |
  cleaning-tool-5 | toilet-paper-4 + design-tool-3 + cleaning-tool-3 | tree-apple-4 | sewing-curtains-4 |
  toilet-paper-6 + design-tool-4 extra | plant-flower-4 | cleaning-tool-4 + tree-apple-4 | toilet-paper-4 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-5 | sewing-curtains-4 |
  toilet-paper-4 + plant-flower-4 | garden-tool-5 | garden-statue-4
`);
