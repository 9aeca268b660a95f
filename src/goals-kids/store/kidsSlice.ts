/*
 * Keeps the list of children, the one selected and the outcome of the last load. The thunks
 * replace the whole list through setKidsData, also after a single child was changed or removed;
 * the selection is kept apart and isn't checked against the list.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface KidRecord {
  id: string;
  name: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string | null;
  displayImageUrl?: string;
}

interface KidsState {
  kids: KidRecord[];
  /** The child of the next tagging step; the empty record when there is none. */
  selectedKid: Partial<KidRecord>;
  /**
   * The error is null after a success; a failure without a message leaves it undefined.
   */
  meta: { isKidsDataLoading: boolean; kidsDataLoadingError: string | null | undefined };
}

const ID = 'kidsReducer';

const initialState: KidsState = {
  kids: [],
  selectedKid: {},
  meta: { isKidsDataLoading: true, kidsDataLoadingError: null },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setKidsData: (state, { payload }: PayloadAction<KidRecord[]>) => {
      state.kids = payload;
      state.meta = { isKidsDataLoading: false, kidsDataLoadingError: null };
    },
    setKidsDataFailure: (
      state,
      { payload }: PayloadAction<{ error?: { message?: string } } | undefined>,
    ) => {
      state.meta = {
        isKidsDataLoading: false,
        kidsDataLoadingError: payload?.error?.message,
      };
    },
    // Replaces the record without merging, so `{}` clears the selection.
    setSelectedKid: (state, { payload }: PayloadAction<Partial<KidRecord>>) => {
      state.selectedKid = payload;
    },
  },
});

export const { setKidsData, setKidsDataFailure, setSelectedKid } = slice.actions;
export const kidsReducer = slice.reducer;
