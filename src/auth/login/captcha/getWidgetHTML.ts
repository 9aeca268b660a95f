const PROVIDER_SCRIPT = 'https://challenges.cloudflare.com/turnstile/v0/api.js';

/** As a literal of the page's script, which no value can leave. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');
const attribute = (value: string) =>
  value.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');
/** Names, "#FAF8F4" and "rgb(0 0 0 / 50%)" need no other characters. */
const colour = (value: string) => value.replace(/[^\w#(),.%/ -]/g, '');

/** The page that shows the captcha and sends the app its token. */
export const getWidgetHTML = (
  siteKey: string,
  language: string,
  backgroundColor: string,
  script = PROVIDER_SCRIPT,
) => `<!DOCTYPE html>
<html lang="${attribute(language)}">
<head>
<meta charset="utf-8">
<title>Captcha</title>
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<script src="${attribute(script)}?onload=_turnstileCb" defer></script>
<style>body { margin: 0; background-color: ${colour(backgroundColor)}; overflow: hidden; }</style>
</head>
<body>
<div id="captchaWidget"></div>
<script>
function _turnstileCb() {
  turnstile.render('#captchaWidget', {
    sitekey: ${literal(siteKey)},
    language: ${literal(language)},
    size: 'normal',
    callback: function (token) {
      (window.ReactNativeWebView || parent).postMessage(token, '*');
    },
  });
}
</script>
</body>
</html>`;
