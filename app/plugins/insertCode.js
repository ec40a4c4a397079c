const { CodeGenerator, withAppDelegate, withMainActivity } = require('expo/config-plugins')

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

exports.insertInMainActivity = insertWith(withMainActivity)
exports.insertInAppDelegate = insertWith(withAppDelegate)
