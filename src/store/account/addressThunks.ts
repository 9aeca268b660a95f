import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { GOOGLE } from '@/constants/links';
import type { AppThunk } from '@/store/types';

export interface AddressSuggestions {
  predictions: { description: string; place_id: string }[];
}
export interface AddressDetails {
  result: { address_components: { long_name: string; types: string[] }[] };
}

/** Where a parameter of the place search begins. Any other "&" was typed into the address. */
const BOUNDARY = /&(?=(?:components|input|sessiontoken|types|place_id|fields)=)/;

function encodeValue(parameter: string) {
  const end = parameter.indexOf('=') + 1;
  return parameter.slice(0, end) + encodeURIComponent(parameter.slice(end));
}

/** The backend asks the place search for us: it takes the whole address of the question. */
const askPlaces =
  <Answer>(address: string) =>
  (
    /** "name=value" pairs, joined with "&", as they were typed. */
    queryParams: string,
    onSuccess?: (answer: Answer) => void,
    onFailure?: (failure: Failure) => void,
  ): AppThunk =>
  (dispatch) => {
    const query = queryParams.split(BOUNDARY).map(encodeValue).join('&');
    dispatch(
      apiAction<Answer>({
        url: ApiUrls.PLACES_API,
        params: { url: `${address}?${query}` },
        onSuccess,
        onFailure,
      }),
    );
  };

export const getAddressSuggestions = askPlaces<AddressSuggestions>(GOOGLE.PLACES_AUTOCOMPLETE_URL);
export const getAddressDetails = askPlaces<AddressDetails>(GOOGLE.PLACES_DETAILS_URL);
