import { Button } from '@zelto/ui-kit/components/button/Button'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { extractPageData } from './extractPageData'
import { useDynamicFormContext } from './FormContext'
import { findMessage } from './formRules'

/** The message that the schema has for a button, or the usual one. */
const labelOf = (own: string | undefined, usual: string) =>
  findMessage(own) ?? findMessage(`common.navigation.${usual}`)

/** What leads on from a page, and back. */
export const Actions = () => {
  const form = useDynamicFormContext()
  const { hide, reverse, back, next, skip, submit } = form.currentPage?.buttonControls ?? {}
  const { isFirstPage, isLastPage, isSinglePage } = extractPageData(form.pageData)
  if (hide) return null
  const hasBack = !back?.hide && !isFirstPage
  const hasSkip = !!skip && !skip.hide
  const mainLabel =
    submit?.label || isLastPage ? labelOf(submit?.label, 'submit') : labelOf(next?.label, 'next')
  return (
    <Flex direction="column" gap={1}>
      <Flex direction={reverse ? 'row-reverse' : 'row'} wrap="wrap" justify="space-between" gap={1}>
        {hasBack && (
          <Button
            variant="outline"
            testID="dynamic-form-back-button"
            text={labelOf(back?.label, 'back')}
            onPress={() => form.onGoBack?.()}
          />
        )}
        {hasSkip && (
          <Button
            variant="outline"
            testID="dynamic-form-skip-button"
            text={labelOf(skip.label, 'skip')}
            onPress={() => form.onSkip?.()}
          />
        )}
        <FlexItem grow={isSinglePage || (!hasBack && !hasSkip) ? 1 : 0}>
          <Button
            testID="dynamic-form-submit-button"
            text={mainLabel}
            state={form.isApiLoading || form.isSubmitting ? 'pending' : 'default'}
            onPress={form.checkAndSubmit}
          />
        </FlexItem>
      </Flex>
      {/* Content needs no answers. So it always has this button, whether or not the page has a "Skip" of its own. */}
      {form.formType === 'content' && (
        <Button
          variant="text"
          testID="dynamic-form-skip-all-button"
          text={labelOf(undefined, 'skip')}
          onPress={() => form.onSkip?.()}
        />
      )}
    </Flex>
  )
}
