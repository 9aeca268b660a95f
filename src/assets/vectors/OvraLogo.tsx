import { createIcon } from '@/forms-charts/icons/createIcon';

/** The brand mark: the O of the name, crossed by a line that rises. */
export const OvraLogo = createIcon(
  'M12 1.5A10.5 10.5 0 1 1 12 22.5A10.5 10.5 0 1 1 12 1.5Z' +
    'M6.107 13.6C10.2 13.6 11.1 11.9 12.3 10.4S14.6 7.4 17.045 7.4A6 8.5 0 0 0 6.107 13.6Z' +
    'M6.633 15.8C11 15.8 12.3 14 13.5 12.5S15.6 9.6 17.756 9.6A6 8.5 0 0 1 6.633 15.8Z',
);
