import { existsSync, readdirSync, readFileSync } from 'node:fs'
import * as queryFields from '@zelto/utils/queryFields'
import { parse, validate } from 'graphql'
import { schema } from './graphql'

/** `shared` has the texts that queries include, by their names. */
const queriesIn = (source: string, shared: Record<string, string> = {}) =>
  [...source.matchAll(/\bgql\s*\(?\s*`([^`]*)`/g)].map(match =>
    match[1]!.replace(/\$\{(\w+)\}/g, (_, name: string) => shared[name]!),
  )
const faultsOf = (query: string) => validate(schema, parse(query)).map(({ message }) => message)

test('every query of the app fits the schema', () => {
  const sources = ['app', 'experiences', 'packages']
    .filter(folder => existsSync(folder))
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${String(file)}`))
    .filter(file => /\.tsx?$/.test(file) && !/node_modules|dist/.test(file))
  expect(sources).toContain('app/index.ts')
  const faults = sources.flatMap(file =>
    queriesIn(readFileSync(file, 'utf8'), { ...queryFields })
      .flatMap(faultsOf)
      .map(fault => `${file}: ${fault}`),
  )
  expect(faults).toEqual([])

  const [wrong] = queriesIn('const QUERY = gql`query Wrong { patientUser { zeltoId shoeSize } }`')
  expect(faultsOf(wrong!)).toEqual(['Cannot query field "shoeSize" on type "PatientUser".'])
})
