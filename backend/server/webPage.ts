import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Language } from '../language'

/** Reads a page's script from a file in the folder of the calling module: `pageScript(import.meta.url, './forum.js')`. */
export const pageScript = (module: string, file: string) => readFileSync(new URL(file, module), 'utf8')

const TALK_TO_APP = pageScript(import.meta.url, './talkToApp.js')

export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`)

// The app's font is a dependency of packages/platform, so it's resolved from there.
const platformModules = createRequire(new URL('../../packages/platform/package.json', import.meta.url))

const fontFace = (weight: number) => {
  const file = platformModules.resolve(
    `@fontsource/source-sans-pro/files/source-sans-pro-latin-${weight}-normal.woff2`,
  )
  const address = `data:font/woff2;base64,${readFileSync(file, 'base64')}`
  return `@font-face { font-family: 'Source Sans Pro'; font-weight: ${weight}; src: url(${address}) }`
}

/** The pages look like the app, because most of them are shown within it. */
const STYLE = `
  ${[400, 600].map(fontFace).join('\n')}
  body { margin: 0; font: 18px/1.4 'Source Sans Pro', system-ui, sans-serif; color: #24262b; background: #f0f6fc; }
  main { max-width: 560px; margin: 0 auto; padding: 24px 20px 48px; overflow-wrap: anywhere; }
  header, nav { padding: 16px 20px; background: #e2f6ff; }
  header { font-weight: 600; }
  h1, h2 { margin: 0 0 16px; font-weight: 600; line-height: 1.2; text-wrap: balance; color: #16384c; }
  h1 { font-size: 28px; }
  h2 { margin-top: 32px; font-size: 20px; }
  p, form { margin: 0 0 16px; }
  a { color: #226ead; }
  ol { margin: 0 0 16px; padding-left: 28px; }
  ol li { padding: 4px 0 4px 4px; }
  ol li::marker { font-weight: 600; color: #226ead; }
  ul { margin: 0 0 24px; padding: 0; list-style: none; }
  ul li { padding: 14px 0; border-bottom: 1px solid #d6d9dd; }
  ul li:has(> a:only-child) { padding: 0; }
  li > a:only-child { display: flex; align-items: center; justify-content: space-between; gap: 12px;
    box-sizing: border-box; min-height: 52px; padding: 8px 0; text-decoration: none; }
  li > a:only-child::after { content: ''; flex: none; width: 8px; height: 8px; margin-right: 4px; rotate: 45deg;
    border: solid #8c949d; border-width: 2px 2px 0 0; }
  label { display: block; font-size: 16px; font-weight: 600; }
  input, textarea { display: block; box-sizing: border-box; width: 100%; min-height: 50px; margin-top: 6px;
    padding: 10px 12px; border: 1px solid #a8aeb6; border-radius: 7px; background: white; font: inherit;
    font-size: 18px; font-weight: 400; color: inherit; }
  textarea { min-height: 120px; resize: vertical; }
  button, .button { display: inline-block; box-sizing: border-box; min-height: 50px; padding: 12px 32px; border: 0;
    border-radius: 50px; background: #226ead; font: inherit; font-weight: 600; text-align: center;
    text-decoration: none; color: white; cursor: pointer; }
  button:disabled { background: #d6d9dd; color: #595e65; }
  :focus-visible { outline: 2px solid #226ead; outline-offset: 2px; }
  input:focus-visible, textarea:focus-visible { outline-offset: -1px; }
  .refused:not(:empty) { padding: 20px; border-radius: 20px; background: #fdd7dc; color: #86090b; }
  .standIn { padding: 12px 20px; border: 2px dashed #a8aeb6; font-size: 16px; color: #595e65; overflow-wrap: anywhere; }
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
