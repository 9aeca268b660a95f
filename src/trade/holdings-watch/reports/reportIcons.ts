import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

const look = { color: '#2F51C8', isFixed: true, isScaled: true, thickness: 1.5 };

export const ic_monthy_trade_statement = createLineIcon(
  20,
  20,
  'M3 3H17A2 2 0 0 1 19 5V17A2 2 0 0 1 17 19H3A2 2 0 0 1 1 17V5A2 2 0 0 1 3 3ZM1 8H19M6 1V5M14 1V5M5 11.5H6M9.5 11.5H10.5M14 11.5H15M5 15.5H6M9.5 15.5H10.5M14 15.5H15',
  look,
);

export const ic_tax_statements = createLineIcon(
  18,
  18,
  'M4 2.5H2A1 1 0 0 0 1 3.5V14A1 1 0 0 0 2 15H7M10 2.5H12A1 1 0 0 1 13 3.5V7M4 1H10V4H4ZM8 7H16A1 1 0 0 1 17 8V16A1 1 0 0 1 16 17H8A1 1 0 0 1 7 16V8A1 1 0 0 1 8 7ZM10 10.5H14M10 13.5H14',
  look,
);

export const ic_trade_confirmation = createLineIcon(
  16,
  19,
  'M5 2.5H2.5A1.5 1.5 0 0 0 1 4V16.5A1.5 1.5 0 0 0 2.5 18H13.5A1.5 1.5 0 0 0 15 16.5V4A1.5 1.5 0 0 0 13.5 2.5H11M5 1H11V4.5H5ZM5 11.5L7.2 13.7L11.2 9.2',
  look,
);

export const ic_statement_download = createLineIcon(
  14,
  16,
  'M7 1V11M3.5 7.5L7 11L10.5 7.5M1 11.5V14A1 1 0 0 0 2 15H12A1 1 0 0 0 13 14V11.5',
  look,
);
