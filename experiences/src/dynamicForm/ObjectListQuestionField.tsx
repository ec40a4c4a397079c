import { Button } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useTheme } from '@zelto/components/styled'
import { useRows } from '@zelto/forms/useRows'
import { PlusIconSmall } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { Fragment, type ReactElement } from 'react'
import { useFormContext } from 'react-hook-form'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { findMessage } from './formRules'
import { generateInitialValuesFromQuestions } from './pageSchema'

const styles = StyleSheet.create({
  row: { marginBottom: 16, padding: 16 },
  remove: { alignSelf: 'flex-end' },
  add: { alignSelf: 'flex-start' },
})

interface Props {
  /** The path of the field with the list. */
  name: string
  /** The questions of each row. */
  optionsSchema?: readonly DynamicFormQuestionSchema[]
  /** The key of the text on the button that adds a row. */
  addLabel?: string
  /** Shows a question of a row. `path` leads to the field with its answer. */
  renderQuestion: (question: DynamicFormQuestionSchema, path: string) => ReactElement
  style?: StyleProp<ViewStyle>
}

/** A list of rows that all have the same questions, with buttons that add a row and remove it. */
export const ObjectListQuestionField = ({
  name,
  optionsSchema = [],
  addLabel,
  renderQuestion,
  style,
}: Props) => {
  const theme = useTheme()
  const { trigger } = useFormContext()
  const newRow = generateInitialValuesFromQuestions(optionsSchema)
  // Each change checks the whole form, as with the other fields of the component library.
  const { rows, add, addButton, error } = useRows(name, newRow, () => void trigger())
  return (
    <View style={style}>
      {rows.map(({ key, path, viewProps, remove }) => (
        <View
          key={key}
          {...viewProps}
          style={[
            viewProps.style,
            styles.row,
            {
              backgroundColor: theme.dynamicFormsQuestionSubitemBackground,
              borderWidth: theme.dynamicFormsQuestionSubitemBorderWidth,
              borderColor: theme.dynamicFormsQuestionSubitemBorderColor,
              borderRadius: theme.dynamicFormsQuestionSubitemBorderRadius,
            },
          ]}
        >
          {optionsSchema.map(question => (
            <Fragment key={question.key}>{renderQuestion(question, `${path}.${question.key}`)}</Fragment>
          ))}
          <View style={styles.remove}>
            <Button intent="secondary" appearance="minimal" labelMessage={messages.remove} onPress={remove} />
          </View>
        </View>
      ))}
      <FieldError message={error} />
      <View style={styles.add}>
        <Button
          ref={addButton}
          intent="secondary"
          appearance="minimal"
          iconBefore={<PlusIconSmall color={theme.buttonSecondaryBackgroundColor} />}
          labelMessage={findMessage(addLabel)}
          onPress={add}
        />
      </View>
    </View>
  )
}
