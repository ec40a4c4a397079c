import { Button } from '@zelto/ui-kit/components/button/Button'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { extractPageData } from './extractPageData'
import { useDynamicFormContext } from './FormContext'
import { findMessage } from './formRules'

/** Finds the label that the schema has for a button, or else the default one. */
const findLabel = (label: string | undefined, defaultLabel: 'back' | 'next' | 'skip' | 'submit') =>
  findMessage(label) ?? findMessage(`common.navigation.${defaultLabel}`)

/** The buttons below a page: "Back", "Skip", and "Next" or "Submit". */
export const Actions = () => {
  const form = useDynamicFormContext()
  const { hide, reverse, back, next, skip, submit } = form.currentPage?.buttonControls ?? {}
  const { isFirstPage, isLastPage, isSinglePage } = extractPageData(form.pageData)
  if (hide) return null

  const hasBack = !back?.hide && !isFirstPage
  const hasSkip = !!skip && !skip.hide
  const isMainButtonWide = isSinglePage || (!hasBack && !hasSkip)
  const hasSubmitLabel = !!submit?.label || isLastPage
  const mainLabel = hasSubmitLabel ? findLabel(submit?.label, 'submit') : findLabel(next?.label, 'next')

  return (
    <Flex direction="column" gap={1}>
      <Flex direction={reverse ? 'row-reverse' : 'row'} wrap="wrap" justify="space-between" gap={1}>
        {hasBack && (
          <Button
            variant="outline"
            testID="dynamic-form-back-button"
            text={findLabel(back?.label, 'back')}
            onPress={() => form.onGoBack?.()}
          />
        )}
        {hasSkip && (
          <Button
            variant="outline"
            testID="dynamic-form-skip-button"
            text={findLabel(skip.label, 'skip')}
            onPress={() => form.onSkip?.()}
          />
        )}
        <FlexItem grow={isMainButtonWide ? 1 : 0}>
          <Button
            testID="dynamic-form-submit-button"
            text={mainLabel}
            state={form.isApiLoading || form.isSubmitting ? 'pending' : 'default'}
            onPress={form.checkAndSubmit}
          />
        </FlexItem>
      </Flex>
      {/* A form that only informs can be skipped on every page. A page whose schema has a "Skip" in the row above shows both
          buttons. They do the same: the host decides whether `onSkip` skips the page or the form. */}
      {form.formType === 'content' && (
        <Button
          variant="text"
          testID="dynamic-form-skip-all-button"
          text={findLabel(undefined, 'skip')}
          onPress={() => form.onSkip?.()}
        />
      )}
    </Flex>
  )
}
