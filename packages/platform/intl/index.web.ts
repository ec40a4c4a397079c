// Browsers need no polyfills for Intl.
export {}
