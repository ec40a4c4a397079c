const { CodeGenerator, withMainActivity } = require('expo/config-plugins')

/** Inserts code above the line that `anchor` finds. Stops the build if there is no such line any more. */
exports.insertInMainActivity = (config, tag, anchor, newSrc) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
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
