const preset = require('jest-expo/jest-preset')

// Jest reads the path of its folder as a pattern, and would only say that there are no tests.
if (/[()]/.test(__dirname))
  throw new Error(`Jest finds no tests in a folder with "(" or ")" in its path: ${__dirname}`)

// Patients live west of Greenwich, where a date that is read as midnight in UTC shows as the day before.
process.env.TZ = 'America/Los_Angeles'

const [transformer, options] = Object.values(preset.transform).find(
  transform => Array.isArray(transform) && transform[0] === 'babel-jest',
)

module.exports = {
  preset: 'jest-expo',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // Screens are loaded by import(), which Jest only runs as require.
  transform: {
    // Some libraries end their files in .mjs.
    '\\.m?[jt]sx?$': [transformer, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }],
    // Comes last: the first pattern that fits is taken.
    ...preset.transform,
  },
  // On a new machine a test may first wait until the libraries that it loads have been transformed.
  testTimeout: 120_000,
  testMatch: ['<rootDir>/{app,backend,experiences,packages}/**/*.test.{ts,tsx}'],
  // Many libraries ship only ES modules, so everything is transformed but what the transformer itself uses.
  transformIgnorePatterns: [
    '/node_modules/(@babel|@react-native/babel-preset|react-native-reanimated/plugin|react-native-worklets/plugin)/',
  ],
}
