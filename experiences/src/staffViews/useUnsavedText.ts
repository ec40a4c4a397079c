import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { trimTexts } from '@zelto/utils/texts'
import { isDeepEqual, isRecord } from '@zelto/utils/values'
import { type RefObject, useCallback, useEffect, useRef } from 'react'

/** Replaces all that is empty by undefined, also within records: an emptied field equals one that never had a text. */
const withoutEmptyTexts = (value: unknown): unknown =>
  isRecord(value)
    ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, withoutEmptyTexts(inner)]))
    : value || undefined

const isSameText = (first: object, second: object) =>
  isDeepEqual(withoutEmptyTexts(trimTexts(first)), withoutEmptyTexts(trimTexts(second)))

/**
 * Has the browser ask staff before it closes a form with unsaved text. `baseRef` has the values that were loaded or saved last,
 * as for `TheirChanges`. The form has to contain `FormChanges` with the returned `onFormChange`.
 */
export const useUnsavedText = <Values extends object>(baseRef: RefObject<Values>) => {
  /** Undefined until the first change. */
  const valuesRef = useRef<object>(undefined)
  const onFormChange = useCallback((values: object) => void (valuesRef.current = values), [])
  const hasUnsavedText = useCallback(
    () => !!valuesRef.current && !isSameText(valuesRef.current, baseRef.current),
    [baseRef],
  )
  useEffect(() => warnBeforeClose(hasUnsavedText), [hasUnsavedText])
  return { hasUnsavedText, onFormChange }
}
