import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as transfer from '@/forms-charts/icons/phosphor/arrows-left-right';
import * as recurring from '@/forms-charts/icons/phosphor/calendar-check';
import * as trade from '@/forms-charts/icons/phosphor/chart-line-up';
import * as cash from '@/forms-charts/icons/phosphor/coins';
import * as plus from '@/forms-charts/icons/phosphor/plus-circle';
import * as guide from '@/forms-charts/icons/phosphor/signpost';
import { ic_withdraw_funds } from '@/funding/add-funds/brokerage/hub/icons';

import type { FundsOptionKey } from './options';

const ic_add_funds = createIcon(plus.regular, phosphor);
const ic_internal_transfer = createIcon(transfer.regular, phosphor);
const ic_cash_transfer = createIcon(cash.regular, phosphor);
const ic_recurring_transfer = createIcon(recurring.regular, phosphor);
const ic_trade_transfer = createIcon(trade.regular, phosphor);
export const ic_first_transfer = createIcon(guide.regular, phosphor);

export const OPTION_ICONS: Record<FundsOptionKey, IconComponent> = {
  add: ic_add_funds,
  withdraw: ic_withdraw_funds,
  internal_transfer: ic_internal_transfer,
  withdraw_to_cash: ic_cash_transfer,
  recurring_transfer: ic_recurring_transfer,
  trade_transfer: ic_trade_transfer,
};
