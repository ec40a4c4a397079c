// Restricts imports: a package imports only packages before it in this list, and only packages/platform may import its
// own dependencies. Within the app, the folders have an order, too.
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
/**
 * Those in one row may import each other. `readings` comes before them all, but needs two of the modules below.
 * Types may come from everywhere.
 */
const appFolders = [
  ['analytics', 'store'],
  ['navigation'],
  ['api', 'storage'],
  ['components', 'flags'],
  ['context'],
  ['actions'],
  ['controllers', 'screens'],
  ['registration'],
]
/** Modules of the app that import nothing of it. */
const appBase = ['constants', 'settings', 'api/endpoints', 'navigation/screenIds', 'store/actionTypes']

const platform = JSON.parse(readFileSync(new URL('packages/platform/package.json', import.meta.url), 'utf8'))
const platformOnly = Object.keys(platform.dependencies).join('|')

/** For each file only the last rule that fits it counts, so `more` comes on top of what holds for the whole package. */
const importRule = (name, files, ...more) => {
  const later = packages.slice(packages.indexOf(name) + 1).join('|')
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
    { regex: `^@zelto/${name}(/|$)`, message: 'Imports within a package are relative.' },
    { regex: '^(\\.\\./)+(packages|experiences|app)/', message: 'Import other packages by their names.' },
    { regex: '(^|/)backend(/|$)', message: 'The local back end is a development tool.' },
    ...more,
  )
  return { files, rules: { 'no-restricted-imports': ['error', { patterns }] } }
}

const packageRule = name =>
  importRule(name, [['experiences', 'app'].includes(name) ? `${name}/**` : `packages/${name}/**`])

const appFolderRule = (folders, index) => {
  const later = appFolders.slice(index + 1).flat()
  return {
    ...importRule('app', [`app/{${folders.join(',')}}/**`], {
      regex: `^(\\.\\./)+(${later.join('|')})/`,
      allowTypeImports: true,
      message: `${folders.join(' and ')} may not import folders that come later in the list.`,
    }),
    // Tests of screens show them as they are registered.
    excludeFiles: folders.includes('screens') ? ['**/*.test.tsx'] : [],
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
    ...packages.map(packageRule),
    ...appFolders.slice(0, -1).map(appFolderRule),
    importRule('app', [`app/{${appBase.join(',')}}.ts`], {
      regex: '^\\.',
      message: 'This module imports nothing of the app.',
    }),
    {
      files: ['app/**/*.tsx', 'experiences/**/*.tsx', 'packages/**/*.tsx'],
      excludeFiles: ['**/*.test.tsx'],
      rules: { 'react/jsx-no-literals': ['error', { noStrings: true, ignoreProps: true }] },
    },
  ],
}
