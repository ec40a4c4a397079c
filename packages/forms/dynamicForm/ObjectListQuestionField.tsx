/*
 * Draws the rows of a list answer and the buttons that change them. The row state comes from
 * useRows, bound to the field's path; for each row, every question of the options schema is handed
 * to renderQuestion with a path inside that row. So the answers live in the form's fields, and
 * this component keeps no state of its own.
 */
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { ErrorMessage } from '@zelto/ui-kit/components/input/FormWrapper'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type FormsPackageQuestionData, type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { Fragment, type ReactElement } from 'react'
import { View } from 'react-native'
import { useRows } from '../useRows'
import { findMessage } from './formRules'
import { generateInitialValuesFromQuestions } from './pageSchema'

/**
 * QuestionField imports this component, so getting the renderer as a property avoids an import in
 * the other direction. The path for a question "name" in the first row of "surgeries" is
 * "surgeries.0.name".
 */
interface Props {
  /** The path of the field with the list. */
  name: string
  data?: FormsPackageQuestionData
  disabled?: boolean
  /** Shows a question of a row. `path` leads to the field with its answer. */
  renderQuestion: (question: FormsPackageQuestionSchema, path: string) => ReactElement
}

/** A list of rows that all have the same questions, with buttons that add a row and remove it. */
export const ObjectListQuestionField = ({ name, data = {}, disabled, renderQuestion }: Props) => {
  const { optionsSchema = [], addLabel } = data
  // Built from the same questions that are drawn below, so a new row starts with values that match
  // its fields. Without an options schema a row shows just its remove button.
  const newRow = generateInitialValuesFromQuestions(optionsSchema)
  const { rows, add, addButton, error } = useRows(name, newRow)
  const state = disabled ? 'disabled' : 'default'
  return (
    <Flex direction="column" gap={2}>
      {rows.map(({ key, path, viewProps, remove }) => (
        <View key={key} {...viewProps}>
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
