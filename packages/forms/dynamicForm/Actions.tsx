import { Button } from '@zelto/ui-kit/components/button/Button'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type FormsPackageButtonControls } from '@zelto/wire/formsPackageForm'
import { useDynamicFormContext } from './DynamicFormContext'
import { extractPageData } from './extractPageData'
import { findMessage } from './formRules'

/** Finds the label that the schema has for a button, or else the default one. */
const findLabel = (label: string | undefined, defaultLabel: 'back' | 'next' | 'skip' | 'submit') =>
  findMessage(label) ?? findMessage(`common.navigation.${defaultLabel}`)

/**
 * Finds the label of the main button: "Next" or, on the last page, "Submit". If the schema of a page has a text of its own for
 * "Submit", such as "Save", the button shows it in any case, also on a page that isn't the last one.
 */
const findMainLabel = ({ next, submit }: FormsPackageButtonControls, isLastPage: boolean) =>
  submit?.label || isLastPage ? findLabel(submit?.label, 'submit') : findLabel(next?.label, 'next')

/** The buttons below a page: "Back", "Skip", and "Next" or "Submit". */
export const Actions = () => {
  const form = useDynamicFormContext()
  const buttonControls = form.currentPage?.buttonControls ?? {}
  const { hide, reverse, back, skip } = buttonControls
  const { isFirstPage, isLastPage, isSinglePage } = extractPageData(form.pageData)
  if (hide) return null

  const hasBack = !back?.hide && !isFirstPage
  const hasSkip = !!skip && !skip.hide
  const isMainButtonWide = isSinglePage || (!hasBack && !hasSkip)

  return (
    // Each page has buttons of its own. Otherwise the second press of a double press on "Next" would count for the next page.
    <Flex key={form.visit} direction="column" gap={1}>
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
            text={findMainLabel(buttonControls, isLastPage)}
            state={form.isApiLoading || form.isSubmitting ? 'pending' : 'default'}
            onPress={form.validateAndSubmit}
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
