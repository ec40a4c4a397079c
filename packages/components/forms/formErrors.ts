import { type FieldErrors, type Resolver, set } from 'react-hook-form'
import { type AnyObjectSchema, ValidationError } from 'yup'

/** Error texts by field. Those of nested values are nested, too: `{ address: { zip: 'Missing' } }`. */
export interface FormErrors {
  [field: string]: string | FormErrors | undefined
}

/** An error text with the path of its field, such as "address.zip". */
type ErrorAtPath = readonly [path: string, text: string]

const flattenErrors = (errors: FormErrors, parentPath = ''): ErrorAtPath[] =>
  Object.entries(errors).flatMap(([field, error]) => {
    if (!error) return []
    const path = parentPath + field
    return typeof error === 'string' ? [[path, error] as const] : flattenErrors(error, `${path}.`)
  })

/** Empty fields have the value "", but for a schema only `undefined` is a missing value. */
const emptyToUndefined = (value: unknown): unknown => {
  if (value === '') return undefined
  if (Array.isArray(value)) return value.map(emptyToUndefined)
  const isPlainObject = Object.getPrototypeOf(value ?? '') === Object.prototype
  if (!isPlainObject) return value
  return Object.fromEntries(
    Object.entries(value as object).map(([key, inner]) => [key, emptyToUndefined(inner)]),
  )
}

const findSchemaErrors = async (schema: AnyObjectSchema, values: object): Promise<ErrorAtPath[]> => {
  try {
    await schema.validate(emptyToUndefined(values), { abortEarly: false })
    return []
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error
    return error.inner.map(({ path, message }) => [path ?? '', message])
  }
}

type Validate = (values: any) => FormErrors | undefined | Promise<FormErrors | undefined>

/**
 * Makes the validation of a `Form` from a schema, a function, or both. If several rules fail for the same field, it gets
 * the text of the first one, and the function comes before the schema.
 */
export const formResolver =
  (schema?: AnyObjectSchema, validate?: Validate): Resolver<any> =>
  async values => {
    const found = [
      ...flattenErrors((await validate?.(values)) ?? {}),
      ...(schema ? await findSchemaErrors(schema, values) : []),
    ]
    const errors: FieldErrors = {}
    // `set` replaces an earlier text of the same field, so the first rule has to come last.
    for (const [path, message] of found.reverse()) set(errors, path, { type: 'validate', message })

    const isValid = Object.keys(errors).length === 0
    return isValid ? { values, errors: {} } : { values: {}, errors }
  }
