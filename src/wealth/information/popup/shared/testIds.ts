import { addPackage } from '@/ui/testIds';

/** Both designs of the card frame have the same. */
export const containerTestIds = addPackage({
  CONTAINER: 'popupDataContainer',
  TITLE_ROW: 'popupTitleRow',
  EXPAND_BUTTON: 'expandButton',
  EXPAND_ICON: 'expandIcon',
});

export const tableTestIds = addPackage({
  DATA_CONTAINER: 'dataContainer',
  DATA_ROW: 'dataRow',
  LABEL: 'label',
  VALUE: 'value',
});
