// iPhones keep answers in a file, where they could be read after the logout, whatever the request says about it. So all
// requests go through a session without a cache, which is otherwise like Expo's own. Needed with every version.
const { insertInAppDelegate } = require('./insertCode')

// Expo makes the session on a thread of its own: without "@Sendable" Swift 6 would end the app there.
const WITHOUT_CACHE = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider { @Sendable in
      let configuration = URLSessionConfiguration.default
      configuration.httpCookieAcceptPolicy = .always
      configuration.urlCache = nil
      return configuration
    }`

module.exports = config =>
  insertInAppDelegate(config, 'no-kept-answers', /let delegate = ReactNativeDelegate\(\)/, WITHOUT_CACHE)
