import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { fileURLToPath } from 'node:url'
import type { ComponentSchema, PropTypeAnnotation, SchemaType } from '@react-native/codegen/lib/CodegenSchema'
import { dependencies } from '../../packages/platform/package.json'

// What the phones' builds read the specifications with. It has no types.
const { combineSchemasInFileList } = createRequire(import.meta.url)(
  '@react-native/codegen/lib/cli/combine/combine-js-to-schema',
)

const KINDS: Partial<Record<PropTypeAnnotation['type'], string>> = {
  ArrayTypeAnnotation: 'array',
  BooleanTypeAnnotation: 'boolean',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32EnumTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  ObjectTypeAnnotation: 'object',
  StringEnumTypeAnnotation: 'string',
  StringTypeAnnotation: 'string',
}

/** The folders in which a library specifies its native side. */
const foldersOf = (library: string) => {
  const folder = fileURLToPath(new URL(`../../node_modules/${library}`, import.meta.url))
  const { codegenConfig } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'))
  const specified: { jsSrcsDir: string }[] =
    codegenConfig?.libraries ?? (codegenConfig ? [codegenConfig] : [])
  return specified.map(({ jsSrcsDir }) => `${folder}/${jsSrcsDir}`)
}

const { modules }: SchemaType = combineSchemasInFileList(
  ['react-native', ...Object.keys(dependencies)].flatMap(foldersOf),
)

/** What each native component takes as which of its properties, such as a "number". Colours and the like aren't in it. */
export const nativeProperties = Object.fromEntries(
  Object.values(modules)
    .filter((each): each is ComponentSchema => each.type === 'Component')
    .flatMap(({ components }) => Object.entries(components))
    .map(([name, { paperComponentName = name, props }]) => [
      paperComponentName,
      Object.fromEntries(props.map(({ name, typeAnnotation }) => [name, KINDS[typeAnnotation.type]])),
    ]),
)
