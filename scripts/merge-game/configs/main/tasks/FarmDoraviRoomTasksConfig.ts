import { orders } from './orders';

export const FarmDoraviRoomTasksConfig = orders(`
  shop-furniture-4 | sewing-curtains-5 | cabinet-transport-5 | pinata-candy-4 |
  crane-plumbing-6 + shop-furniture-5 extra | sewing-curtains-4 |
  shop-storage-4 + pinata-candy-4 + cabinet-transport-3 | crane-plumbing-4 | shop-furniture-5 |
  shop-storage-4 + design-tool-4 + design-food-3 | crane-plumbing-4 | shop-furniture-4 |
  repair-lighting-5 + repair-tool-5 extra | repair-tool-4 | design-food-4 | design-tool-4 | repair-tool-5 |
  shop-furniture-4 | crane-plumbing-4 | pinata-candy-5 + sewing-curtains-5 extra | cabinet-transport-5 |
  design-tool-5 + sewing-curtains-4 | pinata-candy-4 | shop-storage-4 |
  shop-furniture-5 + cabinet-transport-4 | repair-lighting-4 | repair-tool-4 | design-food-5 |
  design-tool-5 | crane-plumbing-4 | design-tool-4 | crane-plumbing-4 + repair-tool-4 + shop-furniture-3 |
  sewing-curtains-4 | design-tool-4 | cabinet-transport-7 extra | pinata-candy-4 | sewing-curtains-5 |
  pinata-candy-4 | shop-furniture-4 | repair-tool-5 + shop-storage-4 | sewing-curtains-4 | pinata-candy-4 |
  repair-lighting-5 | repair-tool-5 | shop-furniture-4 | sewing-curtains-4 |
  pinata-candy-5 + repair-tool-4 | sewing-curtains-4 | design-tool-4 | shop-furniture-7 extra |
  crane-plumbing-4 | shop-storage-4 + repair-tool-4 + pinata-candy-3 | crane-plumbing-4 |
  sewing-curtains-4 | shop-storage-4 + crane-plumbing-4 + pinata-candy-3 | design-food-4 | design-tool-4 |
  cabinet-transport-5 | sewing-curtains-4 | crane-plumbing-4 | pinata-candy-4 |
  sewing-curtains-4 + crane-plumbing-4 + design-tool-3 | crane-plumbing-4 | pinata-candy-4 |
  shop-furniture-7 extra | shop-storage-5 | sewing-curtains-5 + crane-plumbing-4 | cabinet-transport-4 |
  pinata-candy-4 | shop-storage-5 | sewing-curtains-4 | shop-furniture-4 | crane-plumbing-5 |
  pinata-candy-4 | design-tool-4 | tree-apple-4 | pinata-candy-5 | cabinet-transport-5 | sewing-curtains-4 |
  garden-tool-6 + tree-apple-4 extra | pinata-candy-4 |
  sewing-curtains-4 + cabinet-transport-4 + garden-statue-3 | sewing-curtains-4 | pinata-candy-4 |
  design-tool-5 | design-food-4 | garden-statue-4 | garden-tool-5 | plant-flower-4 | design-tool-4 |
  plant-flower-4 | sewing-curtains-5 + tree-apple-4 | pinata-candy-4 | cabinet-transport-5 |
  repair-lighting-6 + repair-tool-6 extra | repair-tool-6 extra | sewing-curtains-5 + pinata-candy-4 |
  cabinet-transport-4 | plant-flower-4 | tree-apple-4 | repair-tool-5 | garden-tool-4 | repair-lighting-5 |
  repair-tool-6 extra | tree-apple-4 | repair-tool-4 | tree-apple-4 | pinata-candy-4 | sewing-curtains-4 |
  design-food-6 + design-tool-6 extra | design-tool-6 extra | repair-tool-5 | tree-apple-4 | garden-tool-5 |
  plant-flower-5 + garden-statue-4 | design-tool-5 | tree-apple-4 | garden-tool-5 | plant-flower-4 |
  garden-statue-4 | tree-apple-4 | garden-tool-5 | design-tool-4 | pinata-candy-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | pinata-candy-4 | tree-apple-4 + garden-statue-4 |
  garden-tool-4 | sewing-curtains-4 | design-tool-5 + pinata-candy-4 | design-food-4 | repair-tool-4 |
  plant-flower-5 + garden-tool-5 extra | garden-statue-4 | repair-lighting-4 | repair-tool-4 |
  garden-tool-5 | plant-flower-4 | tree-apple-4 | garden-statue-6 + garden-tool-6 extra |
  garden-tool-6 extra | plant-flower-4 + tree-apple-4 + design-tool-3 | pinata-candy-4 | sewing-curtains-4 |
  repair-tool-5 + cabinet-transport-4 | plant-flower-4 | pinata-candy-4 | sewing-curtains-5 | tree-apple-4 |
  garden-tool-4
`);
