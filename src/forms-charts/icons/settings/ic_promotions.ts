import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_promotions = createLineIcon(
  25,
  25,
  'M7.5 9L1.6 23.4L16 17.5M7.5 9A6.01 2 45 1 0 16 17.5A6.01 2 45 1 0 7.5 9ZM5 15L10 20M12.5 8.5C14.4 7 14.6 4.6 13.2 2.5M16.5 12.5C18 10.6 20.4 10.4 22.5 11.8M16 9L21 4M17.6 1.8A0.4 0.4 0 1 0 18.4 1.8A0.4 0.4 0 1 0 17.6 1.8ZM22.8 7.2A0.4 0.4 0 1 0 23.6 7.2A0.4 0.4 0 1 0 22.8 7.2ZM8.6 4A0.4 0.4 0 1 0 9.4 4A0.4 0.4 0 1 0 8.6 4ZM20.6 16A0.4 0.4 0 1 0 21.4 16A0.4 0.4 0 1 0 20.6 16Z',
  { color: '#ABC0F0', isFixed: true },
);
