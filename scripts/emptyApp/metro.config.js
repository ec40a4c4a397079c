const { getDefaultConfig } = require('expo/metro-config')

// As the app has it.
const config = getDefaultConfig(__dirname)
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

module.exports = config
