// Lets the app in a browser do what a phone does with the pages that it shows: run scripts in them, hear what they tell
// it, and decide on their links. It obeys only an app on this machine.
{
  const app = window.parent
  const tell = said => app !== window && app.postMessage(said, '*')
  const isHere = origin => ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname)

  const run = text => {
    const script = document.createElement('script')
    script.textContent = text
    document.head.append(script)
    script.remove()
  }
  if (app !== window) window.ReactNativeWebView = { postMessage: message => tell({ message }) }
  addEventListener('message', ({ source, origin, data }) => {
    if (source === app && isHere(origin) && typeof data?.run === 'string') run(data.run)
  })

  document.addEventListener('click', event => {
    const link = event.target.closest('a[href]')
    if (!link || event.defaultPrevented || app === window) return
    event.preventDefault()
    const isOnThisPage = link.href.includes('#') && link.href.split('#')[0] === location.href.split('#')[0]
    // A new entry in the history would take a press of the browser's back button away from the app.
    if (isOnThisPage) location.replace(link.href)
    else tell({ link: link.href })
  })

  // The storage outlives the frame, and so the token would outlive a logout.
  addEventListener('pagehide', () => {
    try {
      sessionStorage.removeItem('id_token')
    } catch {
      // Pages from outside have no storage in a frame.
    }
  })

  tell({ ready: location.href })
}
