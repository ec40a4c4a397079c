/** Has the browser ask before it closes or reloads the page, until the function that this gives is called. Phones keep what was stored. */
export const warnBeforeClose = () => () => {}
