import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/messages'
import { type DynamicFormPageSchema } from '@zelto/wire/dynamicForm'
import { type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { findMessage } from './formRules'

const styles = StyleSheet.create({
  // On short pages, too, the buttons stand at the end.
  end: { marginTop: 'auto' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  reversed: { flexDirection: 'row-reverse' },
  wide: { flexGrow: 1 },
  skipAll: { marginTop: 12 },
})

const secondaryLook: ButtonProps = { appearance: 'outline', intent: 'secondary' }

interface Props {
  ref?: Ref<View>
  /** The page, which says which buttons it has, and how they are called. */
  schema: DynamicFormPageSchema
  isFirstPage: boolean
  isLastPage: boolean
  /** Whether there is also a "Skip" below the other buttons, which the schema of the form shows on all of its pages. */
  isSkipAllShown: boolean
  isSubmitting: boolean
  /** Whether the host is busy. The main button shows a spinner then. */
  isLoading: boolean
  onGoBack: () => void
  /** Called by both "Skip" buttons. The host decides whether it skips the page or the form. */
  onSkip: () => void
}

/** The buttons below a page: "Back", "Skip", and "Next" or "Submit". */
export const ActionButtons = ({
  ref,
  schema,
  isFirstPage,
  isLastPage,
  isSkipAllShown,
  isSubmitting,
  isLoading,
  onGoBack,
  onSkip,
}: Props) => {
  const hasBack = !schema.hideBackButton && !isFirstPage
  // Schemas show this button by an explicit `false`. Without the field there is none.
  const hasSkip = schema.hideSkipButton === false
  const isOnlyPage = isFirstPage && isLastPage
  const isSubmitWide = isOnlyPage || (!hasBack && !hasSkip)
  return (
    <View ref={ref} style={styles.end}>
      {!schema.hideActionButtons && (
        <View style={[styles.row, schema.reverseControls && styles.reversed]}>
          {hasBack && (
            <Button
              {...secondaryLook}
              testID="dynamic-form-back-button"
              labelMessage={findMessage(schema.backButtonLabel) ?? messages.back}
              onPress={onGoBack}
            />
          )}
          {hasSkip && (
            <Button
              {...secondaryLook}
              testID="dynamic-form-skip-button"
              labelMessage={findMessage(schema.skipButtonLabel) ?? messages.skip}
              onPress={onSkip}
            />
          )}
          <SubmitButton
            intent="secondary"
            testID="dynamic-form-submit-button"
            labelMessage={
              findMessage(schema.nextButtonLabel) ?? (isLastPage ? messages.submit : messages.next)
            }
            disabled={isSubmitting}
            loading={isSubmitting || isLoading}
            style={isSubmitWide && styles.wide}
          />
        </View>
      )}
      {isSkipAllShown && (
        <Button
          intent="tertiary"
          width="wide"
          testID="dynamic-form-skip-all-button"
          labelMessage={messages.skip}
          onPress={onSkip}
          style={styles.skipAll}
        />
      )}
    </View>
  )
}
