/*
 * Wraps its children in the context of the active trading product and in a page with a navigation
 * bar. The action bar below them exists only when a button is passed, so a failed or button-less
 * state needs no placeholder.
 */
import type { ReactNode } from 'react';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { useActTranslations } from '@/localisation/context';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { ZUIButton, type ZUIButtonProps } from '@/ui/press/ZUIButton';

interface OptionsPageProps {
  title?: string;
  button?: ZUIButtonProps;
  children: ReactNode;
}

/** A page of the application, above its one button. */
export function OptionsPage({ title, button, children }: OptionsPageProps) {
  // The fallback title replaces a missing one but not an empty string, because of `??`. The
  // button's props are spread last, so a caller can override the size and the container style.
  const { options_cta } = useActTranslations().stock_details_screen;
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <ZUIPageWrapper navigationBarProps={{ title: title ?? options_cta }}>
        {children}
        {button && (
          <ActionBar>
            <ZUIButton size="large" containerStyle={{ flex: 1 }} {...button} />
          </ActionBar>
        )}
      </ZUIPageWrapper>
    </ProductContextWrapper>
  );
}
