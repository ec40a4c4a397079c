// Shows everything that screens are made of, and the pages of the web portals, in the browser.
import { pagePort, showPage } from './devServer.mjs'
import { findBackEnd, printMail, settingsFor, startBackEnd } from './localBackEnd.mjs'
import { prepare } from './prepare.mjs'

await prepare()
const port = await pagePort(8082)
const running = await findBackEnd()
const backEnd = running ?? (await startBackEnd())
const address = await showPage('gallery', port, settingsFor(backEnd))
console.log(`
Gallery   ${address}
Portals   ${address}/#page=portals
Back end  ${backEnd.websiteUrl}${running ? ' (that of npm start)' : ''}

Ctrl-C ends it.${running ? '' : ' Mails and text messages show up here:'}`)
if (!running) backEnd.mails.onSend = printMail(address)
