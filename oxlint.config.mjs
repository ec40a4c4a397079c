// The walls: a room imports only the rooms before it, and what packages/platform depends on is imported only there.
import { readFileSync } from 'node:fs'

const rooms = [
  'platform',
  'wire',
  'translations',
  'tokens',
  'utils',
  'icons',
  'theme',
  'ui-kit',
  'components',
  'forms',
  'chat',
  'experiences',
  'app',
]
const platform = JSON.parse(readFileSync(new URL('packages/platform/package.json', import.meta.url), 'utf8'))
const platformOnly = Object.keys(platform.dependencies).join('|')

const wall = (room, place) => {
  const above = rooms.slice(place + 1).join('|')
  const patterns = []
  if (above)
    patterns.push({
      regex: `^(@zelto/|(\\.\\./){2,})(${above})(/|$)`,
      message: `${room} stands below.`,
    })
  if (room !== 'platform')
    patterns.push({ regex: `^(${platformOnly})(/|$)`, message: 'Import it through @zelto/platform.' })
  patterns.push(
    { regex: '^(\\.\\./)+(packages|experiences|app)/', message: 'Import other rooms by their names.' },
    { regex: '(^|/)backend(/|$)', message: 'The local back end is a development tool.' },
  )
  return {
    files: [['experiences', 'app'].includes(room) ? `${room}/**` : `packages/${room}/**`],
    rules: { 'no-restricted-imports': ['error', { patterns }] },
  }
}

export default {
  plugins: ['react', 'import', 'typescript', 'unicorn', 'oxc', 'jest'],
  categories: { correctness: 'error' },
  rules: {
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'import/no-cycle': 'error',
    // Speaks of a compiler that this project doesn't use.
    'react/preserve-manual-memoization': 'off',
    'typescript/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
  },
  ignorePatterns: ['**/dist/**'],
  overrides: [
    ...rooms.map(wall),
    {
      files: ['app/**/*.tsx', 'experiences/**/*.tsx', 'packages/**/*.tsx'],
      excludeFiles: ['**/*.test.tsx'],
      rules: { 'react/jsx-no-literals': ['error', { noStrings: true, ignoreProps: true }] },
    },
  ],
}
