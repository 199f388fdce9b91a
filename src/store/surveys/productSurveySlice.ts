import { createActionGroup, payload } from '../kit/createActionGroup';

/** A competitor's store address that was typed on this phone. */
export interface SurveyAddress {
  db_id: null;
  address: string;
}

export interface CompetitorOption {
  id: number | string;
  name: string;
}

export interface ProductSurveyState {
  initList: boolean;
  /** The oldest first. */
  addressNews: readonly SurveyAddress[];
  /** The last choices; the next price survey starts from them. */
  competitorSelected: CompetitorOption | null;
  addressSelected: string | null;
}

export const productSurveyGroup = createActionGroup('productSurvey', {
  addNewAddressSurvey: ['ADD_NEW_ADDRESS_SURVEY', payload<{ address: SurveyAddress }>],
  setCompetitionSelectedSurvey: [
    'SET_COMPETITION_SELECTED_SURVEY',
    payload<{ competition: CompetitorOption | null }>,
  ],
  setAddressSelectedSurvey: ['SET_ADDRESS_SELECTED_SURVEY', payload<{ address: string | null }>],
});

export const productSurveyReducer = productSurveyGroup.createSlice<ProductSurveyState>(
  { initList: false, addressNews: [], competitorSelected: null, addressSelected: null },
  {
    ADD_NEW_ADDRESS_SURVEY: (state, { address }) => ({
      ...state,
      addressNews: [...state.addressNews, address],
    }),
    SET_COMPETITION_SELECTED_SURVEY: (state, { competition }) => ({
      ...state,
      competitorSelected: competition,
    }),
    SET_ADDRESS_SELECTED_SURVEY: (state, { address }) => ({ ...state, addressSelected: address }),
  },
);
