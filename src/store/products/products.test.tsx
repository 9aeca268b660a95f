import { render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { MetaFlags } from '@/constants/flags';
import { ProductVertical, SubProducts } from '@/constants/products';
import { makeStore } from '@/store/makeStore';
import { setAccountConfig } from '@/store/user/slice';

import { ProductVisibility, useIsSingleProductVisible } from './ProductVisibility';

const { BROKERAGE, CASH_MANAGEMENT, MANAGED_PORTFOLIOS } = ProductVertical;
const { CASH_FLEXI, CASH_GUARANTEED } = SubProducts;
type Product = ProductVertical | SubProducts;

const cashFeatures = {
  [CASH_FLEXI]: MetaFlags.PLOVA,
  [CASH_GUARANTEED]: MetaFlags.PLOVA_GUARANTEED_SGD,
};

/** A customer who sees these products and no others. */
function customerWith(...products: Product[]) {
  const store = makeStore();
  const verticals = [BROKERAGE, CASH_MANAGEMENT, MANAGED_PORTFOLIOS];
  const kinds = [CASH_FLEXI, CASH_GUARANTEED] as const;
  store.dispatch(
    setAccountConfig({
      productVisibility: Object.fromEntries(
        verticals.map((product) => [product, { isDisabled: !products.includes(product) }]),
      ),
      features: Object.fromEntries(
        kinds.map((kind) => [cashFeatures[kind], products.includes(kind)]),
      ),
    }),
  );
  return ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
}

test.each<[boolean, Product[]]>([
  [true, [BROKERAGE]],
  [true, [CASH_MANAGEMENT, CASH_FLEXI, CASH_GUARANTEED]],
  [true, [MANAGED_PORTFOLIOS, CASH_MANAGEMENT]],
  [false, [CASH_MANAGEMENT]],
  [false, [MANAGED_PORTFOLIOS, CASH_GUARANTEED]],
])('one product line only: %s with %j', (isSingle, products) => {
  const { result } = renderHook(useIsSingleProductVisible, { wrapper: customerWith(...products) });
  expect(result.current).toBe(isSingle);
});

test.each<[boolean, Product[] | undefined]>([
  [true, undefined],
  [true, [BROKERAGE, MANAGED_PORTFOLIOS]],
  [false, [BROKERAGE]],
  [false, []],
])('shown: %s for products %j', (isShown, products) => {
  render(
    <ProductVisibility products={products}>
      <Text>Managed</Text>
    </ProductVisibility>,
    { wrapper: customerWith(MANAGED_PORTFOLIOS) },
  );
  expect(screen.queryByText('Managed') !== null).toBe(isShown);
});
