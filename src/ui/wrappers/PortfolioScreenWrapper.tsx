import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import type { ProductEnum } from '@/constants/products';
import { ZelTopBar } from '@/ui/bars/ZelTopBar';

import { type PortfolioOfScreen, usePortfolioLeaving } from './usePortfolioLeaving';

interface PortfolioScreenWrapperProps extends PortfolioOfScreen {
  title?: string;
  /** Without it there is no back button. */
  goBack?: () => void;
  product?: ProductEnum;
  children?: ReactNode;
}

/** A screen about one portfolio, under a plain bar. */
export function PortfolioScreenWrapper({
  title,
  goBack,
  product,
  children,
  ...portfolio
}: PortfolioScreenWrapperProps) {
  usePortfolioLeaving(portfolio);
  return (
    <ProductContextWrapper product={product} title={title}>
      <ZelTopBar title={title} onBackPress={goBack} />
      <ScrollView
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        style={{ flex: 1 }}
      >
        {children}
      </ScrollView>
    </ProductContextWrapper>
  );
}
