const body = { x: 5, y: 5, width: 22, height: 22, rx: 3 }

// Both are drawn with lines of 2 in a view box of 32 x 32.
export const bloodPressureMonitor = [body, 'M10.5 12h11M16.5 17h5']
export const bathroomScale = [{ ...body, strokeWidth: 1.8 }, 'M13 10.5h6']
