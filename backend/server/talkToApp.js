// Runs in every page. On phones, the app can run scripts in a web view, receive messages from it, and handle its links. In a browser,
// the app shows pages in an iframe, where this script makes the same possible by messages. Only an app on this machine may use it.
{
  const app = window.parent
  const postToApp = message => app !== window && app.postMessage(message, '*')
  const isHere = origin => ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname)

  const run = text => {
    const script = document.createElement('script')
    script.textContent = text
    document.head.append(script)
    script.remove()
  }
  if (app !== window) window.ReactNativeWebView = { postMessage: message => postToApp({ message }) }
  addEventListener('message', ({ source, origin, data }) => {
    if (source === app && isHere(origin) && typeof data?.run === 'string') run(data.run)
  })

  document.addEventListener('click', event => {
    const link = event.target.closest('a[href]')
    if (!link || event.defaultPrevented || app === window) return
    event.preventDefault()
    const isOnThisPage = link.href.includes('#') && link.href.split('#')[0] === location.href.split('#')[0]
    // Without `replace`, the browser's back button would first go back within the frame, and not in the app.
    if (isOnThisPage) location.replace(link.href)
    else postToApp({ link: link.href })
  })

  // The browser keeps the storage when the frame is removed. So the token would still be there after a logout.
  addEventListener('pagehide', () => {
    try {
      sessionStorage.removeItem('id_token')
    } catch {
      // Pages from outside have no storage in a frame.
    }
  })

  postToApp({ ready: location.href })
}
