import { pressEach } from './pressEach';

pressEach(...['arjun', 'tan', 'jason', 'liam'].map((account) => ({ account })));
