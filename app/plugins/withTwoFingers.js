// Two fingers on something that scrolls can make Android throw an error, which would end the app. Needless with
// React Native 0.87.
const { insertInMainActivity } = require('./insertCode')

const GO_ON = `  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      if (error.message?.contains("pointerIndex") != true) throw error
      true
    }
`

module.exports = config => insertInMainActivity(config, 'two-fingers', /override fun onCreate\(/, GO_ON)
