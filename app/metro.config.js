const { getSentryExpoConfig } = require('@sentry/react-native/metro')

// Expo's own, which also gives each bundle and its source map an id: by it crash reports find the lines of the code.
const config = getSentryExpoConfig(__dirname)
// The browser's fonts.
config.resolver.assetExts.push('woff2')
// A module runs when something in it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

config.resolver.resolveRequest = (context, name, platform) => {
  // Records the pages of a browser. The phones' crash reporter imports it, but can't use it. From its next version on, the
  // package is called @sentry/replay.
  if (/^@sentry(-internal)?\/replay/.test(name)) return { type: 'empty' }
  // Imported as an ES module and as a CommonJS module, it would be in the bundle twice.
  if (name.startsWith('@sentry/core'))
    return context.resolveRequest({ ...context, isESMImport: true }, name, platform)
  // The whole package is also a server for GraphQL. The app only reads and writes queries.
  if (name === 'graphql') return context.resolveRequest(context, 'graphql/language', platform)
  // It imports all of react-native-web, and so would run every component when the app starts. With Expo 59 its name
  // ends in "index.js".
  if (
    name.startsWith('react-native-web/dist/index') &&
    context.originModulePath.includes('styled-components')
  )
    return { type: 'sourceFile', filePath: `${__dirname}/reactNativeOnDemand.js` }
  return context.resolveRequest(context, name, platform)
}

module.exports = config
