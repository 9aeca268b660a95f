import { CRYPTO } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { InfoListModal } from '@/trade/security/components/InfoListModal';
import { useFrame } from '@/ui/theme/device';

interface MarketDataInfoModalProps {
  assetClassType?: string;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Explains the key statistics, which differ for crypto. */
export function MarketDataInfoModal({ assetClassType, ...sheet }: MarketDataInfoModalProps) {
  const { height } = useFrame();
  const texts = useActTranslations().stock_details_screen.market_data_info_modal;
  const isCrypto = assetClassType === CRYPTO;
  return (
    <InfoListModal
      {...sheet}
      title={texts.title_text}
      list={isCrypto ? texts.crypto_market_data_info : texts.stock_market_data_info}
      style={{ maxHeight: 0.75 * height }}
    />
  );
}
