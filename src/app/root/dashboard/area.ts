import './prefetch';

export { UnbuiltScreen } from '@/app/root/UnbuiltScreen';

export { Dashboard } from './Dashboard';
