import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { CheckCircleFilled } from '@/forms-charts/icons/CheckCircleFilled';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Announced } from './Announced';

interface SuccessMessageProps {
  title: string;
  text?: string;
  titleTestID?: string;
  textTestID?: string;
  /** Under the words. */
  children?: ReactNode;
}

/** Says in the middle of a page that something is done. */
export function SuccessMessage({
  title,
  text,
  titleTestID,
  textTestID,
  children,
}: SuccessMessageProps) {
  const styles = useStyles();
  return (
    <Announced>
      <ScrollView contentContainerStyle={styles.page}>
        <ZUIIcon source={CheckCircleFilled} size={100} color="GR02" />
        <ZUITextView
          role="heading"
          variant="Price4-Reg"
          testID={titleTestID}
          style={styles.centred}
        >
          {title}
        </ZUITextView>
        {text && (
          <ZUITextView color="B03" testID={textTestID} style={styles.centred}>
            {text}
          </ZUITextView>
        )}
        {children}
      </ScrollView>
    </Announced>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s8,
  },
  centred: { textAlign: 'center' },
}));
