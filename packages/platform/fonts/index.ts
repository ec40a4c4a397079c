/** On phones the fonts are part of the build (see "plugins" in app/app.json). */
export const loadFonts = () => Promise.resolve()
