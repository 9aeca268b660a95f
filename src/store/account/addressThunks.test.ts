import type { CallbackRequest } from '@/app/request/apiAction';

import { getAddressSuggestions } from './addressThunks';

test.each(['21 Tanjong Pagar Road', 'Lim & Partners', 'Blk 5 #03-12 C+D', 'a=b&c=d', '50%26'])(
  'the place search is asked for "%s" as it was typed',
  (typed) => {
    const dispatch = jest.fn();
    const query = `components=country:sg&input=${typed}&sessiontoken=t-1&types=address`;
    getAddressSuggestions(query)(dispatch, jest.fn(), undefined);
    const { params } = (dispatch.mock.calls[0][0] as CallbackRequest).payload;
    const { searchParams } = new URL(String(params?.url));
    expect(Object.fromEntries(searchParams)).toEqual({
      components: 'country:sg',
      input: typed,
      sessiontoken: 't-1',
      types: 'address',
    });
  },
);
