/*
 * Builds the icon components that cards look up by the role they play, such as `protection` or
 * `term`, instead of by drawing. A drawing can therefore be swapped here without touching a card.
 */
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as bank } from '@/forms-charts/icons/phosphor/bank';
import { regular as calendarCheck } from '@/forms-charts/icons/phosphor/calendar-check';
import { regular as checkCircle } from '@/forms-charts/icons/phosphor/check-circle';
import { regular as handCoins } from '@/forms-charts/icons/phosphor/hand-coins';
import { regular as lock } from '@/forms-charts/icons/phosphor/lock-simple';
import { regular as shieldCheck } from '@/forms-charts/icons/phosphor/shield-check';
import { regular as trendUp } from '@/forms-charts/icons/phosphor/trend-up';
import { regular as wallet } from '@/forms-charts/icons/phosphor/wallet';

/**
 * Created once, when the module loads. Building them during a render would give React a new
 * component type each time and remount the icon.
 */
export const PATH_ICONS = {
  bullet: createIcon(checkCircle, phosphor),
  deposit: createIcon(wallet, phosphor),
  lockIn: createIcon(lock, phosphor),
  bank: createIcon(bank, phosphor),
  payout: createIcon(handCoins, phosphor),
  protection: createIcon(shieldCheck, phosphor),
  growth: createIcon(trendUp, phosphor),
  term: createIcon(calendarCheck, phosphor),
};
