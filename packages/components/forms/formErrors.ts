import { type FieldErrors, set } from 'react-hook-form'
import { type ObjectSchema, ValidationError } from 'yup'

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

const schemaErrors = async (schema: ObjectSchema<any>, values: object): Promise<ErrorAt[]> => {
  try {
    await schema.validate(withoutEmptyTexts(values), { abortEarly: false })
    return []
  } catch (error) {
    if (!(error instanceof ValidationError)) throw error
    return error.inner.map(({ path, message }) => [path ?? '', message])
  }
}

/** What the schema and the function find wrong. The first rule that fails gives a field its text. */
export const findErrors = async (
  values: object,
  schema?: ObjectSchema<any>,
  validate?: (values: any) => FormErrors | undefined | Promise<FormErrors | undefined>,
): Promise<FieldErrors> => {
  const found = [
    ...listErrors((await validate?.(values)) ?? {}),
    ...(schema ? await schemaErrors(schema, values) : []),
  ]
  const errors: FieldErrors = {}
  for (const [path, message] of found.reverse()) set(errors, path, { type: 'validate', message })
  return errors
}
