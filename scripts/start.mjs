// Shows the app in the browser, with the local back end behind it.
import { pagePort, showPage } from './devServer.mjs'
import { printMail, settingsFor, startBackEnd } from './localBackEnd.mjs'
import { prepare } from './prepare.mjs'

await prepare()
const port = await pagePort(8081)
/**
 * The back end has to run before the page is shown, since the page's settings are made from it.
 */
const backEnd = await startBackEnd()
const address = await showPage('app', port, settingsFor(backEnd))
console.log(`
App       ${address}
Back end  ${backEnd.websiteUrl}  ${backEnd.enrollmentUrl}  ${backEnd.outsideUrl}

Log in with the password Sample-1234 as
  reversal@example.com      diabetes@example.com    nonclinical@example.com
  spanish@example.com       applicant@example.com

Apply for treatment at ${address}/apply/get-started

Ctrl-C ends it all. Mails and text messages show up here:`)

const show = printMail(address)
// Mails already sent while the page was starting come first, under the text above. With no await
// between this line and the next, no mail can arrive in the gap and go unprinted.
backEnd.mails.sent.forEach(show)
backEnd.mails.onSend = show
