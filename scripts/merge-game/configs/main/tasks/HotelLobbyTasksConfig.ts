import { orders } from './orders';

export const HotelLobbyTasksConfig = orders(`
  shop-furniture-4 | sewing-curtains-4 + design-tool-4 + crane-plumbing-3 | pinata-candy-4 |
  cabinet-transport-4 | sewing-curtains-5 + shop-furniture-5 + crane-plumbing-4 extra | pinata-candy-4 |
  design-tool-4 + sewing-curtains-4 + shop-storage-3 | crane-plumbing-4 | repair-lighting-4 |
  repair-tool-5 + cabinet-transport-4 | shop-storage-4 | shop-furniture-5 | repair-lighting-5 |
  repair-tool-5 | repair-tool-5 | crane-plumbing-4 | repair-tool-5 | pinata-candy-4 | shop-furniture-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | crane-plumbing-4 | pinata-candy-5 + sewing-curtains-4 |
  shop-storage-4 | shop-furniture-4 | crane-plumbing-5 + design-tool-4 | sewing-curtains-4 | design-food-4 |
  repair-lighting-5 + repair-tool-5 extra | design-tool-4 | repair-tool-5 | shop-furniture-4 |
  crane-plumbing-5 | shop-furniture-5 | repair-tool-4 | design-tool-6 + design-food-5 extra |
  crane-plumbing-4 | shop-storage-5 + shop-furniture-5 extra | design-tool-4 | pinata-candy-4 |
  sewing-curtains-5 + crane-plumbing-4 | pinata-candy-4 | cabinet-transport-4 |
  repair-lighting-5 + repair-tool-5 extra | sewing-curtains-4 | repair-tool-5 | shop-furniture-4 |
  repair-tool-5 + crane-plumbing-4 | pinata-candy-4 | design-tool-4 |
  shop-furniture-6 + shop-storage-5 extra | crane-plumbing-4 | pinata-candy-5 + cabinet-transport-4 |
  sewing-curtains-4 | shop-furniture-4 | crane-plumbing-5 | sewing-curtains-4 | cabinet-transport-4 |
  repair-lighting-5 + repair-tool-5 extra | crane-plumbing-4 | pinata-candy-4 | repair-tool-4 |
  crane-plumbing-5 | shop-furniture-5 | sewing-curtains-4 | shop-storage-6 + shop-furniture-6 extra |
  crane-plumbing-4 | repair-tool-5 | shop-furniture-6 extra | sewing-curtains-4 |
  pinata-candy-4 + cabinet-transport-5 + crane-plumbing-3 extra | pinata-candy-4 | sewing-curtains-4 |
  design-tool-5 + cabinet-transport-4 | design-food-4 | crane-plumbing-4 | garden-tool-5 |
  tree-apple-4 + sewing-curtains-4 + pinata-candy-3 | tree-apple-4 | garden-tool-4 |
  design-tool-5 + plant-flower-5 + garden-tool-6 extra | garden-statue-4 | tree-apple-4 + pinata-candy-4 |
  sewing-curtains-4 | cabinet-transport-4 | garden-statue-5 + garden-tool-5 extra | plant-flower-4 |
  pinata-candy-4 | cabinet-transport-5 | sewing-curtains-4 | design-food-4 | tree-apple-4 |
  sewing-curtains-5 + cabinet-transport-4 | pinata-candy-4 | garden-tool-4 |
  tree-apple-4 + sewing-curtains-5 + cabinet-transport-4 extra | pinata-candy-4 |
  garden-tool-4 + design-tool-4 + tree-apple-3 | plant-flower-4 | garden-statue-4 |
  garden-tool-5 + pinata-candy-4 | plant-flower-4 | tree-apple-4 |
  repair-tool-4 + garden-statue-4 + garden-tool-3 | repair-lighting-4 | repair-tool-4
`);
