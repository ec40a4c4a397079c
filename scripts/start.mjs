// Shows the app in the browser, with the local back end behind it.
import { freePort, pagePort, showPage } from './devServer.mjs'
import { prepare } from './prepare.mjs'

await prepare()
const port = await pagePort(8081)
const { tsImport } = await import('tsx/esm/api')
const { startBackend } = await tsImport('../backend/backend.ts', import.meta.url)
const { websiteUrl, enrollmentUrl, outsideUrl, mails } = await startBackend({
  websitePort: await freePort(3000),
  enrollmentPort: await freePort(3011),
  outsidePort: await freePort(3012),
})
const address = await showPage('app', port, {
  EXPO_PUBLIC_WEBSITE_URL: websiteUrl,
  EXPO_PUBLIC_ENROLLMENT_URL: enrollmentUrl,
  EXPO_PUBLIC_OUTSIDE_URL: outsideUrl,
})
console.log(`
App       ${address}
Back end  ${websiteUrl}  ${enrollmentUrl}  ${outsideUrl}

Log in with the password Sample-1234 as
  reversal@example.com      diabetes@example.com    nonclinical@example.com
  spanish@example.com       applicant@example.com

Apply for treatment at ${address}/apply/get-started

Ctrl-C ends it all. Mails and text messages show up here:`)

const show = ({ to, text, link }) => console.log(`\n${text} (to ${to})${link ? `\n  ${address}${link}` : ''}`)
mails.sent.forEach(show)
mails.onSend = show
