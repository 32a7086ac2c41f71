/** The host site's own navigation, footer and breadcrumbs, which the app's frame replaces. */
const SITE_CHROME = [
  '.nav-container',
  'footer-root',
  '.content__button',
  '.zolva-mega-nav-container',
  '.zolva-mega-nav-header',
  'zds-focused-nav',
  '.zds-focused-nav',
  '.zds-focused-nav__wrapper',
  '.breadcrumb-container',
].join(', ');

const STYLE_SHEET = `
  ${SITE_CHROME} {
    display: none !important;
    visibility: hidden !important;
    height: 0 !important;
    min-height: 0 !important;
    overflow: hidden !important;
  }
  body { padding-bottom: 100px !important; -webkit-font-smoothing: antialiased; }
  * { transition: opacity 0.1s; }
`;

/** Runs inside every page. It is a text because the phone's byte code keeps no source of functions. */
export const pageScript = `(function () {
  // Android reports a load again when only the part after the "#" changes.
  if (window.hasOrvaneScript) return;
  window.hasOrvaneScript = true;

  var log = console.log;
  console.log = function (first) {
    log.apply(console, arguments);
    // Not every value can be turned into a text, and the page must not fail over that.
    try { window.ReactNativeWebView.postMessage('Console log: ' + String(first)); } catch (error) {}
  };

  function hideSiteChrome() {
    var shown = Array.from(document.querySelectorAll(${JSON.stringify(SITE_CHROME)})).filter(function (element) {
      return element.style.display !== 'none';
    });
    shown.forEach(function (element) { element.style.display = 'none'; });
    return shown.length > 0;
  }

  function moveUp(selector, text, distance) {
    var heading = document.querySelector(selector);
    if (heading && heading.textContent.includes(text)) heading.style.marginTop = '-' + distance;
  }

  function showHelpTermsOnlyForFraud() {
    var terms = document.querySelector('orvane-help-content-terms-container');
    var isFraudPage = Array.from(document.querySelectorAll('.wayfinder-link')).some(function (link) {
      return /fraud/i.test(link.textContent);
    });
    if (terms) terms.style.display = isFraudPage ? 'block' : 'none';
  }

  function start() {
    var sheet = document.createElement('style');
    sheet.textContent = ${JSON.stringify(STYLE_SHEET)};
    document.head.appendChild(sheet);

    function stop(reason) {
      observer.disconnect();
      clearTimeout(deadline);
      console.log(reason);
    }
    var deadline = setTimeout(stop, 5000, '🌐 DOM observer auto-disconnected after 5s');
    var observer = new MutationObserver(function () {
      var hidSomething = hideSiteChrome();
      moveUp('h2', 'Kreda Terms and Conditions', '7rem');
      moveUp('#note h2', 'NOTE', '5rem');
      showHelpTermsOnlyForFraud();
      if (!hidSomething) stop('🌐 DOM observer disconnected - all elements processed');
    });
    observer.observe(document.body, {childList: true, subtree: true});
  }

  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', start);
  else start();
})();
true;`;
