import type { RootState } from '@/store/rootReducer';

export const selectKidsData = (state: RootState) => state.kidsReducer.kids;
/** @public */
export const selectKidsMeta = (state: RootState) => state.kidsReducer.meta;
export const selectSelectedKid = (state: RootState) => state.kidsReducer.selectedKid;

/** For whom a portfolio is offered first: the child that was selected last, else the first one. */
export const selectNextKid = (state: RootState) => {
  const { kids, selectedKid } = state.kidsReducer;
  return kids.find(({ id }) => id === selectedKid.id) ?? kids[0];
};
