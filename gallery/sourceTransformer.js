// The bundler's transformer, with one addition: what screens are made of also exports notes on its source, and the
// gallery's samples get their code. So the gallery tells what is written now.
const { parse } = require('@babel/parser')
const upstream = require('@expo/metro-config/babel-transformer')

const partsOf = node =>
  Object.values(node)
    .flat()
    .filter(part => typeof part?.type === 'string')

/** What statements declare, by name. */
const declarationsIn = statements =>
  new Map(
    statements.flatMap(statement => {
      const declared = statement.declaration ?? statement
      const nodes = declared.declarations ?? [declared]
      return nodes.filter(({ id }) => id?.name).map(node => [node.id.name, { node, statement }])
    }),
  )

const commentOf = ({ leadingComments = [] }) =>
  (leadingComments.findLast(({ value }) => value.startsWith('*'))?.value ?? '')
    .replace(/^[\s*]+/gm, ' ')
    .trim()

/**
 * A file's components and types, and where it has others from. A type is its `members`, `all` of several types, or the
 * `name` of one that stands elsewhere, with the types that it is given. "typeof Button" is the type of what a Button takes.
 */
const notesOf = (statements, textOf) => {
  const declarations = declarationsIn(statements)

  /** "keyof typeof SIZES" says little: its keys do. */
  const withKeys = text =>
    text.replace(/keyof typeof (\w+)/g, (all, name) => {
      const init = declarations.get(name)?.node.init
      const object = init && [init, ...partsOf(init)].find(({ type }) => type === 'ObjectExpression')
      return object?.properties.map(({ key }) => `'${key?.name ?? key?.value}'`).join(' | ') ?? all
    })

  const readMembers = nodes => ({
    members: nodes
      .filter(({ key }) => key)
      .map(node => ({
        name: textOf(node.key),
        isOptional: !!node.optional,
        type: node.typeAnnotation ? withKeys(textOf(node.typeAnnotation.typeAnnotation)) : 'function',
        comment: commentOf(node),
      })),
  })

  const readType = node => {
    if (node.type === 'TSTypeLiteral') return readMembers(node.members)
    if (node.type === 'TSIntersectionType') return { all: node.types.map(readType) }
    const name = textOf(node.typeName ?? node.expression ?? node)
    return { name, given: node.typeParameters?.params.map(readType) ?? [] }
  }

  /** What a component takes. Of one that a function makes, that function and its arguments tell. */
  const readTaken = node => {
    if (node.params) {
      const inner = node.body.type === 'BlockStatement' ? node.body.body : []
      const made = declarationsIn(inner).get(inner.at(-1)?.argument?.name)?.node.init
      if (made) return readTaken(made)
      const annotation = node.params[0]?.typeAnnotation
      return annotation ? readType(annotation.typeAnnotation) : { members: [] }
    }
    if (node.callee) {
      const types = node.typeParameters?.params ?? []
      return { all: [...types.map(readType), ...[node.callee, ...node.arguments].map(readTaken)] }
    }
    // "icons.Error" isn't what this file declares as "Error".
    const name = node.name ?? (declarations.has(node.property?.name) ? undefined : node.property?.name)
    return name ? { name: `typeof ${name}`, given: [] } : { members: [] }
  }

  const notes = { components: [], types: {}, imports: {} }
  const fallback = statements.find(({ type }) => type === 'ExportDefaultDeclaration')?.declaration.name
  for (const [name, { node, statement }] of declarations) {
    const made = node.params ? node : node.init
    if (node.type === 'TSInterfaceDeclaration')
      notes.types[name] = { all: [readMembers(node.body.body), ...(node.extends ?? []).map(readType)] }
    else if (node.type === 'TSTypeAliasDeclaration') notes.types[name] = readType(node.typeAnnotation)
    else if (made?.params || made?.callee) {
      notes.types[`typeof ${name}`] = readTaken(made)
      const isDefault = name === fallback
      if (isDefault) notes.types['typeof default'] = notes.types[`typeof ${name}`]
      const isExported = isDefault || statement.type === 'ExportNamedDeclaration'
      if (isExported && /^[A-Z].*[a-z]/.test(name) && made.callee?.name !== 'createContext')
        notes.components.push({ name, isDefault, comment: commentOf(statement) })
    }
  }
  for (const { type, source, specifiers } of statements)
    if (type === 'ImportDeclaration')
      for (const { local, imported } of specifiers)
        notes.imports[local.name] = { from: source.value, name: imported?.name ?? 'default' }
  return notes
}

const samplesIn = node =>
  node.type === 'ArrowFunctionExpression' && !node.params.length ? [node] : partsOf(node).flatMap(samplesIn)

/** The source of a page, in which each sample has its `code`: what it draws, after all that it needs of the file. */
const withCode = (source, statements, textOf) => {
  const [pages, others] = [true, false].map(isPage =>
    statements.filter(({ type }) => (type === 'ExportNamedDeclaration') === isPage),
  )
  const declarations = [...declarationsIn(others)].filter(([name]) => name !== 'styles')

  const codeOf = text => {
    const needed = new Set()
    const need = text => {
      for (const [name, { statement }] of declarations)
        if (!needed.has(statement) && new RegExp(`\\b${name}\\b`).test(text)) {
          needed.add(statement)
          need(textOf(statement))
        }
    }
    need(text)
    const [indent = ''] = [...text.matchAll(/(?<=\n) *(?=\S)/g)].flat().sort()
    const drawn = text.replaceAll(`\n${indent}`, '\n')
    return [...others.filter(statement => needed.has(statement)).map(textOf), drawn].join('\n\n')
  }

  return pages
    .flatMap(samplesIn)
    .reverse()
    .reduce((text, { start, end, body }) => {
      const code = JSON.stringify(codeOf(textOf(body)))
      return `${text.slice(0, start)}Object.assign(${text.slice(start, end)}, { code: ${code} })${text.slice(end)}`
    }, source)
}

module.exports = {
  ...upstream,
  transform: args => {
    const { filename, src } = args
    // From the gallery's folder.
    if (!/^(\.\.[\\/](app|experiences|packages(?!.icons))|pages)[\\/].*\.tsx?$/.test(filename))
      return upstream.transform(args)
    const isTsx = filename.endsWith('x')
    const { body } = parse(src, {
      sourceType: 'module',
      plugins: isTsx ? ['typescript', 'jsx'] : ['typescript'],
    }).program
    const textOf = ({ start, end }) => src.slice(start, end)
    const shown = isTsx && filename.startsWith('pages') ? withCode(src, body, textOf) : src
    return upstream.transform({
      ...args,
      // Not among what `import * as` lists: pages show all that some files export.
      src: `${shown}\nObject.defineProperty(exports, 'sourceNotes', { value: ${JSON.stringify(notesOf(body, textOf))} })`,
    })
  },
}
