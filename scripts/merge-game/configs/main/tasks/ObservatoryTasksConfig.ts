import { orders } from './orders';

export const ObservatoryTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
       1        1     1    1      1     -      - repair-tool-5
       1        1     1    -      1     -      - garden-tool-5 + design-food-4
       1        1     1    1      1     -      - garden-tool-6
       1        1     2    1      1     -      1 garden-tool-7
       1        1     1    1      1     -      - cleaning-tool-6 + garden-statue-3
       1        1     -    -      1     -      - design-tool-6 + cleaning-detergent-3
       1        1     -    -      -     -      - cleaning-tool-5
       1        1     1    -      1     -      - repair-tool-4
       1        1     1    1      1     -      1 repair-tool-6
       1        1     2    2      1     1      1 shop-furniture-4 + cabinet-transport-6
       1        1     2    1      1     -      1 shop-furniture-6
       5        5     5    8      3     3      5 toilet-paper-7
       1        1     1    -      1     -      - design-tool-7
       1        1     1    -      1     -      - cabinet-transport-4
       1        -     -    -      -     -      - design-food-3
       1        1     1    1      1     -      - cleaning-detergent-5
       1        1     1    -      1     -      - garden-statue-4
       1        1     -    -      -     -      - plant-flower-3
  crane-plumbing-4 | plant-flower-5 + design-food-5 extra | tree-apple-4 extra | garden-statue-5 |
  plant-flower-5 + crane-plumbing-5 extra | cleaning-tool-4 extra | tree-apple-4 | shop-storage-4 extra |
  plant-flower-4 extra | garden-statue-4 + design-food-4 + cleaning-tool-3 | tree-apple-4 extra |
  shop-storage-4 extra | cleaning-detergent-5 + cleaning-tool-6 extra | crane-plumbing-4 | tree-apple-4 |
  plant-flower-4 | tree-apple-4 + cleaning-tool-4 | tree-apple-4 | crane-plumbing-4 |
  shop-furniture-6 + plant-flower-5 extra | garden-statue-4 | tree-apple-4 + crane-plumbing-4 |
  cleaning-tool-4 | plant-flower-4 | shop-storage-4 + tree-apple-4 + garden-statue-3 | design-food-4 |
  cleaning-detergent-4 | cleaning-tool-5 + crane-plumbing-4 + plant-flower-3 extra | shop-storage-4 |
  shop-furniture-4 | pinata-candy-4 | toilet-paper-5 | sewing-curtains-4 | repair-lighting-4 |
  toilet-paper-6 extra | pinata-candy-4 | sewing-curtains-5 + crane-plumbing-4 | repair-lighting-4 |
  toilet-paper-4 | pinata-candy-5 | sewing-curtains-4 | cleaning-tool-4 |
  crane-plumbing-5 + shop-furniture-4 | toilet-paper-4 | pinata-candy-4 | toilet-paper-4 |
  sewing-curtains-5 + pinata-candy-4 | sewing-curtains-4 | shop-furniture-4 |
  toilet-paper-6 + pinata-candy-5 extra | crane-plumbing-4 |
  sewing-curtains-4 + shop-furniture-4 + shop-storage-3 | toilet-paper-4 | pinata-candy-4 |
  sewing-curtains-5 + crane-plumbing-4 | shop-furniture-4 | shop-storage-4 | pinata-candy-5 |
  toilet-paper-4 | crane-plumbing-4 | pinata-candy-4 | sewing-curtains-5 + toilet-paper-4 |
  crane-plumbing-4 | sewing-curtains-4 | pinata-candy-5 + shop-furniture-5 extra | toilet-paper-4 |
  repair-lighting-4 + sewing-curtains-4 + repair-tool-3 | shop-storage-4 | shop-furniture-4 |
  crane-plumbing-5 | sewing-curtains-4 | repair-tool-4 |
  cleaning-tool-4 + shop-furniture-4 + cleaning-detergent-3 | shop-storage-4 | cabinet-transport-4
`);
