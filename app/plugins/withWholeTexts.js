// From Android 15 on, React Native measures a text otherwise than Android draws it, and the last letter or word of a short
// one may be missing: "Take" in place of "Take half". Needless with React Native 0.89.
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

module.exports = config =>
  withAndroidStyles(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: assignStylesValue(modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    }),
  }))
