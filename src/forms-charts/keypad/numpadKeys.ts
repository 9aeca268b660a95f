import { addPackage } from '@/ui/testIds';

/** The delete key. Every other key writes itself. */
export const deleteStroke = 'delete';

export const numpadValues = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '.', '0', deleteStroke];
export const numColumns = 3;

export const numpadRows = Array.from({ length: numpadValues.length / numColumns }, (_, row) =>
  numpadValues.slice(row * numColumns, (row + 1) * numColumns),
);

/** The key's value follows. */
export const testIDs = addPackage({
  NUMPAD: 'numpad',
  CELL: 'numpad_cell_',
  CELL_TEXT: 'numpad_cell_text_',
});

/** Of the earlier keypad. */
export const cellMargin = 4;
export const numpadCellAspectRatio = 2;
