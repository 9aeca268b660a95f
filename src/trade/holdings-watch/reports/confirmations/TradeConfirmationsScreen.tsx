import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { NoStatements, PasswordNote } from '@/shared/documents/StatementForm';
import { useOpenPdf } from '@/shared/documents/useOpenPdf';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { fetchTradeConfirms } from '@/store/trade-account/accountDataThunks';
import { selectTradeConfirms } from '@/store/trade-account/selectors';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { Item } from './Item';
import { toSections } from './sections';

const testIDs = addPackage({ SECTION_HEADER: 'section_header' });

export function TradeConfirmationsScreen() {
  const { caption } = useTranslations().at.trade_confirmations_screen;
  return (
    <AnimatedBarWrapper showBackButton product={ProductEnum.ACTIVE_TRADING} title={caption}>
      <TradeConfirmationsContainer />
    </AnimatedBarWrapper>
  );
}

function TradeConfirmationsContainer() {
  const styles = useStyles();
  const texts = useTranslations().at.trade_confirmations_screen;
  const { isAU } = useProductAndCountry();
  const sections = toSections(useAppSelector(selectTradeConfirms));
  const load = useAccountLoad(fetchTradeConfirms());
  const openPdf = useOpenPdf('br-trd-confrm');

  if (sections.length === 0)
    return (
      <WhenLoaded load={load} hasData={false}>
        <NoStatements title={texts.empty_title_caption} description={texts.empty_desc_text} />
      </WhenLoaded>
    );
  return (
    <View style={styles.list}>
      {!isAU && <Instructions strings={texts} />}
      {sections.map(({ title, data, index }) => (
        <View key={title} style={styles.section}>
          <Header title={title} />
          {data.map((month, place) => (
            <Item
              key={Object.keys(month)[0]}
              item={month}
              openByDefault={index === 0 && place === 0}
              handleDownload={({ url, displayName }) => openPdf(url, displayName)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface InstructionsProps {
  strings: { instructions_caption: string; instructions_text: string };
}

const Instructions = ({ strings }: InstructionsProps) => (
  <PasswordNote heading={strings.instructions_caption} text={strings.instructions_text} />
);

const Header = ({ title }: { title: string }) => (
  <ZUITextView role="heading" variant="Sub3-Semi" color="B02" testID={testIDs.SECTION_HEADER}>
    {title}
  </ZUITextView>
);

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s6, padding: spacing.s4, paddingBottom: spacing.s12 },
  section: { gap: spacing.s2 },
}));
