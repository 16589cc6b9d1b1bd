import { orders } from './orders';

export const FarmYardTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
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

  shop-furniture-8 | plant-flower-2 + crane-plumbing-4 + shop-storage-5 | repair-lighting-4 |
  garden-tool-10 | plant-flower-5 | shop-storage-7 | cleaning-tool-6 | cleaning-detergent-5 |
  cabinet-transport-5 | shop-furniture-9 | shop-storage-8 | cleaning-detergent-5 | garden-tool-10 |
  repair-tool-5 | pinata-candy-3 + sewing-curtains-5

  repair-tool-5 | sewing-curtains-6 | garden-statue-7 + shop-furniture-6 |
  shop-furniture-4 + crane-plumbing-5 | toilet-paper-4 + tree-apple-3 | toilet-paper-6 |
  cabinet-transport-5 + shop-storage-4 | cabinet-transport-6 | garden-tool-6 + design-tool-9 |
  shop-furniture-9 | repair-tool-4 + design-food-5 | sewing-curtains-7 |
  cleaning-tool-9 + shop-furniture-6 | garden-statue-5 | pinata-candy-4

  shop-furniture-6 | design-tool-10 | tree-apple-5 | cleaning-tool-6 | repair-lighting-5 | garden-tool-9 |
  pinata-candy-4 | shop-furniture-8 | repair-lighting-6 | repair-lighting-7 + design-food-5 |
  repair-lighting-5 | plant-flower-3 + toilet-paper-3 + cabinet-transport-7 | garden-tool-7 |
  tree-apple-3 + shop-storage-7 | sewing-curtains-5 + garden-tool-7

  shop-storage-8 | garden-statue-6 + repair-lighting-6 | repair-lighting-8 | tree-apple-3 |
  crane-plumbing-6 | sewing-curtains-8 | cabinet-transport-5 | garden-tool-6 | toilet-paper-6 |
  cleaning-tool-9 | repair-lighting-7 | cleaning-detergent-5 | repair-tool-7 + plant-flower-4 |
  cabinet-transport-5 | shop-furniture-6

  cleaning-tool-8 | crane-plumbing-6 | garden-tool-5 + shop-furniture-6 | garden-tool-10 |
  crane-plumbing-5 | repair-tool-8 | cabinet-transport-9 | design-tool-9 + cabinet-transport-7 |
  cleaning-tool-10 | crane-plumbing-2 + repair-lighting-5 | sewing-curtains-6 + crane-plumbing-3 |
  crane-plumbing-5 | garden-statue-7 | cleaning-tool-7 + cleaning-detergent-4 | garden-statue-7

  repair-tool-7 | sewing-curtains-7 | cleaning-tool-7 | repair-tool-8 + repair-lighting-4 |
  cleaning-detergent-4 + cabinet-transport-8 | design-tool-9 |
  toilet-paper-5 + design-tool-7 + garden-statue-6 | cabinet-transport-6 | plant-flower-4 |
  garden-tool-10 | sewing-curtains-8 | shop-storage-8 | cleaning-tool-7 + repair-tool-7 |
  plant-flower-5 + sewing-curtains-6 | sewing-curtains-6 + plant-flower-4

  garden-tool-9 + shop-storage-7 | design-tool-8 + toilet-paper-3 | crane-plumbing-4 | toilet-paper-5 |
  repair-lighting-4 | repair-tool-5 + shop-storage-4 + design-tool-6 | garden-statue-7 |
  shop-furniture-6 | garden-tool-6 | shop-furniture-5 | toilet-paper-5 | repair-tool-6 | toilet-paper-3 |
  design-food-6 | plant-flower-3

  cabinet-transport-4 + repair-tool-5 | design-food-6 | plant-flower-5 | shop-storage-8 |
  pinata-candy-2 + shop-storage-2 + repair-lighting-3 | crane-plumbing-4 + repair-lighting-4 |
  pinata-candy-5 | shop-storage-4 | shop-furniture-8 | cleaning-tool-10 | sewing-curtains-7 |
  repair-tool-9 | shop-furniture-5 | repair-tool-4 + garden-tool-8 | garden-tool-9

  cleaning-tool-9 | toilet-paper-6 | plant-flower-3 | plant-flower-4 | crane-plumbing-4 |
  shop-storage-4 + crane-plumbing-5 | cleaning-detergent-5 | toilet-paper-6 |
  cleaning-detergent-4 + cleaning-tool-8 + sewing-curtains-5 | crane-plumbing-4 | cleaning-tool-6 |
  crane-plumbing-4 | repair-tool-8 | cleaning-detergent-5 + pinata-candy-5 | cleaning-tool-9

  shop-furniture-9 | tree-apple-2 | cabinet-transport-6 | shop-storage-5 + crane-plumbing-5 |
  shop-storage-7 | garden-tool-7 + repair-lighting-7 | plant-flower-4 | repair-tool-7 | pinata-candy-4 |
  crane-plumbing-4 + garden-statue-4 + design-food-6 | repair-tool-9 | cleaning-tool-8 | garden-tool-10 |
  garden-tool-10 | garden-tool-8
`);
