// Bundles this page with the same Metro configuration as the empty app.
module.exports = require('../emptyApp/metro.config.js')
