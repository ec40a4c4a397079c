const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
// The browser's fonts.
config.resolver.assetExts.push('woff2')
config.transformer.babelTransformerPath = require.resolve('./sourceTransformer')

module.exports = config
