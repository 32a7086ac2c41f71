import {html} from 'hono/html';

/** Gives a page `tellApp(text)`, which reaches the phone's web view or the window around the browser's frame. */
export const bridge = html`<script>
  function tellApp(text) {
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  }
</script>`;

/** Posts a status as soon as the page is there. */
export const tellStatus = (status: string) =>
  html`${bridge}
    <script data-status="${status}">
      tellApp(JSON.stringify({status: document.currentScript.dataset.status}));
    </script>`;
