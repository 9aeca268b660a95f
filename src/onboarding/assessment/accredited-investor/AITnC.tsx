import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { usePdfPopup } from '@/onboarding/declarations/contracts/usePdfPopup';
import { ZelCheckbox } from '@/ui/controls/ZelCheckbox';
import { InlineLink } from '@/ui/text/InlineLink';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

import { AITncPdfPopup } from './AITncPdfPopup';
import { Footer } from './Footer';

interface AITnCProps {
  cta: string;
  pdfUrl?: string;
  showButtonLoader?: boolean;
  /** The button then waits for the tick. */
  showCheckbox?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** The footer by which a customer agrees to the terms for accredited investors. */
export function AITnC({
  cta,
  pdfUrl,
  showButtonLoader,
  showCheckbox = false,
  disabled = false,
  onPress,
}: AITnCProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().brand_refresh.accredited_screen;
  const { open, popup } = usePdfPopup();
  const [hasAgreed, setAgreed] = useState(false);
  const { confirm_text } = showCheckbox ? texts.pre_qualified_flow : texts.non_pre_qualified_flow;

  const terms = (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: showCheckbox ? 'flex-start' : 'center',
        gap: spacing.s3,
      }}
    >
      {showCheckbox && (
        <ZelCheckbox
          aria-label={confirm_text.replaceAll(/<\/?link>/g, '')}
          state={hasAgreed ? 'checked' : 'unchecked'}
          onPress={() => setAgreed(!hasAgreed)}
        />
      )}
      <TextView
        variant="Body-Regular-Sm"
        color="materialOnSurfaceVariant"
        style={{ flexShrink: 1 }}
      >
        <Interpolate
          str={confirm_text}
          components={{
            link: <InlineLink underlined onPress={() => open(texts.terms_title, pdfUrl)} />,
          }}
        />
      </TextView>
    </View>
  );
  return (
    <>
      <Footer
        note={terms}
        disabled={disabled || (showCheckbox && !hasAgreed)}
        showLoader={showButtonLoader}
        onPress={onPress}
      >
        {cta}
      </Footer>
      <AITncPdfPopup {...popup} />
    </>
  );
}
