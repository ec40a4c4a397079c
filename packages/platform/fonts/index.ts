/** Phones carry the fonts in the build (see "plugins" in app/app.json): there is nothing to wait for. */
export const loadFonts = () => Promise.resolve()
