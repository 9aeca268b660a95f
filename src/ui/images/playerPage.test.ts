import { isPartOfPlayer, playerPage, readPlayerMessage, VIDEO_SERVICE } from './playerPage';

test.each([
  ['{"event":"onReady","id":1}', 'ready'],
  ['{"event":"onStateChange","info":1}', 'playing'],
  ['{"event":"infoDelivery","info":{"playerState":2,"currentTime":4}}', 'paused'],
  ['{"event":"infoDelivery","info":{"playerState":0}}', 'ended'],
  ['{"event":"onStateChange","info":3}', 'other'],
  ['{"event":"infoDelivery","info":{"currentTime":4}}', undefined],
  ['{"event":"initialDelivery","info":null}', undefined],
  ['null', undefined],
  ['not JSON', undefined],
  [{ event: 'onReady' }, undefined],
])('%j means %s', (message, event) => {
  expect(readPlayerMessage(message)).toBe(event);
});

test('a video’s name can’t become markup or another address', () => {
  const page = playerPage({
    videoId: '"><script>/../x',
    start: 90,
    language: 'zh-HK',
    title: '影片',
  });
  expect(page).toContain('/embed/%22%3E%3Cscript%3E%2F..%2Fx?');
  expect(page).toContain('start=90');
});

test('the player doesn’t lead to the site behind it', () => {
  expect(isPartOfPlayer(`${VIDEO_SERVICE}/embed/abc`)).toBe(true);
  expect(isPartOfPlayer('about:blank')).toBe(true);
  expect(isPartOfPlayer(`${VIDEO_SERVICE}/watch?v=abc`)).toBe(false);
  expect(isPartOfPlayer(`https://evil.example/?${VIDEO_SERVICE}`)).toBe(false);
});
