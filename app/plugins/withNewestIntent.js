// Android may end the app in the background, and remembers with what it was opened long ago. It opens the app with that
// first, and hands over the link or the notification that was pressed just now before any JavaScript runs. So the first one
// is forgotten, and the new one stands in its place until the JavaScript asks for it. Expo 58 still needs this.
const { insertInMainActivity } = require('./insertCode')

const FORGET_OLD = `    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = android.content.Intent()
    }`

// While the app still loads, nobody else tells the library for notifications. If it hears of one twice, `push` drops that.
const KEEP_NEW = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onCreate(this, null)
    super.onNewIntent(intent)
  }
`

module.exports = config => {
  const forgetting = insertInMainActivity(config, 'forget-old-intent', /super\.onCreate\(/, FORGET_OLD)
  return insertInMainActivity(forgetting, 'keep-new-intent', /override fun onCreate\(/, KEEP_NEW)
}
