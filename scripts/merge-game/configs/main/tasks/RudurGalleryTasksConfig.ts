import { orders } from './orders';

export const RudurGalleryTasksConfig = orders(`
   level          level       level level  level
  others pumpkins fruit dice sweets cards travel winter order
       1        1     2    2      1     1      1      1 crane-plumbing-5
       1        1     1    1      1     -      -      - plant-flower-4
       1        1     1    -      1     -      -      - design-food-6
       1        1     1    1      1     -      -      - cleaning-tool-6
       1        1     1    -      1     -      -      - garden-tool-5 + repair-tool-3
       1        1     1    1      1     1      1      1 design-tool-6 + shop-furniture-6
       1        1     2    1      1     -      -      1 repair-tool-6
       2        2     4    4      2     2      2      2 shop-furniture-7 + repair-tool-5
       1        1     1    1      1     -      -      - plant-flower-3
       1        1     1    1      1     -      1      - design-tool-4 + cleaning-tool-5 + pinata-candy-3
       1        -     -    -      -     -      -      - design-tool-5
       1        -     -    -      -     -      -      - design-food-4
       1        1     1    1      1     -      -      1 cabinet-transport-5
       1        1     1    1      1     -      -      - tree-apple-3
       1        1     2    1      1     1      1      1 sewing-curtains-6 + garden-tool-6
       1        1     2    1      1     -      -      1 cleaning-tool-7
  design-tool-5 | toilet-paper-5 + cleaning-detergent-5 extra | crane-plumbing-4 extra | pinata-candy-4 |
  toilet-paper-6 + crane-plumbing-5 extra | cleaning-detergent-4 extra | shop-storage-5 |
  design-tool-4 extra | toilet-paper-4 extra | crane-plumbing-5 + pinata-candy-4 |
  cleaning-detergent-4 extra | cabinet-transport-4 extra | toilet-paper-5 + design-tool-4 |
  sewing-curtains-4 extra | pinata-candy-4 extra | crane-plumbing-4 | toilet-paper-5 extra |
  sewing-curtains-4 | cabinet-transport-4 | pinata-candy-5 | crane-plumbing-4 | toilet-paper-5 |
  sewing-curtains-4 | cabinet-transport-4 | design-tool-5 | crane-plumbing-4 | toilet-paper-4 |
  design-food-4 + cleaning-detergent-4 + design-tool-3 | pinata-candy-4 | cabinet-transport-5 |
  sewing-curtains-4 | garden-statue-5 + pinata-candy-4 | sewing-curtains-4 | plant-flower-4 |
  tree-apple-4 + toilet-paper-5 | cleaning-tool-4 | tree-apple-4 + sewing-curtains-4 | cabinet-transport-4 |
  toilet-paper-4 | cleaning-tool-5 | pinata-candy-4 | cleaning-detergent-4 | tree-apple-4 | design-tool-4 |
  plant-flower-4 | garden-tool-4 | plant-flower-5 + tree-apple-4 | tree-apple-4 | garden-statue-4 |
  garden-tool-6 + toilet-paper-5 extra | cleaning-tool-4 |
  tree-apple-4 + garden-statue-4 + sewing-curtains-3 | toilet-paper-4 | cleaning-tool-4 |
  cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | sewing-curtains-5 + pinata-candy-4 |
  cabinet-transport-5 | plant-flower-4 | garden-tool-5 | tree-apple-4 | toilet-paper-4 | pinata-candy-4 |
  plant-flower-5 + cleaning-tool-5 extra | sewing-curtains-4 | toilet-paper-5 + garden-statue-4 |
  garden-tool-4 | cleaning-tool-4 | cabinet-transport-5 + toilet-paper-4 | pinata-candy-4 |
  sewing-curtains-4 | cleaning-detergent-5 | cleaning-tool-5 | cabinet-transport-4 | toilet-paper-4 |
  cleaning-tool-5 + crane-plumbing-4 | toilet-paper-4 | tree-apple-4 |
  tree-apple-4 + plant-flower-5 + garden-tool-5 extra | garden-tool-5 | garden-statue-5 + tree-apple-4 |
  plant-flower-4 | toilet-paper-4 | crane-plumbing-5 | shop-furniture-4 | shop-storage-4 |
  cleaning-tool-5 + cleaning-detergent-4 | toilet-paper-4 | shop-furniture-4 | toilet-paper-4 |
  crane-plumbing-5 + shop-furniture-5 extra | garden-tool-4 | shop-storage-4 |
  toilet-paper-5 + cleaning-tool-5 + shop-furniture-4 extra | crane-plumbing-4 |
  tree-apple-4 + toilet-paper-4 | cleaning-tool-4 | cleaning-detergent-4 |
  shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 | garden-tool-4 |
  plant-flower-5 + tree-apple-4 | garden-statue-4 | garden-tool-5
`);
