import { type FieldErrors, type Resolver, set } from 'react-hook-form'
import { type AnyObjectSchema, ValidationError } from 'yup'

/** Error texts by field, nested as the values are. */
export interface FormErrors {
  [field: string]: string | FormErrors | undefined
}

type ErrorAt = readonly [path: string, text: string]

const listErrors = (errors: FormErrors, above = ''): ErrorAt[] =>
  Object.entries(errors).flatMap(([field, error]) => {
    if (!error) return []
    return typeof error === 'string'
      ? [[above + field, error] as const]
      : listErrors(error, `${above}${field}.`)
  })

/** Makes schemas treat an empty text as a missing value. */
const withoutEmptyTexts = (value: unknown): unknown => {
  if (value === '') return undefined
  if (Array.isArray(value)) return value.map(withoutEmptyTexts)
  if (Object.getPrototypeOf(value ?? '') !== Object.prototype) return value
  return Object.fromEntries(Object.entries(value as object).map(([key, of]) => [key, withoutEmptyTexts(of)]))
}

const schemaErrors = async (schema: AnyObjectSchema, values: object): Promise<ErrorAt[]> => {
  try {
    await schema.validate(withoutEmptyTexts(values), { abortEarly: false })
    return []
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error
    return error.inner.map(({ path, message }) => [path ?? '', message])
  }
}

type Validate = (values: any) => FormErrors | undefined | Promise<FormErrors | undefined>

const findErrors = async (
  values: object,
  schema?: AnyObjectSchema,
  validate?: Validate,
): Promise<FieldErrors> => {
  const found = [
    ...listErrors((await validate?.(values)) ?? {}),
    ...(schema ? await schemaErrors(schema, values) : []),
  ]
  const errors: FieldErrors = {}
  for (const [path, message] of found.reverse()) set(errors, path, { type: 'validate', message })
  return errors
}

/** Checks a form by the schema and the function. The first rule that fails gives a field its text. */
export const formResolver =
  (schema?: AnyObjectSchema, validate?: Validate): Resolver<any> =>
  async values => {
    const errors = await findErrors(values, schema, validate)
    return Object.keys(errors).length ? { values: {}, errors } : { values, errors: {} }
  }
