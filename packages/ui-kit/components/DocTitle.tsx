/** The title of a web page. A screen of the app has none. */
export const DocTitle = (_props: object) => null
