import { settings } from '@/core/settings'

export type CheckNews = { type: 'load' | 'error' | 'verify'; token?: string }

/** A page that holds nothing but the check, and posts what becomes of it to the view around it. */
export const checkPage = `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      html, body { height: 100%; margin: 0; background: transparent }
      body { display: flex; align-items: center; justify-content: center }
    </style>
  </head>
  <body>
    <div id="check"></div>
    <script>
      const tell = (type, token) => window.ReactNativeWebView.postMessage(JSON.stringify({ type, token }))
      function start() {
        grecaptcha.render('check', {
          sitekey: ${JSON.stringify(settings.reCaptchaKey)},
          callback: (token) => tell('verify', token),
          'error-callback': () => tell('error'),
        })
        tell('load')
      }
    </script>
    <script src="${settings.reCaptchaScript}?onload=start&render=explicit" onerror="tell('error')" async defer></script>
  </body>
</html>`
