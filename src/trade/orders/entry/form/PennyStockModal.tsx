import { useEffect, useState } from 'react';

import { UserFlags } from '@/constants/flags';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { storage } from '@/platform/storage';
import { useAppDispatch } from '@/store/hooks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';

import type { OrderSheetProps, SingleSecurity } from './orderForm';
import { OrderQuestion } from './OrderQuestion';
import { OrderTerms } from './OrderTerms';

const COUNT = STORAGE_KEYS.PENNY_ORDER_FEE_MODAL_COUNT;

/** Warns of what is special about shares with a very low price, until the customer has had enough of it. */
export function PennyStockModal({
  isVisible,
  security,
  values,
  onConfirm,
  onDismiss,
}: OrderSheetProps<SingleSecurity>) {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().trade_screen.penny_stock_modal;
  const [skipsFromNowOn, setSkipsFromNowOn] = useState(false);
  useEffect(() => {
    if (isVisible) storage.set(COUNT, (storage.getNumber(COUNT) ?? 0) + 1);
  }, [isVisible]);

  const proceed = () => {
    if (skipsFromNowOn)
      dispatch(putUserAccountMetadata({ [UserFlags.AT_SKIP_PENNY_ORDER_REVIEW]: true }));
    onConfirm(values);
  };
  return (
    <OrderQuestion
      isVisible={isVisible}
      caption={interpolate(texts.caption, { ticker: security.ticker })}
      description={texts.description}
      onPrimaryPress={proceed}
      onDismiss={onDismiss}
    >
      <OrderTerms security={security} values={values} />
      <CheckboxWithLabel
        label={texts.skip_label}
        labelProps={{ variant: 'Body2-Reg' }}
        value={skipsFromNowOn}
        onChange={setSkipsFromNowOn}
      />
    </OrderQuestion>
  );
}
