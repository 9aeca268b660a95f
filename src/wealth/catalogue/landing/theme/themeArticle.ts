/** The web view's parameters for a page about the theme portfolios. */
export const themeArticle = (webViewUrl: string) => ({
  webViewUrl,
  header: { title: 'Ovra Select Theme Portfolios' },
  isBlogUrl: true,
});
