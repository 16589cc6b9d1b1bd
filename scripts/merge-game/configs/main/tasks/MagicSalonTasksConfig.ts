import { orders } from './orders';

export const MagicSalonTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
       1        1     1    1      1     -      - sewing-curtains-6
       1        1     1    1      1     -      - design-food-6
       1        1     2    1      1     2      1 garden-statue-4 + cleaning-detergent-5
       1        2     3    2      1     2      1 tree-apple-4 + garden-tool-6
       1        1     1    1      1     1      1 repair-tool-7
       1        1     -    -      -     -      - cleaning-tool-5
       1        1     1    1      1     -      1 design-tool-9
       5        6     5    8      3     4      5 crane-plumbing-6 + shop-furniture-7 + shop-storage-5
       2        2     3    3      2     1      2 cleaning-tool-8
       5        8     6    8      4     4      7 repair-tool-9 + repair-lighting-6
       2        2     3    3      2     1      2 cabinet-transport-7
       1        1     1    1      1     -      - plant-flower-3
       2        2     3    4      1     2      1 crane-plumbing-5 + toilet-paper-4
       1        1     1    1      1     -      - cabinet-transport-5
  cleaning-detergent-5 | toilet-paper-5 + repair-lighting-5 extra | sewing-curtains-4 extra |
  design-food-5 | pinata-candy-5 + toilet-paper-5 extra | repair-lighting-4 extra | sewing-curtains-5 |
  design-food-4 extra | pinata-candy-4 extra | cleaning-detergent-4 + toilet-paper-4 + sewing-curtains-3 |
  repair-lighting-4 extra | pinata-candy-4 extra | crane-plumbing-5 + shop-storage-4 | design-food-4 extra |
  sewing-curtains-4 extra | sewing-curtains-4 |
  toilet-paper-4 + pinata-candy-4 + cleaning-detergent-3 extra | pinata-candy-4 extra | sewing-curtains-4 |
  toilet-paper-6 extra | crane-plumbing-4 extra | design-food-5 | pinata-candy-4 extra |
  sewing-curtains-4 extra | toilet-paper-5 | repair-lighting-4 extra | cleaning-detergent-4 extra |
  pinata-candy-4 + shop-storage-4 + toilet-paper-3 | sewing-curtains-4 extra | repair-lighting-4 extra |
  shop-furniture-5 | sewing-curtains-5 + repair-tool-5 extra | pinata-candy-4 extra | design-tool-5 |
  shop-furniture-5 + sewing-curtains-5 + repair-tool-4 extra | pinata-candy-4 extra | design-tool-5 |
  design-food-4 extra | crane-plumbing-4 extra | shop-storage-5 | shop-furniture-5 extra |
  crane-plumbing-4 extra | pinata-candy-5 | design-tool-4 | design-food-4 | shop-furniture-5 |
  design-tool-5 | crane-plumbing-4 | cabinet-transport-4 | pinata-candy-5 | sewing-curtains-4 |
  shop-furniture-5 | crane-plumbing-4 | design-tool-4 | pinata-candy-5 + sewing-curtains-4 |
  cabinet-transport-4 | sewing-curtains-4 | shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 |
  pinata-candy-4 | sewing-curtains-4 | crane-plumbing-5 | shop-furniture-4 | cabinet-transport-4 |
  design-tool-7 extra | design-food-4 | crane-plumbing-5 + sewing-curtains-4 | shop-furniture-4 |
  pinata-candy-4 | cabinet-transport-5 | design-food-4 | sewing-curtains-4 |
  pinata-candy-4 + repair-tool-4 + repair-lighting-3 | design-tool-4 | sewing-curtains-4 |
  sewing-curtains-4 | plant-flower-4 + tree-apple-4 + pinata-candy-3 | tree-apple-4 | sewing-curtains-4 |
  design-food-5 + design-tool-5 + pinata-candy-4 extra | tree-apple-4 | garden-tool-5 | garden-statue-4 |
  plant-flower-4 | design-tool-5 + design-food-4 | garden-tool-4 | repair-tool-4 | cabinet-transport-5 |
  plant-flower-4 | repair-lighting-4 | repair-tool-4 | tree-apple-4 | plant-flower-4 | tree-apple-4 |
  garden-statue-6 + garden-tool-6 extra | garden-tool-6 extra | plant-flower-5 | tree-apple-4 |
  repair-tool-4 | design-tool-5 | garden-tool-4 | plant-flower-4 | tree-apple-4 + sewing-curtains-4 |
  pinata-candy-4 | cabinet-transport-4 | tree-apple-4 | sewing-curtains-5 | plant-flower-4 | garden-tool-4 |
  pinata-candy-5 + tree-apple-4 | sewing-curtains-4 |
  cabinet-transport-4 + plant-flower-4 + pinata-candy-3 | tree-apple-4 | sewing-curtains-4 |
  cabinet-transport-5 + garden-tool-4 | pinata-candy-4 | design-food-4 | design-tool-5 + repair-tool-4 |
  repair-lighting-4 | repair-tool-4 | sewing-curtains-4 | tree-apple-4 + pinata-candy-4 | plant-flower-4 |
  garden-tool-5 | repair-tool-7 extra | tree-apple-4 | repair-lighting-5 + plant-flower-4 | garden-tool-4 |
  garden-statue-4 | tree-apple-4 + sewing-curtains-4 + cabinet-transport-3 | pinata-candy-4 |
  garden-statue-4 | garden-tool-5 | sewing-curtains-4 | cabinet-transport-4 | tree-apple-4 |
  sewing-curtains-5 | pinata-candy-4 | plant-flower-4 | garden-tool-6 + garden-statue-5 extra |
  plant-flower-4 | tree-apple-4 | cabinet-transport-4 | garden-tool-4 |
  pinata-candy-4 + plant-flower-4 + tree-apple-3 | repair-lighting-4 | repair-tool-4 |
  design-food-5 + design-tool-5 extra | design-tool-5 | tree-apple-4 | toilet-paper-4 | tree-apple-4 |
  toilet-paper-4 | design-tool-4 | cabinet-transport-7 extra | pinata-candy-4 |
  sewing-curtains-4 + pinata-candy-4 + plant-flower-3 | toilet-paper-4 | sewing-curtains-4 |
  tree-apple-4 + garden-tool-5 | plant-flower-4 | pinata-candy-4 | sewing-curtains-5 + tree-apple-4 |
  garden-tool-5 | garden-statue-4 | pinata-candy-4 | tree-apple-4 + plant-flower-4 | sewing-curtains-4 |
  garden-tool-4 | cabinet-transport-7 extra | pinata-candy-4 | sewing-curtains-5 | plant-flower-4 |
  toilet-paper-4 | sewing-curtains-5 + pinata-candy-4 | tree-apple-4 | garden-statue-4 | toilet-paper-5 |
  garden-tool-4 | pinata-candy-4 | pinata-candy-4 | sewing-curtains-5 | pinata-candy-4 | toilet-paper-4 |
  design-food-6 + design-tool-6 extra | design-tool-6 extra | sewing-curtains-5 | pinata-candy-4 |
  plant-flower-4 | garden-tool-5 | design-tool-5 | garden-statue-4 | toilet-paper-5 | cleaning-tool-4 |
  garden-tool-5
`);
