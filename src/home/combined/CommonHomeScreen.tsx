import { SideSections } from '@/app/errors/LeaveOutBroken';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';

import { CommonHomeContainer } from './CommonHomeContainer';
import { ProductLineSelectionPopup } from './onboarding/ProductLineSelectionPopup';

/** The first page after the login in Singapore. */
export function CommonHomeScreen() {
  return (
    <ProductContextWrapper product={ProductEnum.ONEOVRA}>
      <SideSections>
        <ProductLineSelectionPopup />
      </SideSections>
      <CommonHomeContainer />
    </ProductContextWrapper>
  );
}
