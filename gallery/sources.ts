/// <reference types="expo/types/metro-require" />
import { uniqueBy } from '@zelto/utils/collections'

export interface Property {
  name: string
  isOptional: boolean
  type: string
  comment: string
}

/**
 * Which key is there tells the three kinds apart: `expand` looks for `members`, then `all`, and
 * takes the rest for a name.
 */
type Type = { members: Property[] } | { all: Type[] } | { name: string; given: Type[] }

/** What `sourceTransformer.js` has each source export. */
interface Notes {
  components: { name: string; isDefault: boolean; comment: string }[]
  /**
   * What a component takes is under "typeof Button", beside the types under their plain names.
   */
  types: Record<string, Type>
  /**
   * By the name used in the file; `name` is the exported one, or "default".
   */
  imports: Record<string, { from: string; name: string }>
}

// Whatever comes to stand in these folders is found at once.
const folders = {
  packages: require.context(
    '../packages',
    true,
    /^\.\/(?!icons|platform|tokens|translations|utils|wire)[^.]+\.tsx?$/,
  ),
  'experiences/src': require.context('../experiences/src', true, /^\.\/[^.]+\.tsx?$/),
  'app/components': require.context('../app/components', true, /^\.\/[^.]+\.tsx?$/),
  'gallery/pages': require.context('./pages', false, /\.tsx$/),
}

/** The sources by their paths: "packages/components/buttons/Button". */
const modules = new Map(
  Object.entries(folders).flatMap(([folder, context]) =>
    context
      .keys()
      .map(key => [`${folder}/${key.slice(2).replace(/\.tsx?$/, '')}`, context<{ sourceNotes: Notes }>(key)]),
  ),
)

const pathOf = (from: string, importer: string) =>
  from.startsWith('.')
    ? new URL(from, `file:///${importer}`).pathname.slice(1)
    : from
        .replace('@zelto/app/', 'app/')
        .replace('@zelto/experiences/', 'experiences/src/')
        .replace('@zelto/', 'packages/')

/**
 * Follows imports from file to file until one declares the type. A default import of `Button`
 * turns "typeof Button" into "typeof default" on the way. The path is returned too, because names
 * within the type have to be looked up where it stands.
 */
const findType = (name: string, path: string): { type: Type; path: string } | undefined => {
  const notes = modules.get(path)?.sourceNotes
  const type = notes?.types[name]
  if (type) return { type, path }
  const bare = name.replace('typeof ', '')
  const imported = notes?.imports[bare]
  return imported && findType(name.replace(bare, imported.name), pathOf(imported.from, path))
}

/** All that a type has, and the names of the types outside of the project that it has more from. */
const expand = (type: Type, path: string): (Property | string)[] => {
  if ('members' in type) return type.members
  if ('all' in type) return type.all.flatMap(part => expand(part, path))
  const { name, given } = type
  const found = findType(name, path)
  if (found) return expand(found.type, found.path)
  // The second type is kept as source text, such as "'size' | 'intent'". With the quotes, `size`
  // doesn't match 'fontSize'. Names of outside types stay, since their properties aren't known
  // here.
  if (name === 'Omit' || name === 'Pick') {
    const names = 'name' in given[1]! ? given[1].name : ''
    return expand(given[0]!, path).filter(
      part => typeof part === 'string' || names.includes(`'${part.name}'`) === (name === 'Pick'),
    )
  }
  // Of any other unknown generic type, only what it is given counts: `Wrapper<Props>` has the
  // properties of `Props`.
  if (given.length) return given.flatMap(part => expand(part, path))
  // A name that isn't imported either stands for a type that the caller chooses.
  const bare = name.replace('typeof ', '')
  return /^[A-Z]/.test(bare) && modules.get(path)!.sourceNotes.imports[bare] ? [bare] : []
}

const componentsIn = (path: string) => {
  // Paths outside `packages` have no library, so no index is found and all their components stay.
  const [, library] = /^packages\/(\w+)/.exec(path) ?? []
  // A library's index has what it offers to screens.
  const offered = modules.get(`packages/${library}/index`)
  return modules
    .get(path)!
    .sourceNotes.components.filter(({ name }) => !offered || name in offered)
    .map(({ name, isDefault, comment }) => {
      // Several parts of a type may declare the same property, which is listed once.
      const parts = uniqueBy(expand({ name: `typeof ${name}`, given: [] }, path), part =>
        typeof part === 'string' ? part : part.name,
      )
      const from = path.replace('experiences/src/', '@zelto/experiences/').replace('packages/', '@zelto/')
      return {
        name,
        comment,
        path,
        importLine: `import ${isDefault ? name : `{ ${name} }`} from '${from}'`,
        properties: parts.filter(part => typeof part !== 'string'),
        others: parts.filter(part => typeof part === 'string'),
      }
    })
}

export type Component = ReturnType<typeof componentsIn>[number]

/**
 * The gallery's pages are among the modules only for their imports, which `componentsOn` reads.
 */
export const components = [...modules.keys()]
  .filter(path => !path.startsWith('gallery/'))
  .flatMap(componentsIn)

/** The components that a page of the gallery imports. */
export const componentsOn = (page: string) => {
  // An unknown page has no imports and so gets an empty list.
  const path = `gallery/pages/${page}`
  const imported = Object.values(modules.get(path)?.sourceNotes.imports ?? {}).map(({ from }) =>
    pathOf(from, path),
  )
  return components.filter(component => imported.includes(component.path))
}
