const {
  CodeGenerator,
  withAppBuildGradle,
  withAppDelegate,
  withMainActivity,
} = require('expo/config-plugins')

/** Inserts code above the line that `anchor` finds. Stops the build if there is no such line any more. */
const insertWith = withFile => (config, tag, anchor, newSrc) =>
  withFile(config, ({ modResults, ...rest }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      tag,
      anchor,
      newSrc,
      offset: 0,
      comment: '  //',
    })
    return { ...rest, modResults: { ...modResults, contents } }
  })

exports.insertInAppBuildGradle = insertWith(withAppBuildGradle)
exports.insertInMainActivity = insertWith(withMainActivity)
exports.insertInAppDelegate = insertWith(withAppDelegate)
