// For screens; reducers, other selectors and what runs at start import the file that they mean.
export * from './compositionSelectors';
export * from './contentSelectors';
export * from './pastReturns';
export * from './requests';
export * from './returnSelectors';
export * from './selectors';
export * from './slice';
