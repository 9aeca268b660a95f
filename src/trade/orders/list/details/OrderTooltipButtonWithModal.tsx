import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react';

import { useActTranslations } from '@/localisation/context';
import { interpolate, type Values } from '@/localisation/interpolate';
import { InfoModal, type InfoModalType } from '@/ui/modals/InfoModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const orderDetailsTooltipTestIDs = addPackage({
  TOOLTIP_ICON: 'order_details_tooltip_icon',
  MODAL_DESCRIPTION: 'order_details_modal_description',
});

export interface OrderTooltipHandle {
  setIsVisible: (isVisible: boolean) => void;
}

interface OrderTooltipButtonWithModalProps {
  /** Names the texts that count where `caption` or `description` is missing. */
  type: InfoModalType;
  caption?: string;
  description?: ReactNode;
  values?: Values;
  ref?: Ref<OrderTooltipHandle>;
}

/** An info button with the sheet that it opens. */
export function OrderTooltipButtonWithModal({
  type,
  caption,
  description,
  values,
  ref,
}: OrderTooltipButtonWithModalProps) {
  const texts: { caption?: string; description?: string } = useActTranslations().info_modal[type];
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ setIsVisible }));
  const body = (
    <ZUITextView
      variant="Body2-Reg"
      color="B01"
      testID={orderDetailsTooltipTestIDs.MODAL_DESCRIPTION}
    >
      {description ?? interpolate(texts.description, values)}
    </ZUITextView>
  );
  return (
    <>
      <OrderTooltipButton
        aria-label={caption ?? texts.caption}
        testID={orderDetailsTooltipTestIDs.TOOLTIP_ICON}
        onPress={() => setIsVisible(true)}
      />
      <InfoModal
        isVisible={isVisible}
        type={type}
        caption={caption}
        description={() => body}
        onDismiss={() => setIsVisible(false)}
      />
    </>
  );
}

function OrderTooltipButton(props: ComponentProps<typeof ToolTipButton>) {
  const { spacing } = useTheme();
  return <ToolTipButton iconColor="B07" style={{ marginLeft: spacing.s1 }} {...props} />;
}
