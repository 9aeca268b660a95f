import { pressEach } from './pressEach';

pressEach(...['siti', 'wei', 'nora', 'victor', 'grace'].map((account) => ({ account })));
