/*
 * Builds the icon from the bold backspace outline, passing the shared `phosphor` options with it.
 */
import { createIcon, phosphor } from './createIcon';
import { bold } from './phosphor/backspace';

export const Backspace = createIcon(bold, phosphor);
