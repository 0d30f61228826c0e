/** Stands in for the service that tells people from programs: here the visitor decides what it finds. */
window.grecaptcha = {
  render(id, options) {
    const box = document.getElementById(id)
    box.style.cssText =
      'display:grid;gap:12px;padding:20px;border-radius:8px;background:#fff;font:16px lato-regular,sans-serif'
    const answers = {
      'I am human': () => options.callback(`passed-${options.sitekey}`),
      'Let the check fail': () => options['error-callback'](),
    }
    for (const [words, answer] of Object.entries(answers)) {
      const button = document.createElement('button')
      button.textContent = words
      button.style.cssText = 'padding:12px 20px;font:inherit'
      button.onclick = answer
      box.append(button)
    }
  },
}
window[new URL(document.currentScript.src).searchParams.get('onload')]()
