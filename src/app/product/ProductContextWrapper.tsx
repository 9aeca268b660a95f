import { type ReactNode, useEffect } from 'react';

import type { ProductEnum } from '@/constants/products';

import { ServiceDownWrapper } from './ServiceDownWrapper';
import { useInitialiseProductContext } from './useInitialiseProductContext';
import { useLoader } from './useLoader';

interface ProductContextWrapperProps {
  product?: ProductEnum;
  /** Shows nothing but a loader until the product's data has been asked for. */
  waitForInit?: boolean;
  /** The page's name, for the notice that may take its place. */
  title?: string;
  children: ReactNode;
}

/** Stands around every screen of a product. */
export function ProductContextWrapper(props: ProductContextWrapperProps) {
  return (
    <ServiceDownWrapper product={props.product} title={props.title}>
      <ProductContextWrapperComponent {...props} />
    </ServiceDownWrapper>
  );
}

function ProductContextWrapperComponent({
  product,
  waitForInit = false,
  children,
}: ProductContextWrapperProps) {
  const isInitialised = useInitialiseProductContext(product);
  const { showLoader, hideLoader } = useLoader('product-context-wrapper');
  useEffect(() => {
    if (!waitForInit) return;
    if (isInitialised) hideLoader();
    else showLoader();
  }, [isInitialised, waitForInit, showLoader, hideLoader]);
  return waitForInit && !isInitialised ? null : children;
}
