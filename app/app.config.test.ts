/*
 * Checks how the build configuration turns environment variables into settings, errors and
 * warnings. Most tests call the configuration function in this process through `configWith`, which
 * swaps the whole environment; one runs Expo's command line as a child process instead. The
 * production test depends on its order of calls, because app.config.ts warns only once for as long
 * as the module is loaded.
 */
import { spawnSync } from 'node:child_process'
import createConfig from './app.config'
import { expo } from './app.json'

const NEEDED = { ALGOLIA_APP_ID: 'id', ALGOLIA_SEARCH_KEY: 'search', LAUNCHDARKLY_KEY_PRODUCTION: 'flags' }
const PRODUCTION = { URL_ENVIRONMENT: 'PRODUCTION', ...NEEDED }

/**
 * Read while the file loads, before `configWith` replaces `process.env`, so that the child process
 * gets the machine's real variables.
 */
const systemEnvironment = process.env

const configWith = (environment: Record<string, string>) => {
  // Replaces the whole object, so a variable that is set on the machine can't change a result.
  // NODE_ENV is gone as well, which keeps the check for releases out of these calls.
  jest.replaceProperty(process, 'env', environment as NodeJS.ProcessEnv)
  return createConfig({ config: expo } as never)
}
const warn = jest.spyOn(console, 'warn').mockImplementation()

test('without settings a build is for the local back end, as app.json has it', () => {
  expect(configWith({ ALGOLIA_APP_ID: '', LINK_HOSTS: '', PATH: '/bin' })).toEqual(expo)
})

test('a release can only be bundled once its back end is named', () => {
  // Gradle and Xcode call Expo like this.
  const call =
    'export:embed --platform android --dev false --entry-file index.ts --bundle-output dist/release.js'
  // The empty URL_ENVIRONMENT is spread last and so beats one from the machine, while
  // EXPO_NO_DOTENV keeps app/.env from supplying another.
  const settings = { EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', URL_ENVIRONMENT: '' }
  const bundling = spawnSync(process.execPath, [require.resolve('expo/bin/cli'), ...call.split(' ')], {
    cwd: __dirname,
    env: { ...systemEnvironment, NODE_ENV: 'production', ...settings },
    encoding: 'utf8',
  })
  expect(bundling).toMatchObject({ status: 1, stderr: expect.stringContaining('needs URL_ENVIRONMENT') })
})

test('production stops without what it needs, and only names the rest', () => {
  for (const name of Object.keys(NEEDED))
    expect(() => configWith({ ...PRODUCTION, [name]: '' })).toThrow(
      new RegExp(`needs ${name}\\. Also missing: AMPLITUDE_API_KEY`),
    )
  expect(() => configWith({ URL_ENVIRONMENT: 'production' })).toThrow('"production"')
  // The calls above threw before `hasWarned` was set, so the next one can still warn.
  expect(warn).not.toHaveBeenCalled()

  const settings = { ...PRODUCTION, DEBUG_MODE: 'false' }
  // SENTRY_ORG is set here, so the expected warning skips it between SENTRY_AUTH_TOKEN and
  // SENTRY_PROJECT. DEBUG_MODE is a string that isn't empty, so even "false" brings the second
  // warning.
  expect(configWith({ ...settings, SENTRY_ORG: 'zelto' }).extra).toEqual(settings)
  expect(warn.mock.calls).toEqual([
    [
      expect.stringMatching(
        /SENTRY_DSN_IOS.+LINK_HOSTS, SENTRY_AUTH_TOKEN, SENTRY_PROJECT, googleServicesFile\./,
      ),
    ],
    [expect.stringContaining('debug menu')],
  ])
})

test('the app gets its own settings, and no secret', () => {
  const settings = { URL_ENVIRONMENT: 'STAGING', AMPLITUDE_API_KEY: 'events' }
  const uploads = { SENTRY_AUTH_TOKEN: 'secret', SENTRY_ORG: 'zelto', SENTRY_PROJECT: 'phones' }
  const config = configWith({ ...settings, ...uploads, LINK_HOSTS: 'a.example, b.example', OTHER: 'secret' })

  expect(config.extra).toEqual(settings)
  expect(JSON.stringify(config)).not.toContain('secret')
  expect(config.plugins).toEqual([
    ...expo.plugins,
    ['@sentry/react-native', { organization: 'zelto', project: 'phones' }],
  ])
  expect(config.ios?.associatedDomains).toEqual([
    ...expo.ios.associatedDomains,
    'applinks:a.example',
    'applinks:b.example',
  ])
  // Copies for the hosts directly follow the filter that they come from, so this list fits only
  // while app.json has a single filter.
  expect(config.android?.intentFilters).toMatchObject([
    ...expo.android.intentFilters,
    { autoVerify: true, data: { scheme: 'https', host: 'a.example' } },
    { autoVerify: true, data: { scheme: 'https', host: 'b.example' } },
  ])
})
