import { orders } from './orders';

export const HotelRoomTasksConfig = orders(`
  garden-tool-5 | tree-apple-4 + plant-flower-4 | pinata-candy-4 | tree-apple-4 |
  sewing-curtains-6 + cabinet-transport-5 extra | pinata-candy-4 |
  garden-tool-4 + tree-apple-4 + repair-tool-3 | cabinet-transport-4 | pinata-candy-4 |
  design-tool-4 + plant-flower-4 + garden-tool-3 | garden-statue-4 | design-food-4 |
  design-tool-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | repair-tool-4 | garden-tool-4 |
  tree-apple-4 + plant-flower-4 | tree-apple-4 | pinata-candy-4 |
  garden-tool-5 + design-tool-5 + garden-statue-4 extra | tree-apple-4 | design-food-5 | design-tool-5 |
  repair-lighting-4 | repair-tool-4 + plant-flower-4 + garden-tool-3 | garden-tool-5 | design-tool-4 |
  garden-statue-5 | repair-tool-4 | plant-flower-4 | garden-tool-5 |
  design-tool-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | tree-apple-4 |
  design-tool-6 + design-food-5 extra | garden-tool-4 | repair-tool-5 + tree-apple-4 | design-tool-4 |
  repair-lighting-4 | pinata-candy-4 + cabinet-transport-5 + sewing-curtains-3 extra | sewing-curtains-4 |
  repair-tool-4 | pinata-candy-5 + cabinet-transport-4 | plant-flower-4 | garden-tool-5 | garden-tool-4 |
  plant-flower-4 + sewing-curtains-4 + garden-statue-3 | tree-apple-4 | garden-tool-4 |
  design-tool-5 + plant-flower-5 + garden-statue-4 extra | tree-apple-4 | garden-tool-5 |
  sewing-curtains-4 | pinata-candy-4 | cabinet-transport-5 | tree-apple-4 | garden-tool-5 |
  sewing-curtains-5 + pinata-candy-4 | cabinet-transport-4 | plant-flower-4 | garden-tool-4 |
  tree-apple-4 + garden-statue-4 | plant-flower-4 | tree-apple-4 | garden-tool-6 + pinata-candy-5 extra |
  sewing-curtains-4 | cabinet-transport-4 + tree-apple-4 + garden-statue-3 | sewing-curtains-4 |
  pinata-candy-4 | cabinet-transport-5 | design-tool-4 | design-food-4 |
  sewing-curtains-5 + garden-statue-4 | tree-apple-4 | design-tool-4 | tree-apple-4 |
  toilet-paper-5 + garden-statue-4 | garden-tool-4 | cleaning-tool-4 | design-tool-6 + design-food-5 extra |
  toilet-paper-4 | plant-flower-5 | garden-tool-4 | design-tool-4 |
  garden-statue-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 | garden-tool-4 |
  plant-flower-5 + tree-apple-4 | pinata-candy-4 | sewing-curtains-4 | garden-tool-5 | tree-apple-4 |
  cabinet-transport-4 | plant-flower-4 | sewing-curtains-6 + pinata-candy-5 extra | garden-tool-4 |
  cabinet-transport-5 + tree-apple-4 | garden-statue-4 | pinata-candy-4 |
  sewing-curtains-5 + cabinet-transport-5 extra | toilet-paper-4 | cleaning-tool-4 |
  pinata-candy-4 + cleaning-detergent-4 + garden-tool-3 | toilet-paper-4 | cleaning-tool-4
`);
