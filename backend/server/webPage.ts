import { readFileSync } from 'node:fs'
import type { Language } from '../language'

/** The script of a page, from a file beside the code that makes the page: `pageScript(import.meta.url, './forum.js')`. */
export const pageScript = (module: string, file: string) => readFileSync(new URL(file, module), 'utf8')

const TALK_TO_APP = pageScript(import.meta.url, './talkToApp.js')

export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

const STYLE = `
  body { margin: 0; font: 17px/1.5 'Source Sans Pro', system-ui, sans-serif; color: #28313b; }
  main { max-width: 598px; margin: 0 auto; padding: 20px; overflow-wrap: anywhere; }
  header, nav { background: #0d4681; color: white; padding: 12px 20px; }
  a { color: #226ead; }
  button, textarea, input { font: inherit; }
  textarea { width: 100%; box-sizing: border-box; min-height: 120px; }
`

interface WebPage {
  language: Language
  title: string
  /** HTML. */
  body: string
  script?: string
  style?: string
}

/** A page of the website, or of a service outside. */
export const webPage = ({ language, title, body, script = '', style = '' }: WebPage) => `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${STYLE}${style}</style>
</head>
<body>
${body}
<script>${script}</script>
<script>${TALK_TO_APP}</script>
</body>
</html>`
