import {videoPage} from './videoPage';

test('an address from the server cannot leave its attribute', () => {
  const page = videoPage({address: 'a.mp4"><script>x()</script>', poster: 'b.png" onerror="x()', isPaused: false});
  expect(page).not.toMatch(/<script|" onerror/);
});
