// On Android 12 and 13, whoever leaves while the app starts would find the start picture above it for good, because the
// animation that takes it away never ends. There it goes without one. Needless with Expo 58.
const { insertInMainActivity } = require('./insertCode')

const WITHOUT_ANIMATION =
  '    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()'

// Below Expo's own line, which sets the animation.
module.exports = config =>
  insertInMainActivity(config, 'no-splash-animation', /@generated end expo-splashscreen/, WITHOUT_ANIMATION)
