import { orders } from './orders';

export const BookClubTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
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
  design-food-5 | crane-plumbing-6 extra | toilet-paper-5 extra | garden-statue-5 | plant-flower-5 extra |
  cleaning-detergent-5 extra | tree-apple-4 + toilet-paper-5 | plant-flower-4 extra |
  crane-plumbing-5 + tree-apple-4 extra | toilet-paper-4 |
  plant-flower-5 + crane-plumbing-5 + design-food-4 | tree-apple-4 |
  toilet-paper-4 + garden-statue-4 + design-food-3 | shop-storage-4 | tree-apple-4 + crane-plumbing-4 |
  tree-apple-4 | toilet-paper-6 + tree-apple-4 | cleaning-detergent-4 + design-food-4 + toilet-paper-3 |
  tree-apple-4 | crane-plumbing-4 + plant-flower-4 + cleaning-detergent-3 | tree-apple-4 |
  toilet-paper-6 + shop-storage-5 | crane-plumbing-4 | cleaning-detergent-5 + toilet-paper-4 |
  plant-flower-4 | crane-plumbing-5 + garden-statue-5 + plant-flower-4 | design-food-4 |
  shop-storage-5 + crane-plumbing-4 | plant-flower-4 | garden-statue-5 + shop-storage-4 |
  garden-tool-6 | pinata-candy-5 + garden-tool-6 | tree-apple-4 | plant-flower-4 | pinata-candy-5 |
  garden-tool-5 | tree-apple-4 + sewing-curtains-5 + pinata-candy-4 | plant-flower-4 | tree-apple-4 |
  sewing-curtains-4 | cabinet-transport-7 | sewing-curtains-4 |
  pinata-candy-4 + tree-apple-4 + design-tool-3 | sewing-curtains-4 | plant-flower-5 + garden-tool-6

  garden-tool-5 | pinata-candy-5 + sewing-curtains-5 | tree-apple-4 + garden-statue-4 + pinata-candy-3 |
  sewing-curtains-4 | tree-apple-4 + plant-flower-4 | pinata-candy-4 | design-tool-7 | design-food-5 |
  tree-apple-4 + sewing-curtains-4 + plant-flower-3 | pinata-candy-4 | tree-apple-4 + garden-tool-5 |
  garden-statue-4 | design-food-4 + design-tool-4 + sewing-curtains-3 | garden-statue-4 | garden-tool-5

  tree-apple-4 | tree-apple-4 + pinata-candy-5 | tree-apple-4 | garden-tool-4 |
  sewing-curtains-4 + pinata-candy-4 + cabinet-transport-3 | tree-apple-4 |
  sewing-curtains-6 + pinata-candy-5 | cabinet-transport-5 | plant-flower-5 + garden-tool-4 |
  pinata-candy-4 | cabinet-transport-7 | sewing-curtains-4 | garden-tool-5 | plant-flower-4 | design-food-5

  cleaning-tool-6 | tree-apple-4 + design-tool-5 | tree-apple-4 + cleaning-tool-5 | toilet-paper-4 |
  design-tool-5 + tree-apple-4 | cleaning-tool-4 | garden-statue-6 + garden-tool-6 | garden-tool-6 |
  plant-flower-4 + tree-apple-4 + garden-tool-3 | design-tool-4 | plant-flower-5 + design-food-5 |
  design-tool-5 | cleaning-detergent-5 + cleaning-tool-6 | toilet-paper-4 | plant-flower-5 + garden-tool-5

  tree-apple-4 | tree-apple-4 + cleaning-tool-5 | design-tool-5 | toilet-paper-4 |
  tree-apple-4 + garden-tool-4 | garden-statue-4 | toilet-paper-6 + tree-apple-4 | garden-tool-4 |
  cleaning-tool-5 | plant-flower-4 | garden-tool-6 + garden-statue-5 + plant-flower-4 | garden-tool-5 |
  cleaning-detergent-4 + cleaning-tool-4 + plant-flower-3 | design-tool-4 | design-food-5

  design-tool-5 | tree-apple-4 + garden-tool-5 | tree-apple-4 + design-tool-4 | plant-flower-4 |
  tree-apple-4 | garden-statue-4 | garden-tool-7 | plant-flower-4 | tree-apple-4 | garden-statue-4 |
  design-tool-6 + plant-flower-5 | design-food-4 | cleaning-tool-5 | toilet-paper-4 |
  cleaning-detergent-5 + cleaning-tool-5

  shop-furniture-7 | tree-apple-4 + crane-plumbing-5 | toilet-paper-5 + shop-furniture-5 | tree-apple-4 |
  crane-plumbing-4 + cleaning-tool-4 + shop-furniture-3 | tree-apple-4 |
  toilet-paper-5 + crane-plumbing-5 + shop-furniture-5 | cleaning-tool-4 | tree-apple-4 | toilet-paper-4 |
  garden-tool-7 | plant-flower-4 | garden-statue-5 + cleaning-tool-4 | toilet-paper-4 | plant-flower-5

  plant-flower-4 | tree-apple-4 | garden-tool-5 + garden-statue-4 | plant-flower-4 | tree-apple-4 |
  toilet-paper-4 | cleaning-tool-6 + cleaning-detergent-5 | tree-apple-4 |
  toilet-paper-5 + cleaning-tool-4 | shop-furniture-4 | tree-apple-4 + crane-plumbing-5 | cleaning-tool-4 |
  toilet-paper-5 + shop-furniture-4 | crane-plumbing-4 | plant-flower-5 + garden-tool-6

  garden-statue-4 | tree-apple-4 | garden-tool-5 + toilet-paper-4 | cleaning-tool-4 | tree-apple-4 |
  plant-flower-4 | garden-statue-6 + garden-tool-6 | tree-apple-4 | plant-flower-5 | garden-tool-5 |
  toilet-paper-5 + cleaning-tool-5 + tree-apple-4 | cleaning-detergent-4 | toilet-paper-5 |
  cleaning-tool-5 | plant-flower-5 + garden-tool-6

  repair-tool-5 | cleaning-tool-7 | cleaning-detergent-4 + toilet-paper-4 + repair-tool-3 | toilet-paper-4 |
  cleaning-detergent-5 + toilet-paper-4 | repair-tool-4 |
  crane-plumbing-5 + shop-furniture-5 + toilet-paper-4 | shop-storage-4 | crane-plumbing-5 |
  shop-furniture-5 | cleaning-tool-6 + cleaning-detergent-5 | cleaning-tool-4 |
  shop-furniture-4 + crane-plumbing-4 + shop-storage-3 | cleaning-tool-4 | repair-lighting-5 + repair-tool-6
`);
