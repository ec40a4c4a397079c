/** Windows up to this width get the layout for phones. */
export const MOBILE_STANDARD_BREAKPOINT = 530

export const isWindowSm = (width: number) => width <= 320
export const isWindowMd = (width: number) => width > 320 && width <= 929
export const isWindowLg = (width: number) => width > 929 && width <= 1281
export const isWindowXL = (width: number) => width > 1281
