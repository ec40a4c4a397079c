// Shows everything that screens are made of, in the browser.
import { pagePort, showPage } from './devServer.mjs'
import { prepare } from './prepare.mjs'

await prepare()
const address = await showPage('gallery', await pagePort(8082))
console.log(`
Gallery   ${address}

Ctrl-C ends it.`)
