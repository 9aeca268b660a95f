import type { RootState } from '@/store/rootReducer';

export const selectKidsData = (state: RootState) => state.kidsReducer.kids;
export const selectKidsMeta = (state: RootState) => state.kidsReducer.meta;
export const selectSelectedKid = (state: RootState) => state.kidsReducer.selectedKid;
