/*
 * Draws a checkbox for each entry of a fixed table, in the order of the table. An entry's key is
 * the name of the checkbox as a form field, so renaming a key also renames the value that the form
 * holds. The second text of an entry goes into the test ID alone: "has-cancer" becomes
 * "has-cancer-row-field". It can't be derived from the key, as `isPregnantOrBreastfeeding` has
 * "is-pregnant". The component keeps no state and passes on no values.
 */
import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { messages as enrollmentMessages } from '@zelto/translations/enrollment'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

/**
 * The gap lies between the checkboxes, not above the first or below the last, so space around the
 * list has to come from outside.
 */
const styles = StyleSheet.create({ list: { gap: 8 } })

/** The fields of the form around it: the label of each, and its id in the page. */
const CONDITIONS = {
  hasBloodDiseases: [enrollmentMessages.bloodDisease, 'has-blood-diseases'],
  hasBrainNervousSystemCondition: [enrollmentMessages.brainOrNerve, 'has-brain-nervous-system-condition'],
  hasCancer: [enrollmentMessages.cancer, 'has-cancer'],
  hasEarEyeSinusNoseOrThroatCondition: [enrollmentMessages.ent, 'has-ent-condition'],
  hasHeartCondition: [enrollmentMessages.heartDisease, 'has-heart-condition'],
  hasHormonalOrEndocrineCondition: [enrollmentMessages.hormonal, 'has-hormonal-condition'],
  hasKidneyOrBladderCondition: [enrollmentMessages.kidney, 'has-kidney-condition'],
  hasLungCondition: [enrollmentMessages.lungs, 'has-lung-condition'],
  hasMuscleBoneOrJointCondition: [enrollmentMessages.muscleBoneJoint, 'has-muscle-bone-joint-condition'],
  isPregnantOrBreastfeeding: [enrollmentMessages.pregnancyBreastfeeding, 'is-pregnant'],
  hasMentalRoviviCondition: [enrollmentMessages.psych, 'has-mental-health-condition'],
  hasReproductiveOrSexualRoviviCondition: [
    enrollmentMessages.reproductiveRovivi,
    'has-reproductive-condition',
  ],
  hasStomachIntestineLiverCondition: [enrollmentMessages.stomachIntestineLiver, 'has-stomach-condition'],
  hasOtherRoviviCondition: [messages.other, 'has-other-condition'],
  noAdditional: [enrollmentMessages.noAdditional, 'has-no-additional-condition'],
} as const

/** The groups of health conditions that somebody may report. Whether "none of these" excludes them is up to the form. */
export const ConditionReporter = () => (
  <View style={styles.list}>
    {Object.entries(CONDITIONS).map(([name, [labelMessage, id]]) => (
      <CheckboxField key={name} name={name} labelMessage={labelMessage} testID={`${id}-row-field`} />
    ))}
  </View>
)
