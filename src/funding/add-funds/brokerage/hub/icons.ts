import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as arrows from '@/forms-charts/icons/phosphor/arrows-left-right';
import * as history from '@/forms-charts/icons/phosphor/clock-counter-clockwise';
import * as report from '@/forms-charts/icons/phosphor/file-text';
import * as add from '@/forms-charts/icons/phosphor/plus-circle';
import * as withdraw from '@/forms-charts/icons/phosphor/upload-simple';

export const ic_add_button = createIcon(add.regular, phosphor);
export const ic_withdraw_funds = createIcon(withdraw.regular, phosphor);
export const ic_file_report = createIcon(report.regular, phosphor);
export const ic_double_arrow = createIcon(arrows.regular, phosphor);
export const ic_double_arrow_time = createIcon(history.regular, phosphor);
