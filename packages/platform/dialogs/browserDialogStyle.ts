/**
 * Holds the look of browser dialogs as one style sheet and puts it into the page's head when it is
 * first needed. The class names must match those that `createDialogElement` sets, including a
 * button's style, such as "cancel". `flow-root` keeps the margins of the texts inside `.contents`;
 * otherwise a press on such a margin would hit the `<dialog>` itself and count as one on the
 * backdrop. A window 320 px wide gives a dialog of 272 px, and from 348 px on it stays at 300.
 */
const STYLE = `
.system-dialog { border: 0; border-radius: 14px; padding: 0; width: min(300px, calc(100vw - 48px)); max-height: 80vh;
  font: 16px/1.4 "Source Sans Pro", -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, sans-serif;
  color: #1c1c1e; background: #fff; text-align: center; box-shadow: 0 12px 40px #0004; overflow: hidden auto }
.system-dialog::backdrop { background: #0006 }
.system-dialog .contents { display: flow-root }
.system-dialog h2 { font-size: 18px; margin: 20px 16px 4px; overflow-wrap: anywhere }
.system-dialog p { font-size: 16px; margin: 0 16px 4px; white-space: pre-line; overflow-wrap: anywhere }
.system-dialog p:first-child { margin-top: 20px }
.system-dialog input { box-sizing: border-box; width: calc(100% - 32px); min-height: 48px; margin-top: 12px;
  padding: 8px 12px; border: 1px solid #8e8e93; border-radius: 8px; background: #fff; font: inherit; color: inherit }
.system-dialog .buttons { display: flex; flex-flow: row wrap; gap: 1px; background: #d1d1d6 }
.system-dialog .stacked { flex-direction: column }
.system-dialog * + .buttons { margin-top: 16px; border-top: 1px solid #d1d1d6 }
.system-dialog button { flex: 1 0 auto; width: max-content; min-width: 40%; max-width: 100%; min-height: 48px;
  padding: 8px 16px; border: 0; background: #fff; font: inherit; color: #0062cc; cursor: pointer }
.system-dialog .stacked button { width: auto }
.system-dialog button:focus-visible { outline: 2px solid #0062cc; outline-offset: -4px; border-radius: 8px }
.system-dialog input:focus-visible { outline: 2px solid #0062cc; outline-offset: -1px }
.system-dialog .cancel { font-weight: 600 }
.system-dialog .destructive { color: #c4261d }
`

/**
 * Marks the `<style>` element, so that later calls find it.
 */
const STYLE_ID = 'system-dialog-style'

/** Adds the style sheet of `createDialogElement` to the page, unless the page has it already. */
export const addDialogStyle = () => {
  // Runs for each new dialog, and without this check each would add another copy.
  if (document.getElementById(STYLE_ID)) return
  const element = Object.assign(document.createElement('style'), { id: STYLE_ID, textContent: STYLE })
  document.head.append(element)
}
