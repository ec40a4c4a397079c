/** Whether the address is that of a web portal's page. All others show the gallery. */
export const isPortal = /^\/(enrollment|staff|zeltopedia)\//.test(window.location.pathname)
