// The tabs of all detail pages scroll alike. Here the tab bodies have the date themselves.
export { CompositionTabContainer as PastReturnsTabContainer } from '@/wealth/information/composition/CompositionTabContainer';
