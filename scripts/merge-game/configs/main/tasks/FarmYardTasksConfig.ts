import { orders } from './orders';

export const FarmYardTasksConfig = orders(`
   level          level       level level
  others pumpkins fruit dice sweets cards winter order
       1        1     1    1      1     -      - sewing-curtains-6
       1        1     1    1      1     -      - pinata-candy-5
       2        2     3    3      2     2      2 tree-apple-5
       1        1     1    1      1     -      1 crane-plumbing-4
       1        1     1    1      1     -      - cabinet-transport-5
       1        1     1    1      1     -      - garden-tool-6 + sewing-curtains-4
       1        1     2    2      1     1      1 toilet-paper-5
       1        1     1    1      1     -      - cleaning-detergent-5
       2        2     3    3      1     2      1 garden-tool-7 + shop-storage-5
       1        1     1    1      1     -      1 garden-statue-5
       3        4     4    5      2     3      3 plant-flower-5 + shop-furniture-6 + repair-tool-6
       1        1     1    1      1     -      - garden-statue-6
       1        1     1    1      1     -      1 shop-furniture-5
       1        1     1    1      1     -      - cleaning-tool-6
       1        1     1    -      1     -      - design-tool-6 + design-food-5
  crane-plumbing-4 | plant-flower-5 + toilet-paper-4 extra | tree-apple-4 extra | plant-flower-4 |
  crane-plumbing-6 + repair-lighting-5 extra | toilet-paper-4 extra | repair-tool-5 + plant-flower-4 |
  tree-apple-4 extra | crane-plumbing-4 | cleaning-tool-5 + shop-storage-4 | shop-furniture-4 |
  tree-apple-4 | repair-lighting-5 + repair-tool-5 extra | repair-tool-5 | toilet-paper-4 |
  crane-plumbing-4 | tree-apple-4 | plant-flower-4 | crane-plumbing-4 | shop-furniture-7 extra |
  shop-storage-4 | tree-apple-4 + plant-flower-4 + repair-tool-3 | crane-plumbing-4 | shop-storage-4 |
  toilet-paper-5 + cleaning-tool-4 | repair-tool-4 | crane-plumbing-4 |
  cleaning-detergent-4 + toilet-paper-4 + cleaning-tool-3 | shop-furniture-4 | shop-storage-4 |
  cabinet-transport-5 | crane-plumbing-5 | pinata-candy-4 | sewing-curtains-4 |
  repair-lighting-6 + repair-tool-6 extra | repair-tool-6 extra | crane-plumbing-5 | pinata-candy-4 |
  cabinet-transport-4 | sewing-curtains-5 + repair-tool-5 extra | crane-plumbing-4 | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-4 | toilet-paper-4 | cleaning-tool-4 | pinata-candy-4 |
  crane-plumbing-4 + toilet-paper-4 + cabinet-transport-3 | pinata-candy-4 | sewing-curtains-4 |
  crane-plumbing-6 + toilet-paper-5 extra | cleaning-tool-5 | cabinet-transport-5 + cleaning-detergent-4 |
  pinata-candy-4 | toilet-paper-4 | repair-tool-5 + cleaning-tool-4 | shop-storage-4 | shop-furniture-4 |
  cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | cleaning-tool-4 | toilet-paper-5 |
  shop-furniture-4 | pinata-candy-4 | repair-tool-7 extra | repair-lighting-5 |
  cleaning-tool-5 + toilet-paper-4 | sewing-curtains-4 | pinata-candy-4 | cabinet-transport-5 |
  repair-lighting-4 | sewing-curtains-4 | shop-furniture-4 + pinata-candy-4 + sewing-curtains-3 |
  crane-plumbing-4 | shop-storage-4 | design-tool-4 |
  crane-plumbing-4 + shop-furniture-4 + sewing-curtains-3 | pinata-candy-4 | cabinet-transport-4 |
  design-tool-5 + sewing-curtains-5 + pinata-candy-4 extra | shop-furniture-4 |
  cabinet-transport-5 + crane-plumbing-4 | repair-lighting-4 | repair-tool-4 | shop-storage-5 |
  shop-furniture-5 | crane-plumbing-4 | repair-lighting-5 + repair-tool-6 extra | pinata-candy-4 |
  shop-furniture-5 | repair-tool-4 | crane-plumbing-4 + sewing-curtains-4 + shop-furniture-3 |
  crane-plumbing-4 | repair-tool-4 | repair-lighting-6 + repair-tool-6 extra | repair-tool-6 extra |
  sewing-curtains-4 + pinata-candy-4 + cabinet-transport-3 | pinata-candy-4 | shop-furniture-4 |
  sewing-curtains-5 + cabinet-transport-4 | design-food-4 | design-tool-4 |
  repair-lighting-5 + pinata-candy-4 | crane-plumbing-4 | cabinet-transport-4 | repair-tool-6 extra |
  repair-tool-5 + design-tool-4 | repair-tool-5 | sewing-curtains-4 |
  pinata-candy-5 + cabinet-transport-5 extra | sewing-curtains-4 | design-food-5 + design-tool-6 extra |
  pinata-candy-4 | cabinet-transport-4 | crane-plumbing-5 | sewing-curtains-4 | design-tool-4 |
  shop-furniture-5 + shop-storage-4 | crane-plumbing-4 | shop-furniture-4 | crane-plumbing-4 |
  repair-tool-5 | design-tool-4 | sewing-curtains-4 | shop-furniture-6 + crane-plumbing-5 extra |
  shop-storage-4 | cabinet-transport-5 | design-tool-4 | pinata-candy-4 |
  sewing-curtains-4 + shop-storage-4 + shop-furniture-3 | pinata-candy-4 | cabinet-transport-4 |
  sewing-curtains-4 + crane-plumbing-4 + shop-furniture-3 | repair-lighting-4 | repair-tool-4 |
  sewing-curtains-4 | repair-tool-5 | pinata-candy-4 | design-food-4 |
  crane-plumbing-6 + shop-furniture-5 extra | design-tool-4 | shop-storage-5 | shop-furniture-5 |
  crane-plumbing-4 | repair-lighting-4 + repair-tool-4 + design-tool-3 | shop-furniture-4 | pinata-candy-4 |
  sewing-curtains-5 | cabinet-transport-4 | cabinet-transport-4 | garden-tool-5 | pinata-candy-5 |
  cabinet-transport-5 | sewing-curtains-4 | design-tool-6 + garden-tool-5 extra | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-4 | design-food-4 | repair-tool-4 | design-tool-5 | plant-flower-4 |
  garden-tool-5 | tree-apple-4 | garden-statue-4 | tree-apple-4 | garden-tool-5 | sewing-curtains-5 |
  plant-flower-4 | pinata-candy-4 | tree-apple-4 + garden-tool-5 | design-food-4 | plant-flower-5 |
  garden-statue-4 | garden-tool-5 | sewing-curtains-5 | pinata-candy-4 | cabinet-transport-4 |
  garden-statue-5 + garden-tool-5 extra | plant-flower-4 | tree-apple-4 | tree-apple-4 |
  pinata-candy-5 + garden-tool-4 | sewing-curtains-4 | cabinet-transport-4 |
  tree-apple-4 + plant-flower-5 + garden-tool-5 extra | garden-statue-4 |
  garden-tool-5 + pinata-candy-4 + cabinet-transport-3 extra | sewing-curtains-4 | plant-flower-4 |
  tree-apple-4 | pinata-candy-4 | cabinet-transport-4 | sewing-curtains-5 | garden-statue-4 |
  garden-tool-4 | tree-apple-4 | pinata-candy-5 + cabinet-transport-5 extra | sewing-curtains-4 |
  garden-tool-4 | tree-apple-4 + plant-flower-5 + garden-tool-5 extra | sewing-curtains-4 |
  cabinet-transport-4 + pinata-candy-4 + plant-flower-3 | garden-tool-5 | tree-apple-4 |
  garden-statue-5 + sewing-curtains-4 | pinata-candy-4 | plant-flower-4 |
  tree-apple-4 + design-tool-4 + garden-tool-3 | cabinet-transport-4 | repair-tool-4
`);
