const { getDefaultConfig } = require('expo/metro-config')
const { passOn } = require('tsx/cjs/api').require('../e2e/passOn.ts', __filename)

const config = getDefaultConfig(__dirname)
// The browser's fonts.
config.resolver.assetExts.push('woff2')
config.transformer.babelTransformerPath = require.resolve('./sourceTransformer')
// The pages for staff ask their own server for what the local back end has.
config.server.enhanceMiddleware = middleware => (request, response, next) =>
  passOn(process.env.EXPO_PUBLIC_WEBSITE_URL, request, response) || middleware(request, response, next)

module.exports = config
