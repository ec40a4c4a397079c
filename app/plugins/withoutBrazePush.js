// Braze shows the programme's messages, and would also take care of push notifications, which this app gets through Expo.
// On Android each notification reaches only one service of an app. That of Braze comes before Expo's, so it is taken out here.
// On iPhones `autolinking` in app/package.json leaves out what would prepare Braze for notifications whenever the app starts.
// Needed with every version.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest

const SERVICE = 'com.braze.push.BrazeFirebaseMessagingService'

module.exports = config =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const manifest = ensureToolsAvailable(modResults)
    const application = getMainApplicationOrThrow(manifest)
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE)
    application.service = [...others, { $: { 'android:name': SERVICE, 'tools:node': 'remove' } }]
    return { ...rest, modResults: manifest }
  })
