import { orders } from './orders';

export const FarmCompetitionTasksConfig = orders(`
  level pumpkins fruit dice sweets cards winter order
      1        1     1    1      1     -      1 repair-lighting-5
      1        1     2    1      1     1      1 design-tool-4 + design-tool-9
      2        2     3    3      2     2      2 tree-apple-5
      2        2     4    4      2     3      2 plant-flower-5 + crane-plumbing-4 + cabinet-transport-4
      2        2     3    3      1     2      1 garden-tool-7 + tree-apple-4
      1        1     1    1      1     -      - cleaning-detergent-5
      1        1     1    -      1     -      - repair-tool-4
      1        1     1    1      1     -      1 garden-statue-5
      1        1     2    2      1     2      1 shop-furniture-7 + cleaning-tool-5
      1        1     1    1      1     -      - garden-tool-6 + garden-tool-4
      1        1     -    -      -     -      - design-tool-6 + cleaning-tool-4
      1        -     -    -      -     -      - design-tool-5
      1        -     -    -      -     -      - sewing-curtains-4
      2        2     4    4      2     2      2 shop-furniture-6 + crane-plumbing-5
      1        1     1    1      1     -      - sewing-curtains-6
      1        1     1    1      1     -      - design-food-6

  crane-plumbing-3 + shop-furniture-8 | sewing-curtains-6 |
  sewing-curtains-7 + shop-storage-2 + design-tool-6 | cleaning-detergent-5 |
  tree-apple-5 + garden-statue-6 | shop-storage-8 | garden-tool-7 | repair-lighting-7 + tree-apple-3 |
  design-food-6 | cabinet-transport-5 | crane-plumbing-5 | plant-flower-5 | cabinet-transport-6 |
  garden-tool-9 | cleaning-detergent-5

  garden-tool-10 | repair-tool-7 + design-food-5 | crane-plumbing-7 | cabinet-transport-9 |
  crane-plumbing-5 + sewing-curtains-5 | cleaning-tool-9 | garden-tool-9 + pinata-candy-4 |
  pinata-candy-4 | cleaning-tool-6 | toilet-paper-4 + design-tool-9 + garden-statue-5 | tree-apple-5 |
  crane-plumbing-5 | cleaning-detergent-4 + repair-tool-7 | garden-tool-8 |
  cleaning-tool-8 + garden-statue-7

  garden-tool-6 + sewing-curtains-5 | plant-flower-5 + repair-tool-5 | crane-plumbing-5 |
  cleaning-tool-8 | repair-tool-8 | cleaning-tool-7 + cabinet-transport-7 | design-tool-8 |
  shop-storage-5 | crane-plumbing-4 | repair-tool-4 + repair-lighting-6 + shop-furniture-4 |
  pinata-candy-4 | sewing-curtains-8 + repair-tool-7 | repair-lighting-8 |
  pinata-candy-5 + garden-statue-7 | toilet-paper-6 + garden-tool-6

  repair-tool-6 + pinata-candy-4 | repair-lighting-8 | design-tool-8 + plant-flower-3 |
  crane-plumbing-2 + toilet-paper-6 | pinata-candy-5 | plant-flower-2 + design-tool-9 | toilet-paper-5 |
  shop-furniture-8 | shop-storage-6 | repair-lighting-6 | cabinet-transport-7 | cabinet-transport-6 |
  design-food-6 | plant-flower-4 | shop-storage-7

  crane-plumbing-7 | garden-tool-7 | shop-furniture-6 | garden-tool-8 | design-tool-8 |
  cabinet-transport-9 | toilet-paper-5 | garden-tool-10 | toilet-paper-6 | tree-apple-5 |
  repair-lighting-3 + design-tool-9 | crane-plumbing-3 | cabinet-transport-8 + plant-flower-3 |
  shop-storage-4 | crane-plumbing-4

  sewing-curtains-7 + repair-tool-6 | cabinet-transport-8 | design-food-5 + repair-lighting-4 |
  crane-plumbing-3 | shop-furniture-9 | sewing-curtains-7 | tree-apple-5 + shop-storage-4 |
  repair-lighting-3 + repair-tool-8 | pinata-candy-4 | cabinet-transport-8 | toilet-paper-3 |
  cleaning-tool-10 | repair-lighting-6 | crane-plumbing-4 | sewing-curtains-7

  toilet-paper-6 | plant-flower-4 | garden-tool-7 | garden-statue-6 + cleaning-tool-9 |
  cleaning-detergent-5 | crane-plumbing-4 | shop-storage-7 | crane-plumbing-5 + cabinet-transport-6 |
  repair-lighting-4 | cleaning-tool-10 | garden-statue-6 | pinata-candy-4 | garden-tool-7 |
  crane-plumbing-5 | repair-lighting-5

  repair-lighting-7 | tree-apple-5 | crane-plumbing-7 | garden-tool-8 + design-tool-9 + pinata-candy-4 |
  plant-flower-2 + crane-plumbing-5 + toilet-paper-5 | cabinet-transport-9 | garden-statue-5 |
  shop-furniture-6 + repair-tool-8 | repair-lighting-8 | cabinet-transport-5 + crane-plumbing-6 |
  garden-tool-5 + cabinet-transport-6 + design-tool-8 | shop-storage-7 + sewing-curtains-5 |
  toilet-paper-6 | toilet-paper-6 + garden-tool-7 | cabinet-transport-5 + garden-statue-7

  cleaning-tool-6 + design-tool-9 | repair-tool-5 | cleaning-tool-10 | garden-statue-5 |
  pinata-candy-4 + tree-apple-4 + shop-furniture-7 | sewing-curtains-6 | crane-plumbing-6 |
  shop-furniture-6 + repair-tool-8 | shop-storage-7 | plant-flower-4 | plant-flower-3 | shop-furniture-8 |
  cabinet-transport-6 + garden-tool-9 | design-tool-10 | shop-furniture-7
`);
