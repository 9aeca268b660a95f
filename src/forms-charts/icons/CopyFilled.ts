import { createIcon } from './createIcon';

export const CopyFilled = createIcon('M8 2H22V16H8ZM2 6H5V19H18V22H2Z');
