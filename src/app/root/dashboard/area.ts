import './prefetch';

export { Dashboard } from './Dashboard';
