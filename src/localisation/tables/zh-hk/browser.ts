export { inBrowser } from '@/localisation/tables/en-sg/browser';
