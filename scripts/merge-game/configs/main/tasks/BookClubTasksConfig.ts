import { orders } from './orders';

export const BookClubTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     -    -      -     -      -      - cleaning-tool-5
       1        -     -    -      -     -      -      - design-food-4 + design-food-2*2
       1        1     1    1      1     -      -      - garden-tool-6
       1        1     -    -      -     -      -      - design-tool-7
       1        1     1    1      1     -      -      1 cleaning-tool-7
       1        1     1    1      1     -      1      1 shop-furniture-5 + shop-furniture-4
       1        1     1    1      1     -      -      - repair-lighting-4
       1        -     -    -      -     -      -      - cleaning-tool-4
       1        1     2    2      1     1      1      1 garden-tool-7 + shop-storage-4
       1        -     -    -      -     -      -      - sewing-curtains-4
       2        2     3    3      2     2      2      2 cabinet-transport-6 + shop-furniture-6
       2        3     4    4      2     2      2      2 crane-plumbing-6
       1        1     1    1      1     -      -      1 toilet-paper-4
       1        1     1    1      1     -      -      1 shop-storage-5
       1        1     1    1      1     1      1      1 design-tool-8 + design-food-6
       1        1     1    -      1     -      -      - cabinet-transport-4
       2        2     3    3      2     1      1      2 shop-furniture-7
  design-food-5 | crane-plumbing-5 extra | garden-statue-5 extra | cleaning-detergent-5 |
  plant-flower-5 + toilet-paper-5 extra | tree-apple-4 extra | crane-plumbing-5 | garden-statue-4 extra |
  plant-flower-4 extra | toilet-paper-5 + tree-apple-4 | cleaning-detergent-4 extra |
  crane-plumbing-4 extra | shop-storage-5 | plant-flower-4 extra | tree-apple-4 extra | crane-plumbing-4 |
  toilet-paper-5 + tree-apple-4 | plant-flower-4 | design-food-4 |
  crane-plumbing-5 + toilet-paper-5 + tree-apple-4 extra | plant-flower-4 |
  garden-statue-5 + crane-plumbing-4 | cleaning-detergent-4 | tree-apple-4 |
  design-food-5 + shop-storage-4 | crane-plumbing-4 | cleaning-detergent-4 |
  toilet-paper-5 + garden-statue-4 | shop-storage-4 | tree-apple-4 | garden-tool-5 |
  design-tool-5 + pinata-candy-4 + cleaning-tool-3 extra | sewing-curtains-4 | garden-tool-4 |
  pinata-candy-5 + toilet-paper-5 extra | cleaning-tool-4 | sewing-curtains-5 | design-tool-4 |
  pinata-candy-4 | toilet-paper-5 + garden-tool-4 | tree-apple-4 | plant-flower-4 |
  tree-apple-4 + plant-flower-4 | cleaning-detergent-4 | cleaning-tool-5 | tree-apple-4 |
  cleaning-tool-5 + toilet-paper-4 | pinata-candy-4 | garden-tool-4 |
  sewing-curtains-6 + cabinet-transport-5 extra | cabinet-transport-5 | pinata-candy-5 + toilet-paper-4 |
  sewing-curtains-4 | tree-apple-4 | design-tool-5 | pinata-candy-4 | plant-flower-4 | garden-statue-5 |
  garden-tool-5 | sewing-curtains-4 | garden-tool-4 | pinata-candy-5 | cabinet-transport-4 |
  toilet-paper-4 | sewing-curtains-6 + garden-tool-5 extra | pinata-candy-4 |
  cabinet-transport-5 + plant-flower-4 | plant-flower-4 | tree-apple-4 | tree-apple-4 | pinata-candy-4 |
  design-food-4 | design-tool-5 + garden-statue-4 | garden-tool-4 | tree-apple-4 | shop-furniture-6 extra |
  crane-plumbing-5 + garden-tool-4 | crane-plumbing-4 | plant-flower-4 |
  shop-furniture-6 + cleaning-tool-5 extra | cleaning-detergent-4 | crane-plumbing-5 + garden-tool-4 |
  tree-apple-4 | plant-flower-4 | tree-apple-4 | garden-statue-4 | garden-tool-5 | cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 | cleaning-tool-5 | toilet-paper-5 + crane-plumbing-4 | tree-apple-4 |
  plant-flower-4 | cleaning-tool-7 extra | toilet-paper-4 |
  crane-plumbing-4 + cleaning-detergent-4 + garden-tool-3 | plant-flower-4 | garden-tool-6 extra |
  garden-statue-4 + toilet-paper-4 + cleaning-detergent-3 | plant-flower-4 | garden-tool-4 |
  garden-statue-4 + tree-apple-4 + crane-plumbing-3 | toilet-paper-4 | shop-storage-4
`);
