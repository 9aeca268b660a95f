import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as bank from '@/forms-charts/icons/phosphor/bank';
import * as bell from '@/forms-charts/icons/phosphor/bell-simple';
import * as countdown from '@/forms-charts/icons/phosphor/clock-countdown';
import * as dollar from '@/forms-charts/icons/phosphor/currency-circle-dollar';
import * as file from '@/forms-charts/icons/phosphor/file-text';
import * as gear from '@/forms-charts/icons/phosphor/gear-six';
import * as user from '@/forms-charts/icons/phosphor/user';

const large = { ...phosphor, color: 'B02' } as const;

export const ic_countdown = createIcon(countdown.fill, large);
export const ic_dollar = createIcon(dollar.fill, large);
export const ic_textfile = createIcon(file.fill, large);
export const ic_bank = createIcon(bank.fill, large);
export const ic_bell = createIcon(bell.fill, large);
export const ic_user = createIcon(user.fill, large);
export const Settings = createIcon(gear.fill, large);

/** A person, struck through. */
export const ic_close_account = createIcon(user.fill + 'M50,30L226,206L206,226L30,50Z', {
  ...phosphor,
  size: 15,
  color: 'R02',
});
