import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/messages'
import { type DynamicFormPageSchema } from '@zelto/wire/dynamicForm'
import { StyleSheet, View } from 'react-native'
import { findMessage } from './formRules'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  reversed: { flexDirection: 'row-reverse' },
  free: { flexGrow: 1 },
  skipAll: { marginTop: 12 },
})

interface Props {
  schema: DynamicFormPageSchema
  isFirstPage: boolean
  isLastPage: boolean
  isSkipAllShown: boolean
  isSubmitting: boolean
  isLoading: boolean
  onGoBack: () => void
  onSkip: () => void
}

/** What leads on from a page, and back. */
export const ActionButtons = ({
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
  const hasSkip = schema.hideSkipButton === false
  const aside: ButtonProps = { appearance: 'outline', intent: 'secondary' }
  return (
    <>
      {!schema.hideActionButtons && (
        <View style={[styles.row, schema.reverseControls && styles.reversed]}>
          {hasBack && (
            <Button
              {...aside}
              testID="dynamic-form-back-button"
              labelMessage={findMessage(schema.backButtonLabel) ?? messages.back}
              onPress={onGoBack}
            />
          )}
          {hasSkip && (
            <Button
              {...aside}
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
            style={((isFirstPage && isLastPage) || (!hasBack && !hasSkip)) && styles.free}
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
    </>
  )
}
