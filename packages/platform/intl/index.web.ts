// Browsers have all of Intl that texts need.
export {}
