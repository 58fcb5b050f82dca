import { settings } from '#/lib/settings';
import { Color } from '#/lib/theme/color';

interface HumanCheck {
  siteKey?: string;
  languageCode?: string;
}

/**
 * Returns the page around the widget. It posts the guest's token, or "cancel", "expired" or
 * "error", to the app: to the web view on phones, to the parent page in browsers.
 */
export function humanCheckPage({ siteKey = '', languageCode = 'en' }: HumanCheck) {
  const language = encodeURIComponent(languageCode);
  return `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <meta http-equiv="X-UA-Compatible" content="ie=edge">
    <style>
      body { margin: 0; font: 14px sans-serif; }
      #captcha { display: flex; flex-direction: column; align-items: center; justify-content: center; min-height: 100vh; }
      #box { display: flex; flex-direction: column; align-items: center; padding: 24px 20px 20px; border-radius: 4px; background: white; }
      button { margin-top: 16px; padding: 10px 28px; border: 0; border-radius: 20px; background: ${Color.THEME_YELLOW}; font: inherit; }
      .g-recaptcha:not(:empty) + #notice { display: none; }
    </style>
    <script>
      function post(message) {
        // Pass nothing but the message, because Android rejects a second argument.
        if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
        else window.parent.postMessage(message, '*');
      }
      function finish(message) {
        post(message);
        document.getElementById('captcha').style.display = 'none';
      }
      var isSolved = false;
      function onSolved(token) {
        isSolved = true;
        setTimeout(finish, 1500, token);
      }
      function onCancel() { if (!isSolved) finish('cancel'); }
      function onExpired() { post('expired'); }
      function onError() { post('error'); }
      function onMissing() {
        document.getElementById('notice').textContent = 'The check could not be loaded.';
      }
    </script>
    <script src="${settings.recaptchaHost}/recaptcha/api.js?explicit&hl=${language}" async defer onerror="onMissing()"></script>
  </head>
  <body>
    <div id="captcha" onclick="if (event.target === this) onCancel()">
      <div id="box">
        <div class="g-recaptcha" data-sitekey="${escapeAttribute(siteKey)}" data-callback="onSolved" data-expired-callback="onExpired" data-error-callback="onError"></div>
        <div id="notice" role="status">Loading…</div>
        <button onclick="onCancel()">Close</button>
      </div>
    </div>
  </body>
</html>`;
}

const escapeAttribute = (text: string) =>
  text.replace(/[&"<>]/g, (character) => `&#${character.charCodeAt(0)};`);
