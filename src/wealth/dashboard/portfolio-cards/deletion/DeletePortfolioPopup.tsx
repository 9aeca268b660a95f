import { useTranslations } from '@/localisation/context';
import { Interpolate, type Values } from '@/localisation/interpolate';
import { InfoPopup } from '@/ui/modals/InfoPopup';
import { AppButton } from '@/ui/press/AppButton';
import { AppText } from '@/ui/text/AppText';
import { darkTheme } from '@/ui/theme/useTheme';

interface DeletePortfolioPopupProps {
  /** The deposit is here already, or the portfolio is part of the current transfer plan. */
  type: 'RECIEVED' | 'PROGRESS';
  visible: boolean;
  /** Of the transfer: `currency`, `totalAmount` and `method`. */
  values?: Values;
  onSubmit: () => void;
  onDismiss: () => void;
}

const { colors } = darkTheme;

/** Says why a portfolio can't be deleted now. */
export function DeletePortfolioPopup({
  type,
  visible,
  values,
  onSubmit,
  onDismiss,
}: DeletePortfolioPopupProps) {
  const texts = useTranslations().portfolios_tab;
  const { caption, body, button } = {
    RECIEVED: {
      caption: texts.can_not_delete_portfolio_text,
      body: texts.received_deposit_text,
      button: texts.i_understand_cta,
    },
    PROGRESS: {
      caption: texts.portfolio_current_transfer_text,
      body: texts.current_transfer_desc_text,
      button: texts.go_to_transfer_plan_text,
    },
  }[type];
  return (
    <InfoPopup
      visible={visible}
      caption={caption}
      captionVariant="subtitle2"
      showCrossIcon={type === 'PROGRESS'}
      theme="dark"
      onDismiss={onDismiss}
    >
      <AppText variant="body2" color={colors.B02} style={{ marginBottom: 24 }}>
        <Interpolate
          str={body}
          values={values}
          components={{
            highlight: <AppText variant="body2" type="bold" color={colors.B01} />,
            link: <AppText role="link" variant="button1" color="F.4" onPress={onDismiss} />,
          }}
        />
      </AppText>
      <AppButton width="100%" style={{ height: 48, marginTop: 20 }} onPress={onSubmit}>
        {button}
      </AppButton>
    </InfoPopup>
  );
}
