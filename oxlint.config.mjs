// Restricts imports: a package imports only packages before it in this list, and only packages/platform may import its
// own dependencies.
import { readFileSync } from 'node:fs'

const packages = [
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

const importRules = (name, index) => {
  const later = packages.slice(index + 1).join('|')
  const patterns = []
  if (later)
    patterns.push({
      regex: `^(@zelto/|(\\.\\./){2,})(${later})(/|$)`,
      message: `${name} may not import packages that come later in the list.`,
    })
  if (name !== 'platform')
    patterns.push({ regex: `^(${platformOnly})(/|$)`, message: 'Import it through @zelto/platform.' })
  if (name !== 'translations')
    patterns.push({
      regex: '^@zelto/translations/catalogs/',
      message: 'A text alone comes without its Spanish.',
    })
  patterns.push(
    { regex: '^(\\.\\./)+(packages|experiences|app)/', message: 'Import other packages by their names.' },
    { regex: '(^|/)backend(/|$)', message: 'The local back end is a development tool.' },
  )
  return {
    files: [['experiences', 'app'].includes(name) ? `${name}/**` : `packages/${name}/**`],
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
    // Only matters with the React compiler, which this project doesn't use.
    'react/preserve-manual-memoization': 'off',
    'typescript/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
  },
  ignorePatterns: ['**/dist/**'],
  overrides: [
    ...packages.map(importRules),
    {
      files: ['app/**/*.tsx', 'experiences/**/*.tsx', 'packages/**/*.tsx'],
      excludeFiles: ['**/*.test.tsx'],
      rules: { 'react/jsx-no-literals': ['error', { noStrings: true, ignoreProps: true }] },
    },
  ],
}
