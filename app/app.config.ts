// Adds to app.json what differs from build to build (README.md, "A release"). It comes from environment variables, which Expo
// also reads from app/.env. Gradle and Xcode run this file once more for the app that they build: what was only exported for
// `expo prebuild` is missing then.
import type { NativeConfiguration } from '@zelto/platform/configuration/types'
import type { ConfigContext, ExpoConfig } from 'expo/config'

/**
 * All settings that end in the app. Whoever has it can read them, so none is a secret. A build for production stops without
 * those that are needed, and warns if others are missing that it is expected to have.
 */
const APP_SETTINGS: Record<keyof NativeConfiguration, 'needed' | 'expected' | 'optional'> = {
  URL_ENVIRONMENT: 'needed',
  ALGOLIA_APP_ID: 'needed',
  ALGOLIA_SEARCH_KEY: 'needed',
  LAUNCHDARKLY_KEY_PRODUCTION: 'needed',
  AMPLITUDE_API_KEY: 'expected',
  BRAZE_API_KEY_ANDROID: 'expected',
  BRAZE_API_KEY_IOS: 'expected',
  BRAZE_ENDPOINT: 'expected',
  SENTRY_DSN_ANDROID: 'expected',
  SENTRY_DSN_IOS: 'expected',
  ZENDESK_URL: 'expected',
  LAUNCHDARKLY_KEY_STAGING: 'optional',
  LAUNCHDARKLY_KEY_LOCALHOST: 'optional',
  WEBSITE_URL: 'optional',
  ENROLLMENT_URL: 'optional',
  OUTSIDE_URL: 'optional',
  PN_URL: 'optional',
  NOTIFICATION_SERVICE_ID: 'optional',
  DEBUG_MODE: 'optional',
}

/** What only the build itself uses. The app mustn't get it: the token is a secret. */
const BUILD_SETTINGS = ['LINK_HOSTS', 'SENTRY_AUTH_TOKEN', 'SENTRY_ORG', 'SENTRY_PROJECT']

const ENVIRONMENTS = ['PRODUCTION', 'STAGING', 'LOCALHOST']

const GUIDE = 'README.md explains them under "A release".'
// Each command reads the configuration several times.
let hasWarned = false

/** Stops a build for production that lacks what it needs, and names what else is missing. */
const checkProduction = (settings: Record<string, string>, googleServicesFile?: string) => {
  const missing = (importance: 'needed' | 'expected') =>
    Object.entries(APP_SETTINGS)
      .filter(([name, itsImportance]) => itsImportance === importance && !settings[name])
      .map(([name]) => name)

  const needed = missing('needed').join(', ')
  const others = [
    ...missing('expected'),
    ...BUILD_SETTINGS.filter(name => !process.env[name]),
    ...(googleServicesFile ? [] : ['googleServicesFile']),
  ].join(', ')
  if (needed)
    throw new Error(`A build for production needs ${needed}. Also missing: ${others || 'nothing'}. ${GUIDE}`)
  if (hasWarned) return
  hasWarned = true
  if (others) console.warn(`Missing in this build for production: ${others}. ${GUIDE}`)
  if (settings.DEBUG_MODE)
    console.warn('With DEBUG_MODE, even with "false", every patient gets the debug menu.')
}

export default ({ config }: ConfigContext): Partial<ExpoConfig> => {
  const { LINK_HOSTS, SENTRY_AUTH_TOKEN, SENTRY_ORG, SENTRY_PROJECT } = process.env

  // A release, or an update over the air, that looks for the local back end (app.json) would lock everybody out. Expo bundles
  // both with this NODE_ENV. The other variable says that it has read app/.env: some of its tools run this file without.
  const isRelease = process.env.NODE_ENV === 'production' && '__EXPO_ENV_LOADED' in process.env
  if (isRelease && !process.env.URL_ENVIRONMENT)
    throw new Error(`A release needs URL_ENVIRONMENT: one of ${ENVIRONMENTS.join(', ')}. ${GUIDE}`)

  const settings: Record<string, string> = { ...config.extra }
  for (const name of Object.keys(APP_SETTINGS)) {
    const value = process.env[name]
    if (value) settings[name] = value
  }
  const environment = settings.URL_ENVIRONMENT!
  if (!ENVIRONMENTS.includes(environment))
    throw new Error(`URL_ENVIRONMENT is "${environment}", and not one of ${ENVIRONMENTS.join(', ')}`)
  if (environment === 'PRODUCTION') checkProduction(settings, config.android?.googleServicesFile)

  const hosts = LINK_HOSTS?.match(/[^\s,]+/g) ?? []
  const { android, ios, plugins = [] } = config
  return {
    ...config,
    extra: settings,
    android: {
      ...android,
      intentFilters: android?.intentFilters?.flatMap(filter => [
        filter,
        ...hosts.map(host => ({ ...filter, data: { scheme: 'https', host } })),
      ]),
    },
    ios: {
      ...ios,
      associatedDomains: [...(ios?.associatedDomains ?? []), ...hosts.map(host => `applinks:${host}`)],
    },
    // Uploads the source map of each release build, which fails without the token. The upload itself finds that in app/.env.
    plugins: SENTRY_AUTH_TOKEN
      ? [...plugins, ['@sentry/react-native', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]]
      : plugins,
  }
}
