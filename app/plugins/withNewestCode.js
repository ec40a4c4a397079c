// Gradle, which builds for Android, skips a task if nothing has changed that the task depends on. Two tasks don't name all of it,
// so the next release could run old code. Now they always run:
// - "createBundle…" bundles the code, but only names the folder `app`, not `packages` and `experiences` (BundleHermesCTask.kt).
//   Needed with every version.
// - "create…UpdatesResources" writes down the time of the build. With that of an earlier one, phones would go on with an update
//   over the air that came between the two (ExpoUpdatesPlugin.kt). Needless with Expo 58.
const { insertInAppBuildGradle } = require('./insertCode')

const ALWAYS_RUN = `tasks.configureEach { task ->
    if (task.name ==~ /createBundle.+|create.+UpdatesResources/) task.outputs.upToDateWhen { false }
}`

module.exports = config => insertInAppBuildGradle(config, 'newest-code', /^android \{/, ALWAYS_RUN)
