/*
 * Builds the icon from the filled check-circle outline, passing the shared `phosphor` options with
 * it.
 */
import { createIcon, phosphor } from './createIcon';
import { fill } from './phosphor/check-circle';

export const CheckCircleFilled = createIcon(fill, phosphor);
