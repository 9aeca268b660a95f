import { View } from 'react-native';

import type { AccordionItem, InstructionItem } from '@/funding/add-funds/legacy/tables/records';
import { AccountDetailsAccordion } from '@/funding/add-funds/method/rows/AccountDetailsAccordion';
import { useTranslations } from '@/localisation/context';
import { CopyText } from '@/ui/press/CopyText';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarkedText } from './MarkedText';
import { MessageBox } from './MessageBox';

interface InstructionProps<Item> {
  item: Item;
  /** Gets the label of the field. */
  onCopy: (label: string) => void;
}

export function Instruction({ item, onCopy }: InstructionProps<InstructionItem>) {
  const styles = useStyles();
  if (item.kind === 'step')
    return (
      <View style={[styles.line, item.step === undefined && styles.continued]}>
        <View style={[styles.bullet, item.step !== undefined && styles.numbered]}>
          <ZUITextView variant="Caption1-Reg" color="B01">
            {item.step}
          </ZUITextView>
        </View>
        <MarkedText text={item.label} values={item.value} style={styles.text} />
      </View>
    );
  if (item.kind === 'points')
    return (
      <BulletList
        variant="Body2-Reg"
        lines={item.points.map((point) => (
          <MarkedText key={point} text={point} />
        ))}
        style={styles.points}
      />
    );
  if (item.kind === 'message') return <MessageBox message={item.message} />;
  if (item.kind === 'accordion') return <Accordion item={item} onCopy={onCopy} />;
  if (item.kind === 'image')
    return (
      <View style={styles.picture}>
        <ZUIIcon source={item.src} size={48} color="B03" />
        <MarkedText text={item.message} style={styles.centred} />
      </View>
    );
  return item.text ? <MarkedText isSmall text={item.text} style={styles.disclaimer} /> : null;
}

function Accordion({ item, onCopy }: InstructionProps<AccordionItem>) {
  const styles = useStyles();
  const { general } = useTranslations();
  return (
    <AccountDetailsAccordion title={item.title}>
      {item.caption ? <MarkedText isSmall text={item.caption} /> : null}
      {item.fields.map(({ label, value, isInstruction, hideCopyText }) => (
        <View key={label} style={[styles.line, styles.field]}>
          <View style={styles.text}>
            <ZUITextView variant="Caption1-Reg" color="B03">
              {label}
            </ZUITextView>
            <ZUITextView
              variant={isInstruction ? 'Body2-Reg' : 'Sub3-Semi'}
              color={isInstruction ? 'B03' : 'B01'}
            >
              {value}
            </ZUITextView>
          </View>
          {!isInstruction && !hideCopyText && (
            <CopyText
              value={value}
              theme="light"
              textLabel={general.copy_cta}
              textVariant="subtitle3"
              onCopy={() => onCopy(label)}
            />
          )}
        </View>
      ))}
      {item.footer ? <MarkedText isSmall text={item.footer} style={styles.disclaimer} /> : null}
      {item.footerHighlightedText ? (
        <MessageBox isCaution message={item.footerHighlightedText} />
      ) : null}
    </AccountDetailsAccordion>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  line: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s4 },
  points: { gap: spacing.s4, marginTop: spacing.s4 },
  continued: { marginTop: spacing.s1 },
  field: { alignItems: 'center' },
  bullet: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24 },
  numbered: { borderRadius: 12, backgroundColor: colors.B06 },
  text: { flex: 1 },
  picture: { alignItems: 'center', gap: spacing.s2, marginTop: spacing.s6 },
  centred: { textAlign: 'center' },
  disclaimer: { marginTop: spacing.s4 },
}));
