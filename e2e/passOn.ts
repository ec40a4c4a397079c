import { type IncomingMessage, request, type ServerResponse } from 'node:http'
import { pipeline } from 'node:stream'

/** What the pages of staff ask their own server for. */
const PATHS =
  /^\/(staff\/login|graphql|coverage_document_references?\/|get_document_reference_binary\/|labs\/|identity\/|pictures\/)/

const giveUp = (error: unknown, answer: ServerResponse) => {
  // The page has to notice it, too.
  if (error) answer.destroy()
}

/**
 * Has the website of the local back end answer a call that came to the server of a page, so that both are one website for
 * the browser. Gives whether it does.
 */
export const passOn = (website: string | undefined, call: IncomingMessage, answer: ServerResponse) => {
  if (!website || !PATHS.test(call.url!)) return false
  const { hostname, port } = new URL(website)
  const passed = request(
    // With the name that was called: the back end refuses all but those of this machine.
    { hostname, port, method: call.method, path: call.url, headers: call.headers },
    received => {
      // Somebody has left the page meanwhile. From Node 24 on, `pipeline` throws for such an answer.
      if (answer.destroyed) return void received.destroy()
      answer.writeHead(received.statusCode!, received.headers)
      answer.flushHeaders()
      pipeline(received, answer, error => giveUp(error, answer))
    },
  )
  // The website may break off after it has got the whole call.
  passed.on('error', error => giveUp(error, answer))
  pipeline(call, passed, error => giveUp(error, answer))
  return true
}
