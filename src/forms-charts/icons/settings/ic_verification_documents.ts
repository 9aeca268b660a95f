import { createLineIcon } from '@/forms-charts/icons/createLineIcon';

export const ic_verification_documents = createLineIcon(
  24,
  24,
  'M11 23H4A2 2 0 0 1 2 21V3A2 2 0 0 1 4 1H13L19 7V10.5M13 1V5A2 2 0 0 0 15 7H19M6 11H13M6 15H10.5M13.5 18.5A4.5 4.5 0 1 0 22.5 18.5A4.5 4.5 0 1 0 13.5 18.5ZM18 21V16.2M16 18L18 16L20 18',
  { color: '#ABC0F0' },
);
