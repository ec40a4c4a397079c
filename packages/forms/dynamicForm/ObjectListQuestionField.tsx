import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { ErrorMessage } from '@zelto/ui-kit/components/input/FormWrapper'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type FormsPackageQuestionData, type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { Fragment, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRows } from '../useRows'
import { findMessage } from './formRules'
import { generateInitialValuesFromQuestions } from './pageSchema'

const styles = StyleSheet.create({ row: { outlineStyle: 'solid', outlineWidth: 0 } })

interface Props {
  /** The field that holds the list. */
  name: string
  data?: FormsPackageQuestionData
  disabled?: boolean
  /** Draws a question of a row, whose answer is in the field with this name. */
  renderQuestion: (question: FormsPackageQuestionSchema, name: string) => ReactElement
}

/** A list of records, each with the same questions. */
export const ObjectListQuestionField = ({ name, data = {}, disabled, renderQuestion }: Props) => {
  const { optionsSchema = [], addLabel } = data
  const newRow = generateInitialValuesFromQuestions(optionsSchema)
  const { rows, add, addButton, error } = useRows(name, newRow)
  const state = disabled ? 'disabled' : 'default'
  return (
    <Flex direction="column" gap={2}>
      {rows.map(({ key, path, ref, remove }) => (
        <View key={key} ref={ref} tabIndex={-1} style={styles.row}>
          <Box
            backgroundColor="gray100"
            borderColor="gray500"
            borderWidth="thin"
            borderRadius="B"
            padding={2}
          >
            <Flex direction="column" gap={2}>
              {optionsSchema.map(question => (
                <Fragment key={question.key}>{renderQuestion(question, `${path}.${question.key}`)}</Fragment>
              ))}
              <FlexItem align="flex-end">
                <Button variant="text" text={messages.remove} state={state} onPress={remove} />
              </FlexItem>
            </Flex>
          </Box>
        </View>
      ))}
      {error && <ErrorMessage text={error} />}
      <FlexItem align="flex-start">
        <Button
          ref={addButton}
          variant="text"
          before="small-plus"
          text={findMessage(addLabel) ?? messages.add}
          state={state}
          onPress={add}
        />
      </FlexItem>
    </Flex>
  )
}
