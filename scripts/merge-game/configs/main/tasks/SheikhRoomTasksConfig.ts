import { orders } from './orders';

export const SheikhRoomTasksConfig = orders(`
  garden-tool-3 | plant-flower-4 + cabinet-transport-3 | garden-tool-3 | tree-apple-4 |
  plant-flower-5 + sewing-curtains-4 | pinata-candy-4 | garden-tool-4 + tree-apple-3 | plant-flower-4 |
  cabinet-transport-3 | sewing-curtains-4 + garden-tool-3 | tree-apple-3 | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-3 | plant-flower-3 | tree-apple-3 | plant-flower-4 |
  sewing-curtains-4 + cabinet-transport-3 | pinata-candy-3 | garden-tool-3 | plant-flower-5 + tree-apple-4 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-3 | plant-flower-4 | tree-apple-4 + garden-tool-3 |
  sewing-curtains-3 | tree-apple-4 | plant-flower-4 + cabinet-transport-3 | repair-lighting-3 |
  repair-tool-4 | plant-flower-3 | tree-apple-4 | tree-apple-4 | sewing-curtains-3 | design-food-6 extra |
  design-tool-6 extra | design-tool-6 extra | tree-apple-4 | plant-flower-4 | garden-tool-5 |
  design-tool-3 | repair-tool-4 | tree-apple-4 | plant-flower-3 | garden-statue-4
`);
