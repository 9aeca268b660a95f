import { useNavigation } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { DeepLinkService } from '@/app/links/deepLinkService';
import { lacksId } from '@/app/links/linkableScreens';
import { findScreen } from '@/app/links/linkingConfig';
import type { Navigate } from '@/app/navigation/routeParams';
import { type RouteName, Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { isWebAddress } from '@/platform/webAddress';
import { openURL } from '@/services/openURL';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type Block, parseHtml, type Span } from './parseHtml';

interface HTMLRendererProps {
  html?: string;
  /** Opens a screen on top of the article, so that the way back leads to it. */
  navigate: Navigate;
}

/** The body of an article. */
export function HTMLRenderer({ html = '', navigate }: HTMLRendererProps) {
  const styles = useStyles();
  const follow = useLink(navigate);
  return (
    <View style={styles.body}>
      {parseHtml(html).map((block, index) => (
        <Fragment key={index}>{drawBlock(block, follow, styles)}</Fragment>
      ))}
    </View>
  );
}

function useLink(navigate: HTMLRendererProps['navigate']) {
  const navigation = useNavigation();
  const { appCountry } = useLocale();
  return (href: string) => {
    if (isWebAddress(href)) navigate(Routes.WEBVIEW, { webViewUrl: href });
    else if (!href.startsWith('/')) void openURL(href);
    else {
      const { name, params } = findScreen(href, appCountry);
      // Tabs of the homes can't stand on top of anything.
      if (navigation.getState()?.routeNames.includes(name) && !lacksId(name, params))
        navigate(name as RouteName, params);
      else DeepLinkService.linkTo(href);
    }
  };
}

type Styles = ReturnType<typeof useStyles>;
type Follow = (href: string) => void;

function drawBlock(block: Block, follow: Follow, styles: Styles) {
  switch (block.kind) {
    case 'heading':
      return (
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.heading}>
          {drawSpans(block.spans, follow)}
        </ZUITextView>
      );
    case 'quote':
      return (
        <View style={styles.quote}>
          <ZUITextView variant="Price4-Reg">{drawSpans(block.spans, follow)}</ZUITextView>
        </View>
      );
    case 'item':
      return (
        <View style={[styles.item, { marginLeft: 16 * (block.depth - 1) }]}>
          <ZUITextView variant="Body1-Reg" style={styles.marker}>
            {block.marker}
          </ZUITextView>
          <ZUITextView variant="Body1-Reg" style={styles.itemText}>
            {drawSpans(block.spans, follow)}
          </ZUITextView>
        </View>
      );
    case 'picture':
      return <Picture uri={block.uri} label={block.label} />;
    case 'rule':
      return <ZUIDivider />;
    default:
      return <ZUITextView variant="Body1-Reg">{drawSpans(block.spans, follow)}</ZUITextView>;
  }
}

const drawSpans = (spans: Span[], follow: Follow) =>
  spans.map(({ text, isBold, isItalic, href }, index) =>
    isBold || isItalic || href ? (
      <ZUITextView
        key={index}
        bold={isBold}
        variant="Body1-Reg"
        color={href ? 'B07' : 'B01'}
        style={[isItalic && { fontStyle: 'italic' }, href && { textDecorationLine: 'underline' }]}
        onPress={href ? () => follow(href) : undefined}
      >
        {text}
      </ZUITextView>
    ) : (
      text
    ),
  );

function Picture({ uri, label }: { uri: string; label: string }) {
  const [ratio, setRatio] = useState(16 / 9);
  return (
    <AppImage
      source={{ uri }}
      accessibilityLabel={label}
      style={{ width: '100%', aspectRatio: ratio, borderRadius: 12 }}
      onLoad={({ source: { width, height } }) => {
        if (width && height) setRatio(width / height);
      }}
    />
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  body: { gap: spacing.s3, marginTop: spacing.s2, marginBottom: spacing.s8 },
  heading: { marginTop: spacing.s3 },
  quote: {
    paddingLeft: spacing.s4,
    borderLeftWidth: 3,
    borderLeftColor: colors.secondaryOutline,
  },
  item: { flexDirection: 'row' },
  marker: { width: 24 },
  itemText: { flex: 1 },
}));
