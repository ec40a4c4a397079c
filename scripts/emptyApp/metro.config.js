const { getDefaultConfig } = require('expo/metro-config')

// As the app has it.
const config = getDefaultConfig(process.cwd())
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

module.exports = config
