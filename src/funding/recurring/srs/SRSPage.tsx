import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';

interface SRSPageProps {
  title: string;
  goBack?: () => void;
  children: ReactNode;
}

/** Outside the onboarding the two SRS steps need a bar of their own. */
export function SRSPage({ title, goBack, children }: SRSPageProps) {
  return (
    <ProductContextWrapper product={ProductEnum.WEALTH}>
      <ZUIPageWrapper navigationBarProps={{ title, goBack, showBackButton: true }}>
        <KeyboardSpace style={styles.page}>{children}</KeyboardSpace>
      </ZUIPageWrapper>
    </ProductContextWrapper>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
